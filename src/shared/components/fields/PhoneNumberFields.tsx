import { NavigationContext } from '@react-navigation/core'
import { useContext, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { holderNow } from '../../../store/store'
import { getMobileNumber } from '../../../utils/mobileNumbers'
import { ink, space } from '../../theme'
import { AppText } from '../content/AppText'
import { ContactFavoriteList } from '../people/ContactFavoriteList'
import { MobileNumberInput } from './MobileNumberInput'
import { Touchable } from '../buttons/Touchable'
import { VQSwitch } from '../choices/VQSwitch'

/** The state of a mobile number that is typed, picked from contacts or favourites, or the holder's own. */
export function usePhoneNumber() {
  const [number, setNumber] = useState('')
  const [isOwn, setOwn] = useState(false)
  const [isWrong, setWrong] = useState(false)
  return {
    number,
    isOwn,
    /** The number is missing or wrong. For a typed number the field shows its own error. */
    isWrong,
    setWrong,
    type(text: string) {
      setNumber(text)
      if (!text) setWrong(false)
    },
    choose(phone: string) {
      const chosen = getMobileNumber(phone)
      setOwn(false)
      // A favourite may be an alias, which is no number.
      setWrong(!!phone && !chosen)
      setNumber(chosen)
    },
    /** Fills in the holder's own number, or clears it. */
    switchOwn(isOn: boolean) {
      setOwn(isOn)
      setWrong(false)
      setNumber(isOn ? getMobileNumber(holderNow().walletId) : '')
    },
    release: () => setOwn(false),
  }
}
type PhoneNumber = ReturnType<typeof usePhoneNumber>

type Props = {
  phone: PhoneNumber
  /** The label of the switch for the holder's own number. Without it there is no switch. */
  ownNumber?: string
  /** Shown while the number itself is valid. */
  error?: string
  /** Further fields above the number. */
  children?: ReactNode
}

/** A field for a mobile number, with the holder's favourites above it. */
export function PhoneNumberFields({ phone, ownNumber, error, children }: Props) {
  const navigation = useContext(NavigationContext)
  const { number, isOwn, isWrong } = phone
  return (
    <>
      <View style={styles.strip}>
        <ContactFavoriteList
          enteredPhone={number}
          selectedContact={(tile) => phone.choose(tile.phone)}
        />
      </View>
      {!!children && <View style={styles.before}>{children}</View>}
      {!!ownNumber && (
        <View style={styles.own}>
          {/* Enlarges the touch target of the switch, which is the accessible control. */}
          <Touchable
            aria-hidden
            tabIndex={-1}
            onPress={() => phone.switchOwn(!isOwn)}
            style={styles.words}
          >
            <AppText size="label" color={ink.strong}>
              {ownNumber}
            </AppText>
          </Touchable>
          <VQSwitch label={ownNumber} value={isOwn} onChange={phone.switchOwn} />
        </View>
      )}
      <MobileNumberInput
        value={number}
        onChange={phone.type}
        setIsErrored={phone.setWrong}
        navigation={navigation as never}
        isNumber
        editable={!isOwn}
        textTitle={t('RechargeFlow.MobileNumber')}
        placeholder="07XXXXXXXX"
        // A wrong number has an error of its own, which goes with its last digit.
        error={error || (isWrong && !number ? t('General.Errors.PleaseEnterMobileNumber') : '')}
      />
    </>
  )
}

const styles = StyleSheet.create({
  // The tiles scroll up to the edges of the page.
  strip: { marginHorizontal: -space.xl, marginBottom: space.xl },
  words: { flex: 1, minHeight: 48, justifyContent: 'center' },
  own: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginBottom: space.m,
  },
  before: { marginBottom: space.l },
})
