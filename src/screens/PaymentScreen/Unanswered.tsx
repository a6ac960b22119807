import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { push } from '../../navigation/navigationRef'
import type { CarriedPayment } from '../../payments/carryOut'
import { getBalanceAndHistory } from '../../payments/balanceAndHistory'
import { sentPayments } from '../../payments/sentPayments'
import { SYNC_TIME } from '../../services/core/changes'
import { ANSWER_TIME } from '../../services/core/httpClient'
import type { TransactionRecord } from '../../services/transactions'
import { Announced, AnnouncedText } from '../../shared/components/content/Announced'
import { AppText } from '../../shared/components/content/AppText'
import { BalanceLine } from '../../shared/components/content/BalanceLine'
import { Heading } from '../../shared/components/content/Heading'
import { Spinner } from '../../shared/components/motion/Spinner'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { Panel } from '../../shared/components/content/Panel'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { kindText } from '../../shared/kindText'
import { ink, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useSecondsLeft } from '../../shared/useSecondsLeft'
import { toFils } from '../../utils/amounts'
import { parseMonthFirst, formatDate, formatDateTime, inJordan } from '../../utils/dates'
import { leavePayment } from './leavePayment'

const LATEST = 3

type Props = { carried: CarriedPayment; onTryAgain: () => void }

/** What the holder can do about a payment or a request that got no answer. */
export const Unanswered = (props: Props) =>
  props.carried.rules.isRequest ? (
    <UnansweredRequest {...props} />
  ) : (
    // After another try, the waiting and the look at the history begin anew.
    <UnansweredPayment key={props.carried.state().sentAt} {...props} />
  )

/** A request for a cash code. It is safe to repeat: money moves only when the code is used. */
function UnansweredRequest({ carried, onTryAgain }: Props) {
  const leave = async () => {
    await carried.settle(true)
    leavePayment()
  }
  return (
    <Panel isUrgent style={styles.panel}>
      <Heading>{t('PaymentFlow.UnknownRequest')}</Heading>
      <AnnouncedText isUrgent {...paragraph}>
        {t('PaymentFlow.UnknownRequestText')}
      </AnnouncedText>
      <Paragraph>{t('PaymentFlow.SafeRequest')}</Paragraph>
      <VQButton type="solid" title={t('PaymentFlow.TryAgain')} onPress={onTryAgain} />
      <VQButton type="outline" title={t('PaymentFlow.NotNeeded')} onPress={leave} />
    </Panel>
  )
}

function UnansweredPayment({ carried, onTryAgain }: Props) {
  const { sentAt = 0 } = carried.state()
  const [hasSeenHistory, setSeenHistory] = useState(false)
  // The server may carry it out as long as a client waits for the answer, also after the connection has broken. Balance
  // and history may then still be from before that, and would say that it wasn't made.
  const isReady = useSecondsLeft(sentAt + ANSWER_TIME + SYNC_TIME) === 0
  const { data, isLoading, trouble, reload } = useAnswer(getBalanceAndHistory, undefined, {
    onFocus: true,
    isReady,
  })
  const { balance, transactions } = data ?? {}
  // A retry without the same message id could pay twice: the holder has to check the history first.
  const isSafe = !!carried.rules.isIdempotent?.(carried.payment) && sentPayments.areSaved()
  // Until then, the holder may look again: the history may not show the payment yet.
  const canDeny = hasSeenHistory && !isLoading && !trouble && balance !== undefined
  const openHistory = () => {
    setSeenHistory(true)
    push('TransactionsHome')
  }
  const settle = async (isPaid: boolean) => {
    await carried.settle(isPaid)
    if (isPaid) leavePayment()
  }
  return (
    <Panel isUrgent style={styles.panel}>
      <Heading>{t('PaymentFlow.Unknown')}</Heading>
      {!!sentAt && (
        <Paragraph>
          {t('PaymentFlow.SentAt', { time: formatDateTime(inJordan(sentAt).toDate()) })}
        </Paragraph>
      )}
      <AnnouncedText isUrgent {...paragraph}>
        {t('PaymentFlow.UnknownText')}
      </AnnouncedText>
      <Announced style={styles.balance}>
        {!isReady ? (
          <Paragraph>{t('PaymentFlow.ShownSoon')}</Paragraph>
        ) : isLoading ? (
          <Spinner color={ink.strong} />
        ) : balance === undefined ? (
          <Paragraph>
            {t('PaymentFlow.BalanceUnread')}{' '}
            <TextLink onPress={() => void reload()}>{t('PaymentFlow.ReadAgain')}</TextLink>
          </Paragraph>
        ) : (
          <>
            <Paragraph>{t('PaymentFlow.BalanceNow')}</Paragraph>
            <BalanceLine />
          </>
        )}
      </Announced>
      <Paragraph>
        {t(
          hasSeenHistory
            ? 'PaymentFlow.WhatWasFound'
            : isSafe
              ? 'PaymentFlow.SafeAgain'
              : 'PaymentFlow.LookFirst',
        )}
      </Paragraph>
      {hasSeenHistory && (
        <VQButton type="solid" title={t('PaymentFlow.WasPaid')} onPress={() => settle(true)} />
      )}
      {canDeny ? (
        <VQButton
          type="outline"
          title={t('PaymentFlow.WasNotPaid')}
          onPress={() => settle(false)}
        />
      ) : (
        <>
          {isSafe && (
            <VQButton
              type={hasSeenHistory ? 'outline' : 'solid'}
              title={t('PaymentFlow.TryAgain')}
              onPress={onTryAgain}
            />
          )}
          <VQButton
            type={hasSeenHistory || isSafe ? 'outline' : 'solid'}
            title={t('PaymentFlow.SeeHistory')}
            onPress={openHistory}
          />
        </>
      )}
      {/* Below the buttons, so that they don't move when the list loads. */}
      {!!transactions?.length && (
        <View>
          <Paragraph>{t('PaymentFlow.LatestTransactions')}</Paragraph>
          {transactions.slice(0, LATEST).map((row, index) => (
            <ValueRow
              key={`${row.TransactionReference} ${index}`}
              label={`${dayOf(row)} ${kindText(row.Description)}`.trim()}
              fils={toFils(row.TransactionAmount)}
            />
          ))}
        </View>
      )}
    </Panel>
  )
}

function dayOf({ EntryDate }: TransactionRecord) {
  const date = parseMonthFirst(EntryDate)
  return date ? formatDate(date, { day: 'numeric', month: 'short' }) : ''
}

const paragraph = { size: 'label', color: ink.strong } as const
const Paragraph = (props: { children: ReactNode }) => <AppText {...paragraph} {...props} />

const styles = StyleSheet.create({
  panel: { gap: space.m },
  // Keeps the buttons below in place when the balance loads.
  balance: { minHeight: 64, justifyContent: 'center' },
})
