import { t } from '../../i18n'
import { navigate, navigationRef, push } from '../../navigation/navigationRef'
import type { CarriedPayment } from '../../payments/carryOut'
import type { PaymentScreenParams } from '../../payments/descriptor'
import type { PaymentNotice } from '../../payments/paymentState'
import { refresh } from '../../payments/refresh'
import { payeeOf, type Rules } from '../../payments/rules'
import { outcomeOf } from '../../payments/outcomeOf'
import { summaryOf } from '../../payments/summaryOf'
import { storeRating } from '../../platform/storeRating'
import { AddToFavorite } from '../../services/favourites'
import { checkPinAfter } from '../../session/holderPin'
import type { PopupMessage, Question, Say } from '../../shared/components/popups/MessageProvider'
import { noAnswer } from '../../shared/messages'
import { fetchAllFavorite } from '../../store/paymentSlices'
import { store } from '../../store/store'
import { money } from '../../utils/amounts'
import { formatDateTime, inJordan } from '../../utils/dates'
import { leavePayment } from './leavePayment'

type Tools = {
  say: Say
  confirm: (question: Question) => void
  renew: () => Promise<unknown>
}

const failed = (text: string, onPress?: () => void): PopupMessage => ({
  icon: 'error',
  title: t('TransferMoney.OperationFailed'),
  text: text || t('General.NoReason'),
  button: t('CICO.Done'),
  onPress,
})

const unknownTitle = ({ isRequest }: Rules) =>
  t(isRequest ? 'PaymentFlow.UnknownRequest' : 'PaymentFlow.Unknown')

/** Whether the current page shows this payment. */
function isShown({ matches }: CarriedPayment) {
  const route = navigationRef.getCurrentRoute()
  if (route?.name !== 'PaymentScreen') return false
  const { dataToProcess } = route.params as PaymentScreenParams
  return matches(dataToProcess)
}

/** Opens what follows a payment, once the holder has closed the success message. */
function openNext(carried: CarriedPayment, data: unknown) {
  const { payment, rules, state } = carried
  const { next, isRated } = rules
  const isBill =
    payment.paymentType === 'BillersPostPaid' || payment.paymentType === 'BillersPrePaid'
  if (isBill && payment.IsHaveReceipt)
    navigate('PaymentSummary', {
      dataToProcess: payment,
      payment: summaryOf(payment, rules, state()),
    })
  else if (next) next(data, payment, state().quote!, state().sentAt!)
  // A holder who has opened another page meanwhile stays there.
  else if (isShown(carried)) {
    if (isRated) void storeRating.ask().catch(() => {})
    leavePayment()
  }
}

function sentOf({ payment, rules, state }: CarriedPayment) {
  const { headerRows, footer } = summaryOf(payment, rules, state())
  const { isRequest } = rules
  return { payee: payeeOf(headerRows), total: footer.totalAmount, isRequest }
}

function withPayee(carried: CarriedPayment, text: string) {
  const { payee, total } = sentOf(carried)
  return [text, payee, money(total)].filter(Boolean).join('\n')
}

/** Adds the payee and the amount to an outcome that is shown on another page. */
const withPayeeElsewhere = (carried: CarriedPayment, text: string) =>
  isShown(carried) ? text : withPayee(carried, text)

/** Adds the payee to the favourites. A failure is not shown beside the payment's outcome. */
async function saveFavourite({ payment, rules, state }: CarriedPayment) {
  const { isWanted, name } = state().favourite
  const favourite = isWanted && rules.favourite?.(payment, name)
  if (favourite) await AddToFavorite([favourite])
  await store.dispatch(fetchAllFavorite())
}

/** Shows a payment's notice as a message, on whichever page the holder is. */
export function report(
  notice: PaymentNotice,
  carried: CarriedPayment,
  { say, confirm, renew }: Tools,
) {
  const { payment, rules, state, markRead } = carried
  switch (notice.type) {
    case 'closed':
      // A holder who has left the page needs no message about a payment that was never sent.
      if (!isShown(carried)) return
      void renew()
      return say(failed(notice.message, () => isShown(carried) && navigationRef.goBack()))

    case 'refused':
      refresh()
      void renew()
      if (notice.hasPin) void checkPinAfter(notice.message)
      return say({
        ...failed(withPayeeElsewhere(carried, notice.message), () => void markRead()),
        // A refused retry doesn't tell whether the first try was paid.
        ...(state().isInDoubt && { title: unknownTitle(rules) }),
      })

    case 'repriced': {
      const { total } = sentOf(carried)
      if (total <= notice.before)
        return say({
          icon: 'error',
          title: t('PaymentFlow.NewDetails'),
          text: t('PaymentFlow.NewDetailsText'),
        })
      return say({
        icon: 'error',
        title: t('PaymentFlow.NewPrice'),
        text: t('PaymentFlow.NewPriceText', { before: money(notice.before), now: money(total) }),
      })
    }

    case 'unpriced':
      // Before the first price, the page itself shows this.
      if (state().quote && isShown(carried)) say(noAnswer())
      return

    case 'unknown':
      refresh()
      if (isShown(carried)) return
      return confirm({
        icon: 'error',
        title: unknownTitle(rules),
        text: outcomeOf(sentOf(carried)),
        button: t('PaymentFlow.SeePayment'),
        onPress: () => push('PaymentScreen', { dataToProcess: payment }),
        leave: t('General.Close'),
      })

    case 'settled':
      return void saveFavourite(carried)

    case 'paid': {
      const { data, sentAt } = notice
      const closeAndOpenNext = () => {
        void markRead()
        openNext(carried, data)
      }
      // The payment was made earlier, but its outcome never read. The holder may want a second one now.
      if (sentAt) {
        if (!isShown(carried)) return
        const { isRequest } = rules
        return say({
          icon: 'success',
          title: t(isRequest ? 'PaymentFlow.DoneBefore' : 'PaymentFlow.PaidBefore'),
          text: withPayee(carried, formatDateTime(inJordan(sentAt).toDate())),
          button: t('CICO.Done'),
          onPress: closeAndOpenNext,
          other: {
            title: t(isRequest ? 'PaymentFlow.AskAgain' : 'PaymentFlow.PayAgain'),
            onPress: carried.repeat,
          },
        })
      }
      refresh()
      void renew()
      void saveFavourite(carried)
      const successMessage = rules.successMessage?.(payment)
      const text =
        successMessage?.text ??
        (rules.usesServerMessage ? notice.message : t('PaymentFlow.TransactionDone'))
      return say({
        icon: 'success',
        title: t('PaymentFlow.Success'),
        button: t('CICO.Done'),
        ...successMessage,
        text: withPayeeElsewhere(carried, text),
        onPress: closeAndOpenNext,
        other: successMessage?.other && {
          ...successMessage.other,
          onPress() {
            void markRead()
            successMessage.other!.onPress?.()
          },
        },
      })
    }
  }
}
