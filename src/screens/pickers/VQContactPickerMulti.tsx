import { useContext, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { useSafeAreaInsets } from '../../platform/safeArea'
import { AppColors } from '../../shared/colors'
import { ink, space } from '../../shared/theme'
import { AboveKeyboard } from '../../shared/components/pages/AboveKeyboard'
import { AppText } from '../../shared/components/content/AppText'
import { ContactPicker } from '../../shared/components/people/ContactPicker'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { Strip } from '../../shared/components/content/Strip'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { UserCardHorizontal } from '../../shared/components/people/UserCardHorizontal'
import { VQButton } from '../../shared/components/buttons/VQButton'
import type { PhoneContact } from '../../store/flowForms'

export type ContactPickerParams = {
  /** The contacts that are selected at first. */
  contactList?: PhoneContact[]
  /** Receives the selected contacts at every press of "Next". */
  setContactList: (contacts: PhoneContact[]) => void
  /** Called after `setContactList` instead of going back. */
  onSave?: (contacts: PhoneContact[]) => void
  /** Requires at least two contacts. */
  morethanOne?: boolean
}

/** Picks several contacts for the calling screen. */
export default function VQContactPickerMulti({
  navigation,
  route,
}: ScreenProps<'VQContactPickerMulti'>) {
  const { contactList = [], setContactList, onSave, morethanOne } = route.params
  const [chosen, setChosen] = useState(contactList)
  const { say } = useContext(MessageContext)
  const { bottom } = useSafeAreaInsets()

  const toggle = (contact: PhoneContact) => {
    const others = chosen.filter(({ number }) => number !== contact.number)
    setChosen(others.length < chosen.length ? others : [...chosen, contact])
  }
  const next = () => {
    setContactList(chosen)
    if (morethanOne && chosen.length < 2)
      say({ icon: 'error', title: t('General.PleaseTryAgain'), text: t('RequestMoney.leastOne') })
    else if (onSave) onSave(chosen)
    else if (navigation.canGoBack()) navigation.goBack()
  }

  return (
    <AboveKeyboard style={[styles.page, { paddingBottom: Math.max(bottom - space.xs, 0) }]}>
      <TobNavBar title={t('General.SelectContact')} />
      {/* Keeps its height while nobody is chosen: the contacts below must not move under the finger. */}
      <View style={styles.strip}>
        {chosen.length ? (
          <Strip>
            {chosen.map((contact) => (
              <Touchable
                key={contact.number}
                label={`${t('General.Remove')} ${contact.name} ${contact.number}`}
                onPress={() => toggle(contact)}
              >
                <UserCardHorizontal
                  name={contact.name}
                  phoneNumber={contact.number}
                  imageUri={contact.image}
                />
              </Touchable>
            ))}
          </Strip>
        ) : (
          <AppText size="note" textAlign="center" color={ink.soft}>
            {t('General.ChosenAppearHere')}
          </AppText>
        )}
      </View>
      <ContactPicker
        navigation={navigation}
        isShowNavbar={false}
        selectedContacts={chosen}
        onSubmit={toggle}
      />
      <View style={styles.next}>
        <VQButton type="solid" title={t('General.Next')} onPress={next} />
      </View>
    </AboveKeyboard>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: AppColors.white },
  strip: { height: 100, justifyContent: 'center' },
  next: { paddingVertical: 10, borderTopWidth: 1, borderTopColor: ink.hairline },
})
