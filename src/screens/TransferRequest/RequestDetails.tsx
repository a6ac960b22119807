import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { counted, t } from '../../i18n'
import type { MoneyRequestItem } from '../../services/moneyRequests'
import { AppText } from '../../shared/components/content/AppText'
import { CopyButton } from '../../shared/components/buttons/CopyButton'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { Panel } from '../../shared/components/content/Panel'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { ink, space } from '../../shared/theme'
import { useAppSelector } from '../../store/store'
import {
  absolute,
  dayFigures,
  dayTitle,
  isFixed,
  isGroup,
  isPaid,
  isSentBy,
  isOwnGroup,
  otherSide,
  outcomeOf,
  paidBy,
} from './requests'
import { useContactNames } from './useContactNames'

type Props = {
  request: MoneyRequestItem
  isClosed?: boolean
  children?: ReactNode
  footer?: ReactNode
}

const headings = {
  open: ['RequestMoney.IndvidualRequestInfo', 'RequestMoney.GroupRequestInfo'],
  sent: ['RequestMoney.SentIndividualRequest', 'RequestMoney.SentGroupRequest'],
  received: ['RequestMoney.ReceivedIndividual', 'RequestMoney.ReceivedGroupRequest'],
} as const

/** The details of any request: sent or received, open or closed, to one person or a group. */
export function RequestDetails({ request, isClosed, children, footer }: Props) {
  const walletId = useAppSelector(({ userSettings }) => userSettings.UserSettings.walletId)
  const { nameOf } = useContactNames()
  const isSent = isSentBy(request, walletId)
  const isOfGroup = isGroup(request)
  const [first] = request.ReceiversList
  const status = first?.ReceiverRecordStatus ?? ''
  const number = otherSide(request, walletId)
  const name = nameOf(number)
  const hasAmount = isFixed(request)
  const isOfAll = isClosed && isOwnGroup(request, walletId)
  const { answer, closed, color } = outcomeOf(request, walletId)
  const isUnanswered = !isOfGroup && status === 'Pending'
  const dayOf = isClosed ? dayTitle : dayFigures
  // The dates of a closed request to one person are those of the receiver's record.
  const dated = isClosed && !isOfGroup ? first : undefined
  const [individual, group] = headings[isClosed ? (isSent ? 'sent' : 'received') : 'open']

  return (
    <FormScreen heading={t(isOfGroup ? group : individual)} footer={footer}>
      <Panel style={styles.panel}>
        {isOfGroup && <ValueRow label={t('RequestMoney.GroupName')} value={request.RequestName} />}
        {!(isOfGroup && isSent) && (
          <ValueRow
            label={t(isSent ? 'RequestMoney.WalletID' : 'RequestMoney.RequesterWalletID')}
            value={name ? `${name}\n${number}` : number || '-'}
          />
        )}
        {!isClosed && (
          <ValueRow
            label={t('RequestMoney.BillingNumber')}
            value={<BillingNumber id={request.RequestID} />}
          />
        )}
        <ValueRow
          label={t('RequestMoney.AmountType')}
          value={t(hasAmount ? 'RequestMoney.Mandatory' : 'RequestMoney.Optional')}
        />
        {hasAmount && !isOfAll && (isOfGroup || (isSent && !isClosed)) && (
          <ValueRow label={t('RequestMoney.TotalAmount')} fils={absolute(request.RequestAmount)} />
        )}
        {isClosed && hasAmount && (
          <ValueRow
            label={t('RequestMoney.RequestedAmount')}
            fils={absolute(isOfAll ? request.RequestAmount : first?.RecieverRequestAmount)}
          />
        )}
        {isClosed && (isSent || isPaid(status)) && (
          <ValueRow
            label={t('RequestMoney.PaidAmount')}
            fils={paidBy(isOfAll ? request.ReceiversList : request.ReceiversList.slice(0, 1))}
          />
        )}
        {isClosed && isUnanswered && (
          <ValueRow label={t('RequestMoney.RequestStatus')} value={request.RequestStatus} />
        )}
        {isClosed && !isUnanswered && (
          <ValueRow
            label={t('IRFlow.Status')}
            value={
              <AppText size="label" color={color}>
                {t(isOfAll ? closed : answer)}
              </AppText>
            }
          />
        )}
        {isOfGroup && Number(request.MonthsCount) > 0 && (
          <ValueRow
            label={t('RequestMoney.NumberOfRecurrences')}
            value={counted('RequestMoney.Times', Number(request.MonthsCount))}
          />
        )}
        {isOfGroup && !!request.GroupRequestType && (
          <ValueRow label={t('RequestMoney.GroupType')} value={request.GroupRequestType} />
        )}
        <ValueRow
          label={t('RequestMoney.CreationDate')}
          value={dayOf(dated?.DUE_DATE || request.EntryDate)}
        />
        {isOfGroup && <ValueRow label={t('RequestMoney.Start')} value={dayOf(request.StartDate)} />}
        <ValueRow
          label={t('RequestMoney.ExpiryDate')}
          value={dayOf(dated?.EXPIRY_DATE || request.ExpiryDate)}
        />
        {!!request.RequestNote && (
          <>
            <AppText size="label" color={ink.soft} mt={space.s}>
              {t('RequestMoney.Note')}
            </AppText>
            <AppText size="label" color={ink.strong}>
              {request.RequestNote}
            </AppText>
          </>
        )}
      </Panel>
      {children}
    </FormScreen>
  )
}

const BillingNumber = ({ id }: { id: string }) => (
  <View style={styles.number}>
    <CopyButton text={id} />
    <AppText size="label" color={ink.strong}>
      {id}
    </AppText>
  </View>
)

const styles = StyleSheet.create({
  panel: { marginBottom: space.xl },
  number: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
})
