import { t } from '../../i18n'
import { navigate, navigationRef } from '../../navigation/navigationRef'
import type { CarriedPayment } from '../../payments/carryOut'
import type { PaymentScreenParams } from '../../payments/descriptor'
import type { Tidings } from '../../payments/nextStep'
import { refresh } from '../../payments/refresh'
import { payeeOf } from '../../payments/rules'
import { outcomeOf } from '../../payments/outcomeOf'
import { summaryOf } from '../../payments/summaryOf'
import { storeRating } from '../../platform/storeRating'
import { AddToFavorite } from '../../services/favourites'
import type { PopupMessage, Question, Say } from '../../shared/components/popups/MessageProvider'
import { noAnswer } from '../../shared/messages'
import { fetchAllFavorite } from '../../store/paymentSlices'
import { store } from '../../store/store'
import { money } from '../../utils/amounts'
import { writeMoment } from '../../utils/dates'

type Tools = {
  say: Say
  confirm: (question: Question) => void
  renew: () => Promise<void>
}

const failed = (text: string, onPress?: () => void): PopupMessage => ({
  icon: 'error',
  title: t('TransferMoney.OperationFailed'),
  text: text || t('General.NoReason'),
  button: t('CICO.Done'),
  onPress,
})

/** Whether the holder looks at this payment, and not at another one. */
function isShown({ is }: CarriedPayment) {
  const route = navigationRef.getCurrentRoute()
  if (route?.name !== 'PaymentScreen') return false
  const { dataToProcess } = route.params as PaymentScreenParams
  return is(dataToProcess)
}

/** Where a payment leads when the holder has read that it was made. */
function leadOn(carried: CarriedPayment, data: unknown, at: number) {
  const { payment, rules, state } = carried
  const { next, isRated } = rules()!
  const isBill =
    payment.paymentType === 'BillersPostPaid' || payment.paymentType === 'BillersPrePaid'
  if (isBill && payment.IsHaveReceipt)
    navigate('PaymentSummary', {
      dataToProcess: payment,
      payment: summaryOf(payment, rules()!, state()),
    })
  else if (next) next(data, payment, state().quote!, at)
  // Whoever has gone on to something else stays there.
  else if (isShown(carried)) {
    if (isRated) void storeRating.ask().catch(() => {})
    navigate('HomeScreen')
  }
}

function sentOf({ payment, rules, state }: CarriedPayment) {
  const { headerRows, footer } = summaryOf(payment, rules()!, state())
  const { isRequest } = rules()!
  return { payee: payeeOf(headerRows), total: footer.totalAmount, isRequest }
}

function withPayee(carried: CarriedPayment, text: string) {
  const { payee, total } = sentOf(carried)
  return [text, payee, money(total)].filter(Boolean).join('\n')
}

/** An outcome that comes to another page says whose it is. */
const naming = (carried: CarriedPayment, text: string) =>
  isShown(carried) ? text : withPayee(carried, text)

/** Adds the payee to the favourites. Whether that works is not worth a word beside the payment. */
async function keepPayee({ payment, rules, state }: CarriedPayment) {
  const { isWanted, name } = state().favourite
  const favourite = isWanted && rules()!.favourite?.(payment, name)
  if (favourite) await AddToFavorite([favourite])
  await store.dispatch(fetchAllFavorite())
}

/** Tells the holder what became of a payment, on whichever page they are by now. */
export function report(tidings: Tidings, carried: CarriedPayment, { say, confirm, renew }: Tools) {
  const { payment, rules, state, forget } = carried
  switch (tidings.type) {
    case 'closed':
      // Whoever has left since doesn't want it any more.
      if (!isShown(carried)) return
      void renew()
      return say(failed(tidings.message, () => isShown(carried) && navigationRef.goBack()))

    case 'refused':
      refresh()
      void renew()
      return say(failed(naming(carried, tidings.message), () => void forget()))

    case 'repriced':
      return say({
        icon: 'error',
        title: t('PaymentFlow.NewPrice'),
        text: t('PaymentFlow.NewPriceText', {
          before: money(tidings.before),
          now: money(sentOf(carried).total),
        }),
      })

    case 'unpriced':
      // Before the first price the page itself says so.
      if (state().quote && isShown(carried)) say(noAnswer())
      return

    case 'unknown':
      refresh()
      if (isShown(carried)) return
      return confirm({
        icon: 'error',
        title: t(rules()!.isRequest ? 'PaymentFlow.UnknownRequest' : 'PaymentFlow.Unknown'),
        text: outcomeOf(sentOf(carried)),
        button: t('PaymentFlow.SeePayment'),
        onPress: () => navigate('PaymentScreen', { dataToProcess: payment }),
        leave: t('General.Close'),
      })

    case 'settled':
      return void keepPayee(carried)

    case 'paid': {
      const { data, sentAt } = tidings
      const paidAt = sentAt ?? Date.now()
      const lead = () => {
        void forget()
        leadOn(carried, data, paidAt)
      }
      // The holder may have closed the client on its outcome, and mean another payment now.
      if (sentAt) {
        if (!isShown(carried)) return
        const { isRequest } = rules()!
        return say({
          icon: 'success',
          title: t(isRequest ? 'PaymentFlow.DoneBefore' : 'PaymentFlow.PaidBefore'),
          text: withPayee(carried, writeMoment(new Date(sentAt))),
          button: t('CICO.Done'),
          onPress: lead,
          other: {
            title: t(isRequest ? 'PaymentFlow.AskAgain' : 'PaymentFlow.PayAgain'),
            onPress: carried.repeat,
          },
        })
      }
      refresh()
      void renew()
      void keepPayee(carried)
      const thanks = rules()!.thanks?.(payment)
      const text = rules()!.isToldByServer ? tidings.message : t('PaymentFlow.TransactionDone')
      return say({
        icon: 'success',
        title: t('PaymentFlow.Success'),
        text: naming(carried, text),
        button: t('CICO.Done'),
        ...thanks,
        onPress: lead,
        other: thanks?.other && {
          ...thanks.other,
          onPress() {
            void forget()
            thanks.other!.onPress?.()
          },
        },
      })
    }
  }
}
