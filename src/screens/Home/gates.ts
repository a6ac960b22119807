import { t } from '../../i18n'
import type { Answer } from '../../services/core/answer'
import type { CreditCardRequestStatus } from '../../services/creditCardServices'
import type { PopupMessage } from '../../shared/components/popups/MessageProvider'
import { noAnswer } from '../../shared/messages'
import type { UserSettings } from '../../store/accountSlices'
import type { CardRecord } from '../../services/cards'
import { getWalletIsUnderReview } from '../../services/walletStatus'
import { cliqMembership } from '../../utils/cliq'
import { serviceOf, type Notice, type ServiceName, type Target } from './serviceTable'

/** What happens after a press on a service. */
export type Outcome =
  | { open: Target; event?: string }
  | { notice: Notice }
  | { message: PopupMessage; then?: Target }
  | { asksForCash: true }

export type Holder = {
  settings: UserSettings
  askCreditCards: () => Promise<Answer<CardRecord[]>>
  place: 'home' | 'all'
  askRequestStatus: () => Promise<Answer<CreditCardRequestStatus>>
}

export function cliqGate(settings: UserSettings, today?: Date): Outcome {
  if (cliqMembership(settings, today) !== 'late') return { open: serviceOf('transfer').target }
  return {
    message: {
      icon: 'error',
      title: t('cliqBeforeandafter.NotAllowed'),
      text: t('cliqBeforeandafter.Activatecliqaccountbefore'),
      button: t('cliqBeforeandafter.ActivateCliq'),
    },
    then: { route: 'Cliq' },
  }
}

const refusal = (text: string): Outcome => ({
  message: { icon: 'error', title: t('General.Failed'), text },
})

/** Opens the holder's credit cards. Without one, the status of the last application decides. */
async function creditCardGate({
  settings,
  askCreditCards,
  askRequestStatus,
}: Holder): Promise<Outcome> {
  const { target, notice } = serviceOf('creditCard')
  const cards = await askCreditCards()
  if (cards.outcome === 'unknown') return { message: noAnswer() }
  const isRefused = cards.outcome === 'refused'
  if (!isRefused && cards.data.length) return { open: target }

  const answer = await askRequestStatus()
  if (answer.outcome === 'unknown') return { message: noAnswer() }
  if (answer.outcome === 'refused')
    return { message: { icon: 'error', title: t('General.PleaseTryAgain'), text: answer.message } }
  if (settings.nationality !== 'Jordan') return refusal(t('General.OnlyJordanians'))
  if (!settings.IsActive) return { notice: notice! }
  const age = Number(settings.Age || NaN)
  if (age >= 60 || age <= 17) return refusal(t('General.OnlyAges'))

  const { Status, CanRequestCCAfter30Days } = answer.data
  // The holder may have the card already: the page of the cards says why their list was refused.
  if (isRefused && Status === 'Approved') return { open: target }
  const event = 'CreditCardPress'
  if (Status === 'Rejected' && CanRequestCCAfter30Days)
    return { open: { route: 'CreditCardRequestRevampSlackScreen' }, event }
  if (['Rejected', 'Under Review', 'Approved'].includes(Status)) {
    const params = { screen: 'CreditCardStatus', params: { creditCardRequestStatus: answer.data } }
    return { open: { route: 'CreditCardRequestRevampSlackScreen', params } }
  }
  return { open: target, event }
}

/** On the page of all services, wallets whose data is under review can't send money abroad. */
function westernGate({ settings, place }: Holder): Outcome {
  if (place === 'home' || !getWalletIsUnderReview(settings.walletStatus))
    return { open: serviceOf('western').target }
  return {
    message: {
      icon: 'waiting',
      title: t('UpdateKYCNew.ServiceUnavailable'),
    },
  }
}

/** Decides whether a pressed service opens, or what is shown instead. */
export async function answerTo(name: ServiceName, holder: Holder): Promise<Outcome> {
  const { gate, notice, target } = serviceOf(name)
  if (gate === 'creditCard') return creditCardGate(holder)
  if (notice && !holder.settings.IsActive) return { notice }
  if (gate === 'cliq') return cliqGate(holder.settings)
  if (gate === 'western') return westernGate(holder)
  return gate === 'cash' ? { asksForCash: true } : { open: target }
}
