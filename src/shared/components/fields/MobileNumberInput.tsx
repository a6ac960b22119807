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
  /** Called with whether the number or alias is wrong; not called for an empty field. */
  setIsErrored?: (isErrored: boolean) => void
  /** Opens the contacts. */
  navigation: Pick<Navigation, 'navigate'>
  /** Replaces the page of contacts, such as for a field in a sheet, which would cover that page. */
  openContacts?: (take: (contact: PhoneContact) => void) => void
  /** Accepts numbers only, no aliases. */
  isNumber?: boolean
  /** Rejects the holder's own wallet. */
  sameNumber?: boolean
  editable?: boolean
  placeholder?: string
  textTitle?: string
  /** Shown while the field has no error of its own. */
  error?: string
  /** The name of the number's owner, if known. Shown while there is no error. */
  owner?: string
  containerStyle?: StyleProp<ViewStyle>
}

/** A field for a recipient: a mobile number or alias, typed or picked from the contacts. */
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
      // A foreign number is kept as it is, and the field shows its error.
      setPhoneNumber(receiverOf(picked.number))
    })

  // Show the contact only while the number is theirs: the name must match the recipient.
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
            // A full field ignores further typing. Pasted numbers are never cut: the shorter one could
            // belong to somebody else.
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
