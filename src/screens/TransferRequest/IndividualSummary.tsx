import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { createRequest } from '../../services/moneyRequests'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { dayText, jordanNow } from '../../utils/dates'
import { getMobileNumber } from '../../utils/mobileNumbers'
import { RequestSummary } from './RequestSummary'
import type { RequestStackRoutes } from './routes'
import { useContactNames } from './useContactNames'

/** The summary of a request to one person, from which it is sent. */
export function IndividualSummary({ route }: ScreenProps<'IndividualSummary', RequestStackRoutes>) {
  const { phoneNumberValue, formValue } = route.params
  const { nameOf } = useContactNames()
  const name = nameOf(phoneNumberValue)
  const amount = formValue.amountType === 'Mandatory' ? formValue.amount : ''
  return (
    <RequestSummary
      heading={t('RequestMoney.RequestSummary')}
      note={formValue.note}
      amount={amount}
      success={{
        title: t('RequestMoney.moneyRequestSucc'),
        text: t('TransactionHistory.success'),
      }}
      send={() =>
        createRequest({
          RequestType: '1',
          RequestName: 'Individual Request',
          RequestNote: formValue.note,
          receivers: [getMobileNumber(phoneNumberValue)],
          RequestAmount: amount || '0',
          ExpiryDate: dayText(jordanNow().add(1, 'year')),
        })
      }
    >
      <ValueRow
        label={t('RequestMoney.WalletID')}
        value={name ? `${name}\n${phoneNumberValue}` : phoneNumberValue}
      />
      <ValueRow
        label={t('RequestMoney.AmountType')}
        value={t(`RequestMoney.${formValue.amountType}`)}
      />
    </RequestSummary>
  )
}
