import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { fetchAppVersions, isOfferDue } from '../../services/appVersions'
import { dataOf } from '../../services/core/answer'
import { getUpdateLaterDate } from '../../services/core/deviceStorage'
import { LoadingContext } from '../../shared/components/LoadingProvider'
import { OptionalUpdateModal } from './OptionalUpdateModal'

/** Part of the profile menu: offers a newer version when the menu is first shown. */
export function UpdateOffer() {
  const { setLoading } = useContext(LoadingContext)
  const [isOffered, setOffered] = useState(false)
  const checkForUpdates = useEffectEvent(async () => {
    setLoading({ show: true })
    try {
      setOffered(isOfferDue(dataOf(await fetchAppVersions()), await getUpdateLaterDate()))
    } catch {
      // There will be another time.
    } finally {
      setLoading({ show: false })
    }
  })
  useEffect(() => void checkForUpdates(), [])
  return <OptionalUpdateModal visible={isOffered} onClose={() => setOffered(false)} />
}
