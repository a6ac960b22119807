import { useEffect, useEffectEvent, useState } from 'react'
import { fetchAppVersions, isOfferDue } from '../../services/appVersions'
import { dataOf } from '../../services/core/answer'
import { getUpdateLaterDate } from '../../services/core/deviceStorage'
import { useStep } from '../../shared/useStep'
import { OptionalUpdateModal } from './OptionalUpdateModal'

/** Offers a newer version when the profile menu is opened for the first time. */
export function UpdateOffer() {
  const { run } = useStep()
  const [isOffered, setOffered] = useState(false)
  const checkForUpdates = useEffectEvent(() =>
    run(
      async ({ wait }) => {
        // Ignore failures, since the check runs again after the next start.
        const versions = dataOf(await wait(fetchAppVersions()))
        setOffered(isOfferDue(versions, await getUpdateLaterDate()))
      },
      { isQuiet: true },
    ),
  )
  useEffect(() => void checkForUpdates(), [])
  return <OptionalUpdateModal visible={isOffered} onClose={() => setOffered(false)} />
}
