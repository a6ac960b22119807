import { useContext, useRef, useState } from 'react'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { MixpanelLog } from '../../services/analytics'
import { VQ_CC_GetRequestStatus } from '../../services/creditCardServices'
import { CashInOutPopup } from '../../shared/components/popups/CashInOutPopup'
import { DisableView } from '../../shared/components/pages/DisableView'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { allCards, fetchCreditCards } from '../../store/cardSlices'
import { holderNow, useAppDispatch } from '../../store/store'
import { answerTo, type Outcome } from './gates'
import { openScanner } from './openScanner'
import { openTarget } from './openTarget'
import { serviceOf, type Notice, type ServiceName, type Target } from './serviceTable'

const log = (event: string) =>
  MixpanelLog(event, { WalletNumber: holderNow().walletId || 'Cant get wallet id' })

/** Handles presses on services, and draws the pop-ups that explain why one doesn't open. */
export function useServices(navigation: Navigation, place: 'home' | 'all') {
  const dispatch = useAppDispatch()
  const { say, confirm } = useContext(MessageContext)
  const [notice, setNotice] = useState<Notice>()
  const [isAskingForCash, setAskingForCash] = useState(false)
  const [asked, setAsked] = useState<ServiceName | null>(null)
  const latest = useRef(0)

  const open = (target: Target) => openTarget(navigation, target)

  function follow(outcome: Outcome) {
    if ('notice' in outcome) setNotice(outcome.notice)
    else if ('asksForCash' in outcome) setAskingForCash(true)
    else if ('open' in outcome) {
      if (outcome.event) log(outcome.event)
      open(outcome.open)
    } else {
      const { message, then } = outcome
      if (then) confirm({ ...message, onPress: () => open(then), hasCross: true })
      else say({ ...message, hasCross: place === 'all' })
    }
  }

  async function press(name: ServiceName) {
    const { event } = serviceOf(name)
    if (place === 'home' && event) log(event)
    if (name === 'qr') return openScanner(navigation)
    if (asked === name) return
    // The holder may press another service while the server is asked. Only the last press counts.
    const own = ++latest.current
    setAsked(null)
    const outcome = await answerTo(name, {
      settings: holderNow(),
      place,
      askCreditCards() {
        setAsked(name)
        return dispatch(fetchCreditCards.once(allCards))
      },
      askRequestStatus() {
        setAsked(name)
        return VQ_CC_GetRequestStatus({})
      },
    })
    if (own !== latest.current) return
    setAsked(null)
    // Ignore a late response if the holder has opened another screen meanwhile.
    if (navigation.isFocused()) follow(outcome)
  }

  const popups = (
    <>
      <DisableView {...notice} visible={!!notice} onClose={() => setNotice(undefined)} />
      <CashInOutPopup
        visible={isAskingForCash}
        onClose={() => setAskingForCash(false)}
        headerTitle={t('CICO.INOut')}
        navigation={navigation}
      />
    </>
  )
  return { press: (name: ServiceName) => void press(name), asked, popups }
}
