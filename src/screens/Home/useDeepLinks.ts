import { useContext, useEffect, useEffectEvent } from 'react'
import type { Navigation } from '../../navigation/routes'
import { links } from '../../platform/links'
import { isUpdateForced } from '../../services/walletStatus'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { holderNow } from '../../store/store'
import { targetOfLink } from './deepLinks'
import { openTarget } from './openTarget'

/** No link leads around an update of the wallet's data. */
const isBound = () => isUpdateForced(holderNow().walletStatus)

/** Follows the link that started the client, and those that come while it runs. */
export function useDeepLinks(navigation: Navigation, askToWait: () => void) {
  const { dropQuestion } = useContext(MessageContext)
  const handelDeepLink = useEffectEvent((link: string) => {
    if (isBound()) return
    if (!holderNow().IsActive) return askToWait()
    const target = targetOfLink(link)
    if (target) openTarget(navigation, target)
  })
  const handelDeepLinkFromResume = useEffectEvent((link: string) => {
    if (isBound()) return
    // Whatever was open above the home page is left, with what it asked.
    dropQuestion()
    navigation.navigate('HomeScreen')
    handelDeepLink(link)
  })
  useEffect(() => {
    links.initial().then(
      (link) => void (link && handelDeepLink(link)),
      () => {},
    )
    return links.onLink((link) => handelDeepLinkFromResume(link))
  }, [])
}
