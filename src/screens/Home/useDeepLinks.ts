import { useContext, useEffect, useEffectEvent } from 'react'
import { takePendingLink } from '../../navigation/pendingLink'
import type { Navigation } from '../../navigation/routes'
import { links } from '../../platform/links'
import { isUpdateForced } from '../../services/walletStatus'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { holderNow } from '../../store/store'
import { targetOfLink } from './deepLinks'
import { openTarget } from './openTarget'

/** Deep links are ignored while the holder must update the wallet's data. */
const mustUpdateData = () => isUpdateForced(holderNow().walletStatus)

/** Opens the deep link that arrived before the sign-in, and those that arrive later. */
export function useDeepLinks(navigation: Navigation, askToWait: () => void) {
  const { dropQuestion } = useContext(MessageContext)
  const handelDeepLink = useEffectEvent((link: string) => {
    if (mustUpdateData()) return
    if (!holderNow().IsActive) return askToWait()
    const target = targetOfLink(link)
    if (target) openTarget(navigation, target)
  })
  const handelDeepLinkFromResume = useEffectEvent((link: string) => {
    if (mustUpdateData()) return
    // Close the screens above the home page, and a question that one of them may have asked.
    dropQuestion()
    navigation.navigate('HomeScreen')
    handelDeepLink(link)
  })
  useEffect(() => {
    takePendingLink().then(
      (link) => void (link && handelDeepLink(link)),
      () => {},
    )
    return links.onLink((link) => {
      void takePendingLink()
      handelDeepLinkFromResume(link)
    })
  }, [])
}
