import { useMemo, useState } from 'react'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { CalculateVozaMSAmount, CalculateVozaTopup } from '../../services/recharge'
import { ChoiceField } from '../../shared/components/fields/ChoiceField'
import { AppText } from '../../shared/components/content/AppText'
import { LostPart } from '../../shared/components/lists/LostPart'
import { Skeleton } from '../../shared/components/lists/Skeleton'
import { PayingFormScreen } from '../../shared/components/pages/PayingFormScreen'
import { PhoneNumberFields, usePhoneNumber } from '../../shared/components/fields/PhoneNumberFields'
import { PickField } from '../../shared/components/fields/PickField'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { plainError } from '../../shared/messages'
import { ink } from '../../shared/theme'
import { useAnswer, type Answered } from '../../shared/useAnswer'
import { useStep } from '../../shared/useStep'
import { fetchTopups } from '../../store/contentSlices'
import {
  getMobileNumber,
  getProviderName,
  mobileNumberWithLengthValidation,
  type Operator,
} from '../../utils/mobileNumbers'
import type { RechargeStackRoutes } from './routes'
import { topupTypes, type TopupAmount, type Voucher } from './topupTypes'

/** The ids of what was chosen. */
type Chosen = { type?: string; amount?: string }

/** The chosen row, or nothing if it is no longer offered: another one would be paid in its place. */
const rowOf = <Row extends { id: string }>(rows: Row[] = [], chosen?: string) =>
  chosen === undefined ? rows[0] : rows.find(({ id }) => id === chosen)

/** Tops up a line of any operator, or looks up the monthly subscription of a Voza line. */
export function TopUp({ navigation }: { navigation: Navigation<RechargeStackRoutes> }) {
  const { run, isBusy } = useStep()
  const phone = usePhoneNumber()
  const { number } = phone
  // The list is kept for a day. A price that has changed since is refused here or by the payment page.
  const catalogue = useAnswer(fetchTopups, undefined, { onFocus: true })
  const types = useMemo(() => topupTypes(catalogue.data), [catalogue.data])
  const [mode, setMode] = useState<'topup' | 'subscription'>('topup')
  // The choices per operator, restored when the number changes back.
  const [chosen, setChosen] = useState<{ [Of in Operator]?: Chosen }>({})

  const provider = getProviderName(number)
  const offered = types[provider]
  const previous = chosen[provider]
  const type = rowOf(offered, previous?.type)
  const amount = rowOf(type?.amounts, previous?.amount)
  const choose = (choice: Chosen) => setChosen((before) => ({ ...before, [provider]: choice }))

  const topUp = ({ order }: TopupAmount) =>
    run(async ({ ask, tell }) => {
      const priced = async ({ type, taxedAmount }: Voucher) => {
        const price = await ask(CalculateVozaTopup({ ProductType: type, Amount: taxedAmount }), {
          onRefused({ message }) {
            void catalogue.reload()
            tell(plainError(message || t('RechargeFlow.CalculationError')))
          },
        })
        const vozaTopup = { type, taxedAmount: price.AmountWithTax, amount: price.Amount }
        return { providerName: 'Voza' as const, vozaTopup }
      }
      const recipient = getMobileNumber(number)
      const topup = 'providerName' in order ? order : await priced(order)
      return () =>
        navigation.navigate('PaymentScreen', {
          dataToProcess: {
            paymentType: 'TopUp',
            IsHaveReceipt: false,
            FavoriteData: { type: '1', searchValue: recipient },
            TopUpData: { recipient, ...topup },
          },
        })
    })

  const findSubscription = () =>
    run(async ({ ask, tell }) => {
      if (provider !== 'Voza') return
      const found = await ask(CalculateVozaMSAmount({ PromoCode: '', BParty: number }), {
        onRefused: () =>
          tell({
            icon: 'error',
            title: t('TransferMoney.OperationFailed'),
            text: t('Errors.ServiceAvailableOnlyForPrepaid'),
          }),
      })
      const inquiredData = { phoneNumber: number, ...found }
      return () => navigation.navigate('RechargeFlowConfirmPaymentMS', { inquiredData })
    })

  const confirm = () => {
    if (mobileNumberWithLengthValidation(getMobileNumber(number)).isError) phone.setWrong(true)
    else if (mode === 'subscription') void findSubscription()
    else if (amount) void topUp(amount)
  }

  const isEmpty = !Object.values(types).some((list) => list.length)
  return (
    <PayingFormScreen
      isPart
      text={t('RechargeFlow.CAndRYourFamily')}
      isFooterPinned
      footer={
        <VQButton
          type="solid"
          title={t(mode === 'topup' ? 'RechargeFlow.Confirm' : 'RechargeFlow.CheckVoucherType')}
          disabled={!number || phone.isWrong || (mode === 'topup' && !amount)}
          loading={isBusy}
          onPress={confirm}
        />
      }
    >
      <PhoneNumberFields
        phone={phone}
        ownNumber={t('RechargeFlow.RechargeMyPhoneNumber')}
        error={
          mode === 'subscription' && provider !== 'Voza' ? t('RechargeFlow.OnlyVozaNumber') : ''
        }
      >
        <ChoiceField
          isRow
          options={[
            { value: 'topup', text: t('RechargeFlow.Recharge') },
            { value: 'subscription', text: t('RechargeFlow.SubscriptionType') },
          ]}
          value={mode}
          onChange={setMode}
        />
      </PhoneNumberFields>
      {mode === 'topup' && isEmpty && <NoTopups catalogue={catalogue} />}
      {mode === 'topup' && !isEmpty && (
        <>
          <PickField
            title={`${t('RechargeFlow.VoucherTypeFor')} ${t(`RechargeFlow.Providers.${provider}`)}`}
            rows={offered}
            show="name"
            value={type}
            onChange={({ id }) => choose({ type: id })}
          />
          <PickField
            title={t('RechargeFlow.VoucherAmount')}
            rows={type?.amounts ?? []}
            show="name"
            value={amount}
            onChange={({ id }) => choose({ type: type?.id, amount: id })}
          />
        </>
      )}
    </PayingFormScreen>
  )
}

const NoTopups = ({ catalogue }: { catalogue: Answered<unknown> }) => {
  if (catalogue.isLoading) return <Skeleton style={{ height: 56 }} />
  if (catalogue.data === undefined) return <LostPart answer={catalogue} />
  return <AppText color={ink.soft}>{t('RechargeFlow.NoDataFound')}</AppText>
}
