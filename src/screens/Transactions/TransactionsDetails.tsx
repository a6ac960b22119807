import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { DetailsCard } from '../../shared/components/lists/DetailsCard'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { useNow } from '../../shared/live'
import { space } from '../../shared/theme'
import { TransactionIconMap } from '../../shared/transactionIcons'
import { money, toFils } from '../../utils/amounts'
import { monthFirst, timeText } from './periods'
import { ReturnButton } from './ReturnButton'

/** A transaction. Money that was received from another wallet can be returned here. */
export function TransactionsDetails({ route }: ScreenProps<'TransactionsDetails'>) {
  const list = useNow(route.params.list)
  const pressed = route.params.data
  // After a return the list is newer than the row that was pressed. A refund may have its payment's id.
  const known =
    list.data?.find(
      ({ ID, TransactionType }) => ID === pressed.ID && TransactionType === pressed.TransactionType,
    ) ?? pressed
  const isLost = !list.data && !list.isLoading
  return (
    <BaseScreen>
      <TobNavBar title={t('Transactions.TransactionsDetails')} />
      <AnswerView answer={{ ...list, data: isLost ? undefined : known }}>
        {(data) => (
          <>
            <ScrollView contentContainerStyle={styles.page}>
              <DetailsCard
                icon={TransactionIconMap.get(data.IconName)}
                title={data.SubCategory}
                rows={[
                  {
                    label: t('Transactions.TotalAmount'),
                    value: money(toFils(data.Amount)),
                  },
                  { label: t('Transactions.TransactionID'), value: data.ID },
                  {
                    label: t(
                      data.SubCategory === 'Transfer to IBAN'
                        ? 'Transactions.IBAN'
                        : 'Transactions.B_Party',
                    ),
                    value: data.BParty,
                  },
                  {
                    label: t('Transactions.PaymentDate'),
                    value: monthFirst(timeText(data)),
                  },
                  {
                    label: t('Transactions.BalanceAfertTranscation'),
                    value: data.BalanceAfter && money(toFils(data.BalanceAfter)),
                  },
                  { label: t('Transactions.IsReversed'), value: data.IsReversed },
                  { label: t('Transactions.MerchantCategory'), value: data.MerchantName },
                ]}
              />
            </ScrollView>
            {data.ReturnFlag && (
              <ReturnButton
                Reference={data.REFERENCE}
                amount={data.Amount}
                BParty={data.BParty}
                SenderInfo={data.SENDERINFO}
              />
            )}
          </>
        )}
      </AnswerView>
    </BaseScreen>
  )
}

const styles = StyleSheet.create({ page: { padding: space.xl } })
