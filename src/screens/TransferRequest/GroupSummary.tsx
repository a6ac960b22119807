import { t } from '../../i18n'
import { createRequest } from '../../services/moneyRequests'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { walletsOf } from '../../shared/contacts'
import { useAnswer } from '../../shared/useAnswer'
import { useDraftPage } from '../../shared/useDraftPage'
import { fetchGetOccasionsList } from '../../store/paymentSlices'
import { dayText, jordanNow } from '../../utils/dates'
import { frequencies } from './frequencies'
import { groupRequest } from './groupRequest'
import { RequestSummary } from './RequestSummary'

/** The summary of a group request, from which it is sent. */
export function GroupSummary() {
  const { answers } = useDraftPage(groupRequest, 'GroupSummary')
  const { contactList, groupName, note, amount, timeOfRec, expiryDate, startDate } = answers
  const occasions = useAnswer(fetchGetOccasionsList).data
  const isOnce = answers.amountTypeRec === 'OneTime'
  const frequency = frequencies().find(({ value }) => value === answers.limitation)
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
          ExpiryDate: expiryDate,
          StartDate: startDate || dayText(jordanNow()),
          MonthsCount: isOnce ? '0' : timeOfRec,
          VQOccasionID: answers.eventId,
          Frequently: frequency?.code ?? '',
        })
      }
    >
      <ValueRow label={t('RequestMoney.GroupName')} value={groupName} />
      <ValueRow label={t('RequestMoney.Participants')} value={contactList.length} />
      <ValueRow
        label={t('RequestMoney.OccasionType')}
        value={occasions?.find(({ ID }) => ID === answers.eventId)?.Desc}
      />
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
