import ContactRound from 'lucide/dist/esm/icons/contact-round.mjs'
import X from 'lucide/dist/esm/icons/x.mjs'
import { useEffect, useEffectEvent, useState } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '../../../i18n'
import type { Navigation } from '../../../navigation/routes'
import type { PhoneContact } from '../../../store/flowForms'
import { useAppSelector } from '../../../store/store'
import { getMobileNumber, receiverOf } from '../../../utils/mobileNumbers'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { checkRecipient } from '../people/checkRecipient'
import { IconButton } from '../buttons/IconButton'
import { SelectedContactCard } from './SelectedContactCard'
import { VQTextField, type VQTextFieldProps } from './VQTextField'

type Props = Pick<VQTextFieldProps, 'ref' | 'onSubmitEditing' | 'blurOnSubmit'> & {
  phoneNumber: string
  setPhoneNumber: (text: string) => void
  /** Hears whether the number or alias is wrong; an empty field says nothing. */
  setIsErrored?: (isErrored: boolean) => void
  /** Opens the contacts. */
  navigation: Pick<Navigation, 'navigate'>
  /** Opens them in another way, such as over a sheet that would hide their page. */
  openContacts?: (take: (contact: PhoneContact) => void) => void
  /** Takes no aliases. */
  isNumber?: boolean
  /** Refuses the holder's own wallet. */
  sameNumber?: boolean
  editable?: boolean
  placeholder?: string
  textTitle?: string
  /** Shown while the field has no error of its own. */
  error?: string
  /** Whose number it is, as far as that is known. Shown while nothing is wrong. */
  owner?: string
  containerStyle?: StyleProp<ViewStyle>
}

/** A recipient: a mobile number or alias, typed or taken from the contacts. */
export function MobileNumberInput({
  phoneNumber,
  setPhoneNumber,
  setIsErrored,
  navigation,
  openContacts = (onAddContacts) => navigation.navigate('VQContactPickerSingle', { onAddContacts }),
  isNumber,
  sameNumber,
  editable = true,
  placeholder,
  textTitle = t('General.MobileNumber'),
  error,
  owner,
  containerStyle,
  ...input
}: Props) {
  const [contact, setContact] = useState<PhoneContact>()
  const walletId = useAppSelector((state) => state.userSettings.UserSettings.walletId)
  const rules = { isNumber, ownWallet: sameNumber ? walletId : undefined }
  const check = checkRecipient(phoneNumber, rules)
  const message = check.error || error || ''

  const report = useEffectEvent(() => {
    if (!phoneNumber) return
    if (check.value !== undefined && check.value !== phoneNumber) setPhoneNumber(check.value)
    setIsErrored?.(!!check.error)
  })
  useEffect(() => report(), [phoneNumber, check.error])

  const clear = () => {
    setContact(undefined)
    setPhoneNumber('')
  }
  const pick = () =>
    openContacts((picked) => {
      setContact(picked)
      // A number from abroad stays as it is, and the field tells what is wrong with it.
      setPhoneNumber(receiverOf(picked.number))
    })

  // The card must never name somebody else than the money goes to.
  const isPicked = contact && !!phoneNumber && getMobileNumber(contact.number) === phoneNumber
  return (
    <View style={containerStyle}>
      {isPicked ? (
        <SelectedContactCard
          contact={contact}
          onRemovePress={clear}
          error={editable ? message : ''}
        />
      ) : (
        <VQTextField
          type="input"
          title={textTitle}
          placeholder={placeholder}
          value={phoneNumber}
          onChange={(text) => {
            const { value, maxLength } = checkRecipient(text, rules)
            // A full field takes no further letter, but whatever is pasted is shown whole: cut short
            // it might be somebody else's.
            const isTyped = text.length === phoneNumber.length + 1
            if (value === undefined || (isTyped && value.length > maxLength)) return
            setPhoneNumber(value)
          }}
          keyboardType={isNumber ? 'number-pad' : 'default'}
          editable={editable}
          description={message || owner}
          error={editable ? message : ''}
          {...input}
          rightIcon={
            editable && (
              <IconButton
                of={phoneNumber ? X : ContactRound}
                size={phoneNumber ? 20 : 24}
                color={phoneNumber ? ink.soft : AppColors.outlineBlue}
                label={phoneNumber ? t('General.Clear') : t('General.SelectContact')}
                onPress={phoneNumber ? clear : pick}
              />
            )
          }
        />
      )}
    </View>
  )
}
