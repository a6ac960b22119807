/*
 * Manages one card's place among the phone's tap to pay cards: adding it, removing it and making
 * it the default. The phone's answer for the card number sets both switches, and they change
 * nothing locally. Every change goes through one helper that makes the call, shows the outcome and
 * leaves the screen when the message is confirmed. Enabling is confirmed first, while disabling
 * starts at once.
 */
import { useContext, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { CardsInfo } from '../../services/cards'
import type { Answer } from '../../services/core/answer'
import {
  addPhoneCard,
  getPhoneCard,
  removePhoneCard,
  setDefaultPhoneCard,
} from '../../services/tapToPay'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { VQSwitch } from '../../shared/components/choices/VQSwitch'
import { AppText } from '../../shared/components/content/AppText'
import { Panel } from '../../shared/components/content/Panel'
import { ListItem } from '../../shared/components/lists/ListItem'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { MessageContext, type PopupMessage } from '../../shared/components/popups/MessageProvider'
import { TermsAndConditionsSheet } from '../../shared/components/popups/TermsAndConditionsSheet'
import { ink, layers, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useStep } from '../../shared/useStep'
import { useCard } from '../../store/cardId'
import { CardFace } from '../CardsFlow/CardFace'

/** Switches tap to pay on or off for a card, and makes the card the default one for it. */
export default function AddCardTapToPay({ navigation, route }: ScreenProps<'AddCardTapToPay'>) {
  const card = useCard(route.params)
  // Empty when no card is found, so that the hooks below can still run in the same order.
  const number = card?.CardNumber ?? ''
  const { say, confirm } = useContext(MessageContext)
  const { run } = useStep()
  const arts = useAnswer(CardsInfo).data
  const phone = useAnswer(getPhoneCard, number)
  // All three are undefined until the phone has answered. Both switches then show off and are
  // disabled.
  const { isReady, isDefault, count } = phone.data ?? {}
  const [isReading, setReading] = useState(false)
  // A function, because the link appears twice: in normal size in the question and as a note at
  // the foot of the page.
  const termsLink = (size?: 'note') => (
    <TextLink size={size} onPress={() => setReading(true)}>
      {t('TapToPay.TermsandConditions')}
    </TextLink>
  )

  /** Changes the phone's cards, shows the outcome and leaves the screen. */
  const change = (call: () => Promise<Answer<boolean>>, yes: PopupMessage, no: PopupMessage) =>
    run(async ({ ask, tell }) => {
      // The call's answer is a boolean, and a false one leads to the message for failure.
      const message = (await ask(call())) ? yes : no
      tell({ ...message, onPress: () => navigation.goBack() })
    })
  // Shown both after enabling the card and after making it the default. It names the card by its
  // last four digits: a number ending in 567890 appears as 7890.
  const activated: PopupMessage = {
    icon: 'success',
    title: t('TapToPay.EnableSuccessfully'),
    text: `${t('TapToPay.Yourdebitcardendingon****')}${number.slice(-4)} ${t('TapToPay.hasbeensuccessfullysetforTaptoPay')}`,
  }
  const failed: PopupMessage = {
    icon: 'error',
    title: t('TapToPay.Error'),
    text: t('TapToPay.ErrorDef'),
  }

  // The card is surely there, since the switch that leads here is drawn only after the check for a
  // missing card.
  const enable = () =>
    change(() => addPhoneCard(card!), activated, {
      icon: 'error',
      title: t('TapToPay.OperationFaild'),
      text: t('TapToPay.Somethingwentwrong,Pleasetryagainlater'),
    })
  const disable = () => {
    // True only for the default card while the count isn't 1. With isDefault and a count of 3 the
    // success message gets an extra text; with a count of 1, or for a card that isn't the default,
    // it has none.
    const hasOthers = isDefault && count !== 1
    const removed: PopupMessage = {
      icon: 'success',
      title: t('TapToPay.DeleteSuccessfully'),
      text: hasOthers ? t('TapToPay.ChangeDefaultandremove') : undefined,
    }
    return change(() => removePhoneCard(number), removed, failed)
  }

  // The switch shows isReady and not the press itself, so dismissing the question leaves it as it
  // was. The terms can be opened from within the question.
  const switchReady = () =>
    isReady
      ? void disable()
      : confirm({
          icon: 'Nfc',
          title: t('TapToPay.EnableTaptopay'),
          text: (
            <>
              {t('TapToPay.EnableTaptopaytostartusingyourphonetocompletepaymentsinstedofyourcard')}
              {`\n\n${t('TapToPay.ByClickingontheEnablebuttonyouacceptour')} `}
              {termsLink()}
            </>
          ),
          button: t('TapToPay.Enable'),
          onPress: () => void enable(),
          hasCross: true,
        })
  // The default can't simply be switched off. With a count of 1, doing so removes the card from
  // tap to pay altogether. With a count of 2, a message asks the holder to choose another card as
  // the default instead, and nothing is changed.
  const switchDefault = (isWanted: boolean) => {
    if (isWanted) return void change(() => setDefaultPhoneCard(number), activated, failed)
    if (count === 1) return void disable()
    say({
      icon: 'error',
      title: t('TapToPay.Error'),
      text: t('TapToPay.PleaseSelectothercardtobedefault'),
    })
  }

  // Must stay below the hooks, which React needs to run in the same order on every render. From
  // here on the card is known to exist.
  if (!card) return <BaseScreen>{null}</BaseScreen>
  return (
    <BaseScreen>
      <TobNavBar title={t('TapToPay.ManageTaptopay')} />
      <ScrollView contentContainerStyle={styles.page}>
        <CardFace card={card} art={arts?.find(({ programId }) => programId === card.Program)} />
        <Panel style={styles.panel}>
          <ListItem
            title={t('TapToPay.ActivateTaptoPay')}
            right={
              <VQSwitch
                label={t('TapToPay.ActivateTaptoPay')}
                value={!!isReady}
                disableSwitch={!phone.data}
                onChange={switchReady}
              />
            }
          />
          <View style={styles.line} />
          <ListItem
            title={t('TapToPay.Setasdefault')}
            right={
              <VQSwitch
                label={t('TapToPay.Setasdefault')}
                value={!!isDefault}
                disableSwitch={!isReady}
                onChange={switchDefault}
              />
            }
          />
        </Panel>
        <AppText size="note" color={ink.soft}>
          {t('TapToPay.DisclamerNote')}
        </AppText>
        <AppText size="note" style={styles.terms}>
          {(t('NewRegistration.agree') + t('TapToPay.with')).trim()} {termsLink('note')}
        </AppText>
      </ScrollView>
      <TermsAndConditionsSheet
        screenName="TapToPayTermsAndConditions"
        screenType="1=>TermsAndConditions"
        visible={isReading}
        onClose={() => setReading(false)}
        // Above the question to enable tap to pay, which links to the terms too.
        layer={layers.message + 1}
      />
    </BaseScreen>
  )
}

/**
 * The panel takes the full width although the page centres its children, and the terms line up
 * with the start edge.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: space.l, padding: space.xl },
  panel: { width: '100%', paddingVertical: space.xs },
  terms: { alignSelf: 'flex-start' },
  line: { height: 1, backgroundColor: ink.hairline },
})
