import { useEffect, useEffectEvent } from 'react'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { app } from '../../platform/app'
import { ChangeCardPIN, keyOf } from '../../services/cards'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { PasswordField } from '../../shared/components/fields/PasswordField'
import { useForm } from '../../shared/useForm'
import { useStep } from '../../shared/useStep'
import { useCard, type CardParams } from '../../store/cardId'
import { isValid } from '../../utils/forms'
import { numberReplaceRegEx } from '../../utils/inputRules'
import { matches, type Rule } from '../../utils/rules'
import type { CardStackRoutes } from './routes'

type Props = {
  CVV2: string
  card: CardParams
  onBack: () => void
  navigation: Navigation<CardStackRoutes>
}

const LENGTH = 4

/** Form for a card's new PIN and its confirmation. */
export function ChangeCardPin({ CVV2, card: params, onBack, navigation }: Props) {
  const card = useCard(params)
  const { run } = useStep()

  // The phone's back button returns to the CVV too, which shares the screen.
  const back = useEffectEvent(onBack)
  useEffect(
    () =>
      app.onBack(() => {
        back()
        return true
      }),
    [],
  )

  const typing = { filter: numberReplaceRegEx, maxLength: LENGTH }
  const whole: Rule<string> = (pin) => pin.length < LENGTH && t('cards.EnterYourNewPIN')
  const safe = matches((pin) => isValid([...pin]), t('cards.sequential'))
  const differs = (confirmed: string, PIN: string) =>
    !!confirmed && confirmed !== PIN && t('profile.SamePin')
  const { field, submit } = useForm({
    initial: { PIN: '', confirmPIN: '' },
    fields: {
      PIN: {
        ...typing,
        check: [whole, safe],
        rules: [(PIN, { confirmPIN }) => differs(confirmPIN, PIN), whole, safe],
      },
      confirmPIN: { ...typing, rules: [(pin, { PIN }) => differs(pin, PIN), whole, safe] },
    },
    onSubmit: ({ PIN }) =>
      run(async ({ ask, tell }) => {
        if (!card) return
        const FlagActivation = card.Status === 'Active' ? 'Y' : 'N'
        const change = ChangeCardPIN[params.kind]
        await ask(change({ ...keyOf(card), CVV2, FlagActivation, PinBlock: PIN }), {
          title: t('cards.Failed'),
          advice: t('profile.ChangeUnknown'),
        })
        tell({
          icon: 'success',
          title: t('cards.Success'),
          text: t('CreditCards.PINChangedSuccessfully'),
          onPress: () => navigation.goBack(),
        })
      }),
  })

  // Keeps password managers from saving the PIN as the account's password.
  const secret = { keyboardType: 'number-pad', autoComplete: 'one-time-code' } as const
  return (
    <FormScreen
      title={t('CreditCards.ChangePin')}
      onBack={onBack}
      heading={t('CreditCards.ChangeYourPIN')}
      footer={<VQButton type="solid" title={t('CreditCards.Confirm')} onPress={submit} />}
    >
      <PasswordField
        {...secret}
        title={t('CreditCards.CreateNewPIN')}
        placeholder={t('CreditCards.EnterYourNewPIN')}
        {...field('PIN')}
      />
      <PasswordField
        {...secret}
        title={t('CreditCards.ConfirmNewPIN')}
        placeholder={t('CreditCards.ConfirmYourNewPIN')}
        {...field('confirmPIN')}
      />
    </FormScreen>
  )
}
