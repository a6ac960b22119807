import Calculator from 'lucide/dist/esm/icons/calculator.mjs'
import Info from 'lucide/dist/esm/icons/info.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { AppColors } from '../../shared/colors'
import { AmountField } from '../../shared/components/fields/AmountField'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { Panel } from '../../shared/components/content/Panel'
import { PayingFormScreen } from '../../shared/components/pages/PayingFormScreen'
import { Spinner } from '../../shared/components/motion/Spinner'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ink, space } from '../../shared/theme'
import { useBalance } from '../../shared/useBalance'
import { toFils } from '../../utils/amounts'
import { fullName } from './namesAsked'
import { useDraftPage } from '../../shared/useDraftPage'
import { remittance } from './pages'
import { paymentOf } from './paymentOf'
import { foreignAmount } from '../../utils/foreignAmount'
import { validateAmount } from '../../utils/typedAmounts'
import type { RemittanceStackRoutes } from './routes'
import { useQuote, type Typed } from './useQuote'

const emptyInput: Typed = { side: 'amount', text: '' }

/** Asks for the amount to send or to receive. The other amount and the price are calculated. */
export function Amount({ navigation }: { navigation: Navigation<RemittanceStackRoutes> }) {
  const page = useDraftPage(remittance, 'Amount')
  const { values: draft, change } = page
  const { balance } = useBalance()
  const typed = draft.Typed ?? emptyInput
  const [isChecked, setChecked] = useState(false)
  const { quote, shown, isWaiting, trouble, calculate } = useQuote(draft, typed, balance)
  const currency = draft.Currency?.Code ?? ''
  const isOver = !!quote && toFils(quote.totalAmount) > balance

  const errorOf = (side: Typed['side']) => {
    if (side === 'amount' && isOver)
      return isChecked
        ? t('IRFlow.CheckTotalAmount')
        : t('IRFlow.WithTotalAmount', { error: t('TransferMoney.CheckBalance') })
    if (side !== typed.side || typed === emptyInput) return ''
    const known = side === 'amount' ? balance : NaN
    return validateAmount(typed.text, known / 1000, 10).errorMsg || (trouble ?? '')
  }

  const fieldOf = (side: Typed['side'], unit: string) => {
    const isTyped = side === typed.side
    const error = errorOf(side)
    return {
      value: isTyped ? typed.text : (quote?.[side] ?? ''),
      placeholder: '0.000',
      decimals: 2,
      onChange: (text: string) => {
        change({ Typed: { side, text } })
        setChecked(false)
      },
      onSubmitEditing: calculate,
      error,
      description: error,
      rightIcon: (
        <View style={styles.end}>
          {isWaiting && !isTyped && <Spinner size="small" />}
          {isTyped && !!trouble && (
            <IconButton
              of={Calculator}
              size={20}
              color={AppColors.outlineBlue}
              label={t('IRFlow.Calculate')}
              onPress={calculate}
            />
          )}
          <AppText size="label" color={ink.soft} aria-hidden>
            {unit}
          </AppText>
        </View>
      ),
    }
  }

  const isKnown = !!draft.isKnown
  const next = () => {
    if (!quote) return
    if (isOver) return setChecked(true)
    change({ Calculation: quote })
    if (isKnown)
      navigation.navigate('PaymentScreen', {
        dataToProcess: paymentOf({ ...draft, Calculation: quote }, 0),
      })
    else page.next()
  }

  return (
    <PayingFormScreen
      title={t('IRFlow.TransferAmount')}
      heading={isKnown ? fullName(draft.firstName, draft.middleName, draft.lastName) : undefined}
      text={[draft.Country, draft.DeliveryService].map((one) => one?.Description).join(' · ')}
      footer={<VQButton type="solid" title={t('IRFlow.Next')} disabled={!quote} onPress={next} />}
    >
      <AmountField
        title={t('IRFlow.YouSend')}
        autoFocus
        integerDigits={5}
        {...fieldOf('amount', t('currency').trim())}
      />
      <AmountField
        title={t('IRFlow.RecipientGets')}
        integerDigits={10}
        {...fieldOf('recipientGets', currency)}
      />
      <Panel aria-busy={isWaiting} style={!quote && styles.old}>
        <ValueRow
          label={t('IRFlow.ExchangeRate')}
          value={
            shown ? `1 ${t('currency').trim()} = ${shown.exchangeRate || '—'} ${currency}` : ''
          }
        />
        <ValueRow
          label={t('IRFlow.WesternUnionFee')}
          {...(shown ? { fils: toFils(shown.wuFees) } : { value: '' })}
        />
        <ValueRow
          label={t('IRFlow.TotalAmount')}
          {...(shown ? { fils: toFils(shown.totalAmount) } : { value: '' })}
        />
        <ValueRow
          isStrong
          label={t('IRFlow.RecipientGets')}
          value={shown ? foreignAmount(shown.recipientGets, currency) : ''}
        />
      </Panel>
      <View style={styles.note}>
        <Icon of={Info} size={16} color={ink.soft} />
        <AppText size="note" color={ink.soft} style={styles.words}>
          {t('IRFlow.Note')}: {t('IRFlow.NoteInAmountScreen').trim()}
        </AppText>
      </View>
    </PayingFormScreen>
  )
}

const styles = StyleSheet.create({
  end: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingEnd: space.l },
  old: { opacity: 0.45 },
  note: { flexDirection: 'row', gap: space.s, marginTop: space.l, marginBottom: 10 },
  words: { flex: 1 },
})
