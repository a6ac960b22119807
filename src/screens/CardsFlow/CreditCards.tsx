import { useContext, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { maskedNumber } from '../../payments/cards'
import { keyOf, type CardRecord } from '../../services/cards'
import { GetCreditCardDetails, unknownFigures } from '../../services/heldCreditCards'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { Amount } from '../../shared/components/content/Amount'
import { AppText } from '../../shared/components/content/AppText'
import { Panel } from '../../shared/components/content/Panel'
import { AmountField } from '../../shared/components/fields/AmountField'
import { ChoiceField } from '../../shared/components/fields/ChoiceField'
import { LostPart } from '../../shared/components/lists/LostPart'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { ink, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useBalance } from '../../shared/useBalance'
import { cardId } from '../../store/cardId'
import { toFils, withCurrency, type Fils } from '../../utils/amounts'
import { readDate, formatEnglishDay } from '../../utils/dates'
import { AppleWalletRow } from './AppleWalletRow'
import { AvailableRing } from './AvailableRing'
import { CheckProgramID } from './programs'
import { repaymentsOf, type Repayment } from './repayments'
import type { CardStackRoutes } from './routes'

type Props = { selectedCard: CardRecord; navigation: Navigation<CardStackRoutes> }

/** Limit and available balance of a credit card, and a form to repay it. */
export function CreditCards({ selectedCard: card, navigation }: Props) {
  const answer = useAnswer(GetCreditCardDetails, keyOf(card))
  const { isLoading, data: figures = unknownFigures } = answer
  const { creditLimit, availableBalance } = figures
  const isLost = !answer.data && !isLoading
  const isAllowance = card.Program === CheckProgramID()
  return (
    <>
      <AppleWalletRow card={card} />
      {isLost ? (
        <Panel>
          <LostPart answer={answer}>{t('CreditCards.FiguresUnknown')}</LostPart>
        </Panel>
      ) : (
        <>
          <Panel aria-busy={isLoading}>
            <AppText color={ink.soft}>{t('CreditCards.CardLimit')}</AppText>
            <Amount fils={creditLimit} size="heading" />
          </Panel>
          <Panel aria-busy={isLoading} style={styles.available}>
            <View style={styles.grows}>
              <AppText color={ink.soft}>{t('CreditCards.AvailableBalance')}</AppText>
              <Amount fils={availableBalance} size="title" />
            </View>
            {!isAllowance && <AvailableRing available={availableBalance} limit={creditLimit} />}
          </Panel>
        </>
      )}
      <RepaymentPanel
        card={card}
        repayments={isAllowance || isLost ? [] : repaymentsOf(figures)}
        dueDate={figures.lastPaymentDate}
        navigation={navigation}
      />
    </>
  )
}

type RepaymentProps = {
  card: CardRecord
  /** Suggested amounts. If empty, the holder types the amount. */
  repayments: Repayment[]
  dueDate: string
  navigation: Navigation<CardStackRoutes>
}

const dueText = (date: string) => {
  const day = readDate(date)?.result
  return day ? `${t('CreditCards.DueDate')} ${formatEnglishDay(day)}` : undefined
}

function RepaymentPanel({ card, repayments, dueDate, navigation }: RepaymentProps) {
  const { say } = useContext(MessageContext)
  const { balance } = useBalance()
  const [chosen, setChosen] = useState(repayments[0]?.id)
  const [typed, setTyped] = useState<string>()
  const amount = typed ?? repayments.find(({ id }) => id === chosen)?.amount ?? ''

  const pay = () => {
    const fils: Fils = toFils(amount)
    const refuse = (text: string) =>
      say({ icon: 'error', title: t('CreditCards.PleaseTryAgain'), text })
    if (!(fils > 0)) return refuse(t('CreditCards.ValidAmount'))
    if (fils > balance) return refuse(t('CreditCards.Paytitle'))
    navigation.navigate('PaymentScreen', {
      dataToProcess: {
        paymentType: 'CreditCard',
        IsPromoCode: false,
        IsHaveReceipt: false,
        CreditCardData: { amount, card: cardId(card), shownNumber: maskedNumber(card.CardNumber) },
      },
    })
  }

  return (
    <Panel style={styles.repayment}>
      {repayments.length > 0 && (
        <ChoiceField
          options={repayments.map(({ id, title, amount: value }) => ({
            value: id,
            text: title,
            description: [value && withCurrency(value), id === 'minimum' && dueText(dueDate)]
              .filter(Boolean)
              .join('\n'),
          }))}
          value={chosen}
          onChange={(id) => {
            setChosen(id)
            setTyped(undefined)
          }}
        />
      )}
      <AmountField
        title={t('CreditCards.Amount')}
        placeholder={t('CreditCards.Amount')}
        value={amount}
        onChange={setTyped}
      />
      <View style={styles.button}>
        <VQButton type="solid" title={t('CreditCards.PayNow')} onPress={pay} />
      </View>
    </Panel>
  )
}

const styles = StyleSheet.create({
  available: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  grows: { flex: 1 },
  repayment: { gap: space.l, paddingHorizontal: space.s },
  button: { alignItems: 'center' },
})
