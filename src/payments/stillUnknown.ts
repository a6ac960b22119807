import { t } from '../i18n'
import { navigate } from '../navigation/navigationRef'
import type { PopupMessage } from '../shared/components/MessageProvider'
import { messageOf } from '../shared/messages'
import { money } from '../utils/amounts'
import type { Payment, PaymentSummaryModel } from './descriptor'

/** Tells a holder who has left the page of a payment without an answer, and leads back to it. */
export const stillUnknown = (
  payment: Payment,
  { headerRows, footer }: PaymentSummaryModel,
): PopupMessage => ({
  ...messageOf(
    'error',
    t('PaymentFlow.Unknown'),
    t('PaymentFlow.StillUnknown', {
      amount: money(footer.totalAmount),
      payee: headerRows.find(({ isPayee }) => isPayee)?.value ?? '',
    }),
  ),
  buttonTitle: t('PaymentFlow.SeePayment'),
  onButtonPress: () => navigate('PaymentScreen', { dataToProcess: payment }),
  hasCancel: true,
})
