import { useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { addToAppleWallet, isAppleWalletOffered } from '../../services/appleWallet'
import { ConfirmCardAssociation } from '../../services/cards'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import type { PopupMessage } from '../../shared/components/popups/MessageProvider'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { beginDraft, useDraft } from '../../shared/useDraft'
import { useForm } from '../../shared/useForm'
import { useStep } from '../../shared/useStep'
import { fillCardLink } from '../../store/flowForms'
import { keepLetters, numberReplaceRegEx } from '../../utils/inputRules'
import { inLatin, matches, required } from '../../utils/rules'
import { ApplePayCardPopUpSmall } from './ApplePayCardPopUpSmall'
import { isWrongExpiry, typeExpiry } from './expiry'
import type { CardStackRoutes } from './routes'

/** Links a card to the wallet, by the details printed on the card and its envelope. */
export default function LinkCard({ navigation }: ScreenProps<'LinkCard', CardStackRoutes>) {
  const { run } = useStep()
  /** The linked card, while the holder is asked whether to add it to Apple Wallet. */
  const [offered, setOffered] = useState<{ ExpDate: string; Las4Digit: string }>()
  // Kept until the card is linked: after a lost response the list of cards opens.
  const draft = useDraft(fillCardLink)

  const form = useForm({
    draft,
    fields: {
      cardHolderName: {
        filter: keepLetters,
        maxLength: 24,
        rules: [required(t('cards.EnterHolderName')), inLatin],
      },
      customerID: {
        filter: numberReplaceRegEx,
        maxLength: 15,
        rules: [required(t('cards.idError'))],
      },
      lastFourDigits: {
        filter: numberReplaceRegEx,
        maxLength: 4,
        rules: [
          required(t('cards.EnterLastFour')),
          matches((text) => text.length === 4, t('cards.EnterOtherNumber')),
        ],
      },
      expiryDate: {
        filter: typeExpiry,
        check: [
          matches((text) => text.length < 5 || !isWrongExpiry(text), t('cards.EnterCorrectNumber')),
        ],
        rules: [
          required(t('cards.EnterExpiryDate')),
          matches((text) => !isWrongExpiry(text), t('cards.EnterCorrectNumber')),
        ],
      },
    },
    onSubmit: ({ cardHolderName, customerID, lastFourDigits, expiryDate }) =>
      run(async ({ ask, wait, tell }) => {
        const ExpDate = expiryDate.replace('/', '')
        const link = ConfirmCardAssociation({
          CardNumber: lastFourDigits,
          ExpDate,
          NameonCard: cardHolderName.trim(),
          TempCustID: customerID,
        })
        await ask(link, { title: t('profile.PleaseTryAgain') })
        beginDraft(fillCardLink)
        const isOffered = await wait(isAppleWalletOffered())
        tell({
          icon: 'success',
          title: t('cards.Success'),
          text: t('cards.LinkSuccess'),
          onPress: () =>
            isOffered ? setOffered({ ExpDate, Las4Digit: lastFourDigits }) : navigation.goBack(),
        })
      }),
  })

  const addToWallet = () =>
    run(async ({ wait, tell }) => {
      setOffered(undefined)
      const result = await wait(addToAppleWallet(offered!, { isNew: true }))
      if (result === 'left') return
      const messages: Record<typeof result, PopupMessage> = {
        new: {
          icon: 'success',
          title: t('General.done'),
          text: t('AppleWallet.YourCardIsReady'),
        },
        old: {
          icon: 'success',
          title: t('General.done'),
          text: t('AppleWallet.CardAlreadyAdded'),
        },
        failed: {
          icon: 'error',
          title: t('cards.OperationError'),
          text: t('AppleWallet.Pleasetryagainlater'),
        },
      }
      tell(messages[result])
    })

  const number = { keyboardType: 'number-pad', placeholder: t('cards.addHere') } as const
  return (
    <>
      <FormScreen
        title={t('cards.linkCard')}
        heading={t('cards.linkTitle')}
        text={t('cards.linkCardDes')}
        footer={
          <VQButton
            type="solid"
            title={t('cards.linkCard')}
            disabled={!form.isComplete}
            onPress={form.submit}
          />
        }
      >
        <VQTextField
          title={t('cards.cardHolder')}
          placeholder={t('cards.cardHolder')}
          {...form.field('cardHolderName')}
        />
        <VQTextField {...number} title={t('cards.CustomerId')} {...form.field('customerID')} />
        <VQTextField {...number} title={t('cards.lastFour')} {...form.field('lastFourDigits')} />
        <VQTextField
          {...number}
          title={t('cards.cardExpiry')}
          placeholder={t('cards.expiryDateDes')}
          {...form.field('expiryDate')}
        />
      </FormScreen>
      <ApplePayCardPopUpSmall
        visible={!!offered}
        onClose={() => setOffered(undefined)}
        AddToAppleWallet={() => void addToWallet()}
      />
    </>
  )
}
