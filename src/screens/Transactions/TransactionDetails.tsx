import { useContext } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import { AppText } from '../../shared/components/content/AppText'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { DetailsCard } from '../../shared/components/lists/DetailsCard'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { kindText } from '../../shared/kindText'
import { space } from '../../shared/theme'
import { iconOf, isIBANLike, signedAmount, timeOf } from './classicRecords'
import { ReturnButton } from './ReturnButton'
import type { ClassicRoutes } from './routes'

type Props = { route: { params: ClassicRoutes['TransactionDetails'] } }

/** One transaction of the classic history. */
export function TransactionDetails({ route }: Props) {
  const { selectData: record } = route.params
  const { say } = useContext(MessageContext)
  const { text, color, value } = signedAmount(record)
  const { Description, POS, DestinationMSISDN, TransNote } = record
  const toBank = isIBANLike(record)
  return (
    <BaseScreen>
      <TobNavBar title={t('TransactionHistory.TransactionsDetails')} />
      <ScrollView contentContainerStyle={styles.page}>
        <DetailsCard
          icon={iconOf(record)}
          title={kindText(Description)}
          description={timeOf(record)}
          rows={[
            {
              label: t('TransactionHistory.total'),
              value: (
                <AppText bold size="label" color={color}>
                  {text}
                </AppText>
              ),
            },
            { label: t('TransactionHistory.transID'), value: record.TransactionReference },
            POS
              ? { label: t('TransactionHistory.DestinationHistory'), value: POS.trim() }
              : {
                  label: t(toBank ? 'IBAN.ReceiverIBAN' : 'TransactionHistory.bParty'),
                  value: DestinationMSISDN,
                },
            {
              label: t(toBank ? 'IBAN.TransferDate' : 'TransactionHistory.paymentDate'),
              value: timeOf(record),
            },
            { label: t('TransactionHistory.message'), value: TransNote },
          ]}
        />
        {value < 0 && (
          <VQButton
            type="solid"
            title={t('TransactionHistory.splitInvoice')}
            onPress={() => say({ icon: 'setting', title: t('TransactionHistory.SplitInvoiceMsg') })}
          />
        )}
      </ScrollView>
      {Description === 'Money Transfer' && value > 0 && (
        <ReturnButton
          Reference={record.TransactionReference}
          amount={record.TransactionAmount}
          BParty={DestinationMSISDN}
          SenderInfo={DestinationMSISDN}
        />
      )}
    </BaseScreen>
  )
}

const styles = StyleSheet.create({ page: { padding: space.xl, gap: space.xl } })
