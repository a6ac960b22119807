import Store from 'lucide/dist/esm/icons/store.mjs'
import { View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { Amount } from '../../shared/components/content/Amount'
import { BalanceLine } from '../../shared/components/content/BalanceLine'
import { DetailsCard } from '../../shared/components/lists/DetailsCard'
import { Panel } from '../../shared/components/content/Panel'
import { TransactionRow } from '../../shared/components/lists/TransactionRow'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { useAppSelector } from '../../store/store'
import { State } from '../State'

const longName = 'Abdulrahman Mohammad Abdulkareem Al-Khasawneh and Partners'

const moved = {
  title: 'QR Payment',
  date: '01/01/2026 09:05:00 AM',
  amount: '1,250.500 JOD',
  onPress: () => {},
}

export const Money = () => (
  <>
    <State name="Amount: shown, hidden, unknown, too long for its line">
      <Amount fils={1_250_500} />
      <Amount fils={1_250_500} isHidden />
      <Amount fils={NaN} />
      <Amount fils={12_500} size="subtitle" color={AppColors.green} />
      <View style={{ width: 150 }}>
        <Amount fils={1_234_567_500} />
      </View>
    </State>
    <State name="ValueRow: long names, long amounts, a total">
      <Panel>
        <ValueRow label={t('TransferMoney.Amount')} fils={12_500} />
        <ValueRow label={t('IBAN.fullName')} value={longName} />
        <ValueRow label={longName} fils={1_234_567_500} />
        <ValueRow label="IBAN" value="JO94CBJO0010000000000131000302" />
        <ValueRow label={t('CICO.TotalAmount')} fils={12_750} isStrong />
      </Panel>
    </State>
    <State name="TransactionRow: in, out, signed, without an icon and long">
      <TransactionRow {...moved} icon={Store} direction="in" />
      <TransactionRow {...moved} icon={Store} direction="out" />
      <TransactionRow {...moved} icon={Store} color={AppColors.green} amount={`+${moved.amount}`} />
      <TransactionRow {...moved} title={longName} direction="out" />
    </State>
    <State name="DetailsCard">
      <DetailsCard
        icon={Store}
        title={t('MerchantFlow.Merchant')}
        description={moved.date}
        rows={[
          { label: t('Transactions.TotalAmount'), value: moved.amount },
          { label: t('Transactions.MerchantCategory'), value: longName },
          { label: t('TransactionHistory.message'), value: '' },
        ]}
      />
    </State>
    <Balances />
  </>
)

/** The balance needs a sign-in: without one, requesting it restarts the app. */
function Balances() {
  const isLoggedIn = useAppSelector((state) => state.userSettings.UserSettings.isLoggedIn)
  return (
    <State name="BalanceLine; needs a sign-in">
      {isLoggedIn && (
        <>
          <BalanceLine />
          <BalanceLine isOpen />
        </>
      )}
    </State>
  )
}
