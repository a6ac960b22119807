import ContactRound from 'lucide/dist/esm/icons/contact-round.mjs'
import X from 'lucide/dist/esm/icons/x.mjs'
import { useEffect, useEffectEvent, useState } from 'react'
import { t } from '../../../i18n'
import type { Navigation } from '../../../navigation/routes'
import type { PhoneContact } from '../../../store/flowForms'
import { useAppSelector } from '../../../store/store'
import { isOneKeyMore } from '../../../utils/inputRules'
import { getMobileNumber, receiverOf } from '../../../utils/mobileNumbers'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { checkRecipient } from '../people/checkRecipient'
import { IconButton } from '../buttons/IconButton'
import { SelectedContactCard } from './SelectedContactCard'
import { VQTextField, type VQTextFieldProps } from './VQTextField'

type Props = Pick<VQTextFieldProps, 'ref' | 'onSubmitEditing' | 'blurOnSubmit'> & {
  value: string
  onChange: (value: string) => void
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
  /** Accepts every number of a subscription, not only mobile ones. */
  isSubscription?: boolean
  editable?: boolean
  placeholder?: string
  textTitle?: string
  /** Shown while the field has no error of its own. */
  error?: string
  /** The name of the number's owner, if known. Shown while there is no error. */
  owner?: string
}

/** A field for a recipient: a mobile number or alias, typed or picked from the contacts. */
export function MobileNumberInput({
  value,
  onChange,
  setIsErrored,
  navigation,
  openContacts = (onAddContacts) => navigation.navigate('VQContactPickerSingle', { onAddContacts }),
  isNumber,
  sameNumber,
  isSubscription,
  editable = true,
  placeholder,
  textTitle = t('General.MobileNumber'),
  error,
  owner,
  ...input
}: Props) {
  const [contact, setContact] = useState<PhoneContact>()
  const walletId = useAppSelector((state) => state.userSettings.UserSettings.walletId)
  const rules = { isNumber, ownWallet: sameNumber ? walletId : undefined, isSubscription }
  const check = checkRecipient(value, rules)
  const message = check.error || error || ''

  const report = useEffectEvent(() => {
    if (!value) return
    if (check.value !== undefined && check.value !== value) onChange(check.value)
    setIsErrored?.(!!check.error)
  })
  useEffect(() => report(), [value, check.error])

  const clear = () => {
    setContact(undefined)
    onChange('')
  }
  const pick = () =>
    openContacts((picked) => {
      setContact(picked)
      // A foreign number is kept as it is, and the field shows its error.
      onChange(receiverOf(picked.number))
    })

  // Show the contact only while the number is theirs: the name must match the recipient.
  const isPicked = contact && !!value && getMobileNumber(contact.number) === value
  if (isPicked)
    return (
      <SelectedContactCard
        contact={contact}
        onRemovePress={clear}
        error={editable ? message : ''}
      />
    )
  return (
    <VQTextField
      {...input}
      title={textTitle}
      placeholder={placeholder}
      value={value}
      onChange={(text) => {
        const { value: next, maxLength } = checkRecipient(text, rules)
        // A full field ignores further typing. Pasted numbers are never cut: the shorter one could
        // belong to somebody else.
        const isFull = next && next.length > maxLength && isOneKeyMore(next, value)
        if (next === undefined || isFull) return
        onChange(next)
      }}
      keyboardType={isNumber ? 'number-pad' : 'default'}
      editable={editable}
      description={message || owner}
      error={editable ? message : ''}
      rightIcon={
        editable && (
          <IconButton
            of={value ? X : ContactRound}
            size={value ? 20 : 24}
            color={value ? ink.soft : AppColors.outlineBlue}
            label={value ? t('General.Clear') : t('General.SelectContact')}
            onPress={value ? clear : pick}
          />
        )
      }
    />
  )
}
