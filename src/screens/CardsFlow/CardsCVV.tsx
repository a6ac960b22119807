import { useContext, useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { CVV_LENGTH, keyOf, ViewCardPIN, WRONG_CVV } from '../../services/cards'
import { CodeEntry } from '../../shared/components/fields/CodeEntry'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { useStep } from '../../shared/useStep'
import { useCard } from '../../store/cardId'
import { CardCvvPopUp } from './CardCvvPopUp'
import type { CardStackRoutes } from './routes'

/** Shows a card's PIN after the holder has entered the CVV. */
export default function CardsCVV({
  navigation,
  route,
}: ScreenProps<'CardCvv' | 'CreditCardCvv', CardStackRoutes>) {
  const card = useCard(route.params)
  const { say } = useContext(MessageContext)
  const { run } = useStep()
  const [typed, setTyped] = useState('')
  const [PIN, setPIN] = useState('')

  const view = (CVV2: string) =>
    run(async ({ ask }) => {
      if (!card) return
      const found = await ask(ViewCardPIN[route.params.kind]({ ...keyOf(card), CVV2 }), {
        onRefused({ message }) {
          setTyped('')
          const isWrong = message === WRONG_CVV
          say({
            icon: 'error',
            title: t(isWrong ? 'cards.PleaseTryAgain' : 'General.PleaseTryAgain'),
            text: isWrong ? t('cards.ErrorInPinCode') : message,
          })
        },
      })
      return () => setPIN(found.PIN)
    })
  // For prepaid cards the last digit submits the code. Credit cards need the button.
  const isCredit = route.params.kind === 'CreditCard'
  const change = (cvv: string) => {
    setTyped(cvv)
    if (!isCredit && cvv.length === CVV_LENGTH) void view(cvv)
  }
  const close = () => {
    setPIN('')
    setTyped('')
  }

  return (
    <>
      <CodeEntry
        title={t('cards.CardCVV')}
        heading={t('cards.AddcardCVV')}
        text={t('cards.noAttached')}
        length={CVV_LENGTH}
        code={typed}
        onChange={change}
        buttonTitle={t('cards.View')}
        onVerify={() =>
          typed.length === CVV_LENGTH
            ? void view(typed)
            : say({ icon: 'error', title: t('General.PleaseTryAgain'), text: t('cards.EnterCVV') })
        }
      />
      <CardCvvPopUp
        visible={!!PIN}
        data={PIN}
        onClose={close}
        onButtonPress={() => navigation.goBack()}
      />
    </>
  )
}
