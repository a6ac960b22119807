import { useContext, useLayoutEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { PaymentScreenParams } from '../../payments/descriptor'
import { findObstacle } from '../../payments/findObstacle'
import { summaryOf, totalLine } from '../../payments/summaryOf'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { AuthPopup } from '../../shared/components/popups/AuthPopup'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { LoadingContext } from '../../shared/components/motion/LoadingProvider'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { Notice } from '../../shared/components/pages/Notice'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { noAnswerText } from '../../shared/messages'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useBalance } from '../../shared/useBalance'
import { fetchAllFavorite } from '../../store/paymentSlices'
import { useAppSelector } from '../../store/store'
import { AmountLine } from './AmountLine'
import { FavouriteOffer, isNewPayee } from './FavouriteOffer'
import { SaveBill } from './SaveBill'
import { PaidNotice } from './PaidNotice'
import { PromoCode } from './PromoCode'
import { Details, Totals } from './Summary'
import { Unanswered } from './Unanswered'
import { UnansweredPayments } from './UnansweredPayments'
import { UnsavedNotice } from './UnsavedNotice'
import { usePayment } from './usePayment'

/** The summary of every type of payment, where the holder authorises it. */
export const PaymentScreen = (props: ScreenProps<'PaymentScreen'>) => (
  // The screen may get another payment while it is open, which needs a fresh state.
  <PaymentPage key={JSON.stringify(props.route.params.dataToProcess)} {...props} />
)

function PaymentPage({ route, navigation }: ScreenProps<'PaymentScreen'>) {
  const { carried, state, rules } = usePayment(route.params.dataToProcess)
  const { payment } = carried
  const { phase, quote, promoCode } = state
  const { say } = useContext(MessageContext)
  const { balance } = useBalance({ isReady: !!rules.needsBalance })
  const { data: favourites = [] } = useAnswer(fetchAllFavorite, undefined, { isReady: false })
  // Set by the bill screens when the holder only wants to save the bill as a favourite.
  const isOnlySaving = useAppSelector((all) => all.addFavorite.addFavorite.addBill)
  const [typedCode, setTypedCode] = useState(promoCode)
  const [isAsking, setAsking] = useState(false)
  const [isNameMissing, setNameMissing] = useState(false)
  useOverlay(phase === 'paying')
  useOverlay(phase === 'pricing' && !quote, navigation.goBack)

  const askAgain = (
    <VQButton
      type="solid"
      title={t('PaymentFlow.TryAgain')}
      onPress={() => carried.send({ type: 'price', promoCode })}
    />
  )
  if (!quote)
    return (
      <FormScreen title={t('PaymentFlow.PaymentSummary')}>
        {phase === 'unpriced' && (
          <Notice fills heading={t('PaymentFlow.PriceUnknown')} text={noAnswerText()}>
            {askAgain}
          </Notice>
        )}
      </FormScreen>
    )

  const summary = summaryOf(payment, rules, state)
  const { headerRows, footer } = summary
  const canSaveFavourite = !!rules.favourite && isNewPayee(payment, favourites)
  const billToSave =
    isOnlySaving && rules.isNamed && rules.favourite?.(payment, nameOf(route.params))

  const applyCode = (promoCode: string) => carried.send({ type: 'price', promoCode })
  const askToPay = () => {
    // A promo code that was typed but not applied is applied first, so that the holder sees its price.
    if (!promoCode && typedCode.trim()) return applyCode(typedCode.trim())
    const obstacle = findObstacle(payment, rules, state, balance)
    if (obstacle) return say({ icon: 'error', title: obstacle })
    const { isWanted, name } = state.favourite
    const isMissing = canSaveFavourite && isWanted && !!rules.isNamed && !name.trim()
    setNameMissing(isMissing)
    if (!isMissing) setAsking(true)
  }
  const payNow = (pin: string) => carried.send({ type: 'authorised', pin })

  const isUnanswered = state.isInDoubt && phase !== 'paid'
  const canEdit = phase === 'open' && !!rules.bounds?.(payment)
  const amountLine = (
    <AmountLine
      amount={footer.amount}
      typed={state.typed}
      onChange={(amount) => carried.send({ type: 'typed', amount })}
    />
  )
  const payButton = (
    <VQButton
      type="solid"
      title={t('PaymentFlow.Pay')}
      disabled={phase !== 'open'}
      onPress={askToPay}
    />
  )
  return (
    <>
      <FormScreen
        // Begins at its top again, where a payment without an answer is told of.
        key={String(isUnanswered)}
        title={t('PaymentFlow.PaymentSummary')}
        footer={
          billToSave ? (
            <SaveBill favourite={billToSave} />
          ) : isUnanswered ? null : phase === 'unpriced' ? (
            askAgain
          ) : (
            payButton
          )
        }
      >
        <View style={styles.page}>
          {isUnanswered && <Unanswered carried={carried} onTryAgain={() => setAsking(true)} />}
          <Details rows={headerRows} />
          {payment.IsPromoCode !== false && !isUnanswered && !billToSave && (
            <PromoCode
              applied={promoCode}
              typed={typedCode}
              onType={setTypedCode}
              description={quote.promoText}
              isUnpriced={!!rules.isCodeUnpriced?.(payment)}
              isBusy={phase === 'pricing'}
              onApply={applyCode}
            />
          )}
          <Totals
            {...footer}
            amountLine={rules.isFeeOnly ? null : canEdit ? amountLine : undefined}
            feesMark={rules.notice && ' *'}
            totalTitle={rules.isReturn ? t('PaymentFlow.ReturnAmount') : undefined}
          />
          {rules.notice && (
            <AppText bold size="note" color={AppColors.errorRed}>
              * {rules.notice()}
            </AppText>
          )}
          {!isUnanswered && !billToSave && (
            <>
              {rules.mayStayDue && <PaidNotice carried={carried} />}
              <UnsavedNotice />
              {canSaveFavourite && (
                <FavouriteOffer carried={carried} isNameMissing={isNameMissing} />
              )}
              <UnansweredPayments isShown={carried.matches} />
            </>
          )}
        </View>
      </FormScreen>
      <AuthPopup
        headerTitle={t('PaymentFlow.Pay')}
        subject={totalLine(payment, rules, summary)}
        description={t('TransferMoney.Using')}
        visible={isAsking}
        onClose={() => setAsking(false)}
        onHolder={payNow}
      />
    </>
  )
}

/** The holder's name for a bill, or its biller's name. */
function nameOf({ dataToProcess: payment, BillingName }: PaymentScreenParams) {
  if (payment.paymentType === 'BillersPostPaid')
    return BillingName || payment.BillerPostPaid.billerName
  return (
    BillingName ||
    (payment.paymentType === 'BillersPrePaid' ? payment.BillerPrePaid.billerName : '')
  )
}

/** Shows the loading overlay over the whole app. `leave` makes it cancellable. */
function useOverlay(isShown: boolean, leave?: () => void) {
  const { startWaiting } = useContext(LoadingContext)
  // Not `useEffect`: screen readers say nothing of an outcome that appears while the overlay still covers the page.
  useLayoutEffect(() => (isShown ? startWaiting(leave) : undefined), [isShown, leave, startWaiting])
}

const styles = StyleSheet.create({
  page: { gap: space.l },
})
