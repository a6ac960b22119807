import { t } from '../../i18n'
import { createRequest } from '../../services/moneyRequests'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { walletsOf } from '../../shared/contacts'
import { useAppSelector } from '../../store/store'
import { dayText } from '../../utils/dates'
import { frequencies } from './frequencies'
import { RequestSummary } from './RequestSummary'

/** Sends a request to a group. */
export function GroupSummary() {
  const request = useAppSelector(({ TransferRequest }) => TransferRequest.TransferRequestForm)
  const { contactList = [], groupName = '', note, timeOfRec, expiryDate, startDate } = request
  const amount = request.amountType === 'Mandatory' ? request.amount : ''
  const isOnce = request.amountTypeRec === 'OneTime'
  const frequency = frequencies().find(({ value }) => value === request.limitation)
  return (
    <RequestSummary
      heading={t('RequestMoney.RequestMoneySummary')}
      note={note}
      amount={amount}
      send={() =>
        createRequest({
          RequestType: '2',
          RequestName: groupName,
          RequestNote: note,
          receivers: walletsOf(contactList).wallets,
          RequestAmount: amount || '0',
          GroupRequestType: isOnce ? '1' : '2',
          ExpiryDate: isOnce ? expiryDate : '',
          StartDate: startDate || dayText(new Date()),
          MonthsCount: isOnce ? '0' : timeOfRec,
          VQOccasionID: request.eventId,
          Frequently: isOnce ? '' : frequency?.code,
        })
      }
    >
      <ValueRow label={t('RequestMoney.GroupName')} value={groupName} />
      <ValueRow label={t('RequestMoney.Participants')} value={contactList.length} />
      <ValueRow label={t('RequestMoney.OccasionType')} value={request.eventType} />
      {isOnce ? (
        <ValueRow label={t('RequestMoney.ExpiryDate')} value={expiryDate} />
      ) : (
        <>
          <ValueRow label={t('RequestMoney.NumberOfRecurrences')} value={timeOfRec} />
          <ValueRow label={t('RequestMoney.Limitation')} value={frequency?.text} />
          <ValueRow label={t('RequestMoney.Start')} value={startDate} />
        </>
      )}
    </RequestSummary>
  )
}
