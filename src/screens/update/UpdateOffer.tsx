import { useEffect, useEffectEvent, useState } from 'react'
import { fetchAppVersions, isOfferDue } from '../../services/appVersions'
import { dataOf } from '../../services/core/answer'
import { getUpdateLaterDate } from '../../services/core/deviceStorage'
import { useStep } from '../../shared/useStep'
import { OptionalUpdateModal } from './OptionalUpdateModal'

/** Part of the profile menu: offers a newer version when the menu is first shown. */
export function UpdateOffer() {
  const { run } = useStep()
  const [isOffered, setOffered] = useState(false)
  const checkForUpdates = useEffectEvent(() =>
    run(
      async ({ wait }) => {
        // Without an answer there will be another time.
        const versions = dataOf(await wait(fetchAppVersions()))
        setOffered(isOfferDue(versions, await getUpdateLaterDate()))
      },
      { isQuiet: true },
    ),
  )
  useEffect(() => void checkForUpdates(), [])
  return <OptionalUpdateModal visible={isOffered} onClose={() => setOffered(false)} />
}
