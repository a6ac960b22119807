import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import type { CashData } from '../../payments/descriptor'
import { InitCashOperation } from '../../services/InitCashOperation'
import { AmountField } from '../../shared/components/fields/AmountField'
import { PayingFormScreen } from '../../shared/components/pages/PayingFormScreen'
import { PickField } from '../../shared/components/fields/PickField'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { useBalance } from '../../shared/useBalance'
import { useForm } from '../../shared/useForm'
import { atLeast, atMost, required, when, type Rule } from '../../utils/rules'

type Channel = { value: CashData['transactionType']; Txt: string }
type Values = { channel: Channel; amount: string }

const { Source } = InitCashOperation

const MIN_AMOUNT = 5_000
/** The smallest banknote of cash machines, in dinars. */
const SMALLEST_NOTE = 5

const payableInNotes: Rule<string, Values> = (amount) =>
  Number(amount) % SMALLEST_NOTE !== 0 && t('CICO.MultipleFive')

type Props = { mode: 'in' | 'out'; navigation: Pick<Navigation, 'navigate'> }

/** The form for a cash deposit or withdrawal, whose payment returns a one-time code. */
export function CashForm({ mode, navigation }: Props) {
  const isIn = mode === 'in'
  const { balance } = useBalance()
  const machine: Channel = { value: Source.ATM, Txt: t('CICO.ATM') }
  const agent: Channel = { value: Source.Agent, Txt: t('CICO.Agent') }

  const least = atLeast(MIN_AMOUNT, t('CICO.MinimumAmount'))
  const covered = isIn ? () => '' : atMost(balance, t('CICO.CheckBalance'))
  const atMachine = when<string, Values>(
    ({ channel }) => channel.value === Source.ATM,
    payableInNotes,
  )
  const { field, submit, values } = useForm<Values>({
    initial: { channel: isIn ? machine : agent, amount: '' },
    fields: {
      channel: { also: () => ({ amount: '' }) },
      amount: {
        check: [(amount) => !!amount && least(amount, {}), covered, atMachine],
        rules: isIn
          ? [required(t('CICO.EnterAmount')), least, atMachine]
          : [covered, atMachine, required(t('CorporateFlow.PleaseEnterCorrectAmount')), least],
      },
    },
    onSubmit: ({ amount, channel }) => {
      const data = { amount, transactionCannel: channel.Txt, transactionType: channel.value }
      const options = { IsPromoCode: false, IsHaveReceipt: false }
      navigation.navigate('PaymentScreen', {
        dataToProcess: isIn
          ? { paymentType: 'Cash In', ...options, CashInData: data }
          : { paymentType: 'Cash Out', ...options, CashOutData: data },
      })
    },
  })
  const isMachine = values.channel.value === Source.ATM
  const heading = isIn ? 'CICO.ATMCashIN' : isMachine ? 'CICO.ATMCashOut' : 'CICO.AgentCashOut'
  return (
    <PayingFormScreen
      title={t('CICO.INOut')}
      heading={t(heading)}
      footer={
        <VQButton type="solid" title={t(isIn ? 'CICO.CashIn' : 'CICO.CashOut')} onPress={submit} />
      }
    >
      {isIn ? (
        <VQTextField title={t('CICO.From')} value={machine.Txt} editable={false} />
      ) : (
        <PickField
          title={t('CICO.From')}
          rows={[machine, agent]}
          show="Txt"
          {...field('channel')}
        />
      )}
      <AmountField title={t('CICO.Amount')} decimals={0} {...field('amount')} />
    </PayingFormScreen>
  )
}
