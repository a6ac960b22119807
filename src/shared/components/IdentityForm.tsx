/*
 * Collects an identity number and a birth date and hands them to the owner once both are filled
 * in. The number is typed and cleaned at every change, while the date comes from a pop-up that the
 * second field opens. Values, messages and the pop-up's visibility are local state; the request
 * that follows belongs to the owner, who reports it back through `isBusy`.
 */
import Calendar from 'lucide/dist/esm/icons/calendar.mjs'
import { useState } from 'react'
import { t } from '../../i18n'
import { arabicToEnglishNumbers, specialCharsReplaceRegEx } from '../../utils/inputRules'
import { AppColors } from '../colors'
import { DatePickerPopUp } from './DatePickerPopUp'
import { FormScreen, type FormScreenProps } from './FormScreen'
import { Icon } from './Icon'
import { VQButton } from './VQButton'
import { VQTextField } from './VQTextField'

/** The birth date is "DD/MM/YYYY". */
export type Identity = { idNumber: string; dateOfBirth: string }

type Props = Pick<FormScreenProps, 'title' | 'heading' | 'text'> & {
  idPlaceholder: string
  /** The latest birth date that can be picked. */
  lastDate: string
  button: string
  onSubmit: (identity: Identity) => void
  isBusy?: boolean
}

/** The page on which a holder proves the identity with a document's number and the birth date. */
export function IdentityForm({
  idPlaceholder,
  lastDate,
  button,
  onSubmit,
  isBusy,
  ...page
}: Props) {
  const [identity, setIdentity] = useState<Identity>({ idNumber: '', dateOfBirth: '' })
  // Has the shape of the values, so that a message is found under its field's name; '' means that
  // there is none.
  const [errors, setErrors] = useState<Identity>({ idNumber: '', dateOfBirth: '' })
  const [isPicking, setPicking] = useState(false)
  const { idNumber, dateOfBirth } = identity

  const type = (_: string, text: string) => {
    // The digits are converted before the filter runs, and the result is what the field shows, so
    // it may differ from what was typed.
    const kept = specialCharsReplaceRegEx(arabicToEnglishNumbers(text))
    setIdentity({ ...identity, idNumber: kept })
    // Judged by the cleaned text: input of which nothing is left brings the message up at once.
    setErrors({ ...errors, idNumber: kept ? '' : t('Login.PleasEnterNationalID') })
  }
  const pick = (date: string) => {
    setIdentity({ ...identity, dateOfBirth: date })
    setErrors({ ...errors, dateOfBirth: '' })
    setPicking(false)
  }
  const submit = () => {
    // A number of blanks alone counts as missing, since it is trimmed before the check.
    const found = {
      idNumber: idNumber.trim() ? '' : t('Login.PleasEnterNationalID'),
      dateOfBirth: dateOfBirth ? '' : t('Login.PleaseEnterDOB'),
    }
    // Set even when nothing is wrong, which clears older messages.
    setErrors(found)
    // Decides by `found`, because `errors` still holds the values of this render. The owner
    // receives the number without blanks at its ends.
    if (!found.idNumber && !found.dateOfBirth) onSubmit({ idNumber: idNumber.trim(), dateOfBirth })
  }

  return (
    <FormScreen
      {...page}
      footer={<VQButton type="solid" title={button} loading={isBusy} onPress={submit} />}
    >
      <VQTextField
        type="input"
        title={t('Login.NationalID')}
        placeholder={idPlaceholder}
        value={idNumber}
        onChange={type}
        error={errors.idNumber}
        description={errors.idNumber}
        maxLength={100}
        // The browser must not offer the ID to the next user of this phone.
        autoComplete="off"
        autoCorrect={false}
        autoFocus
        returnKeyType="done"
      />
      <VQTextField
        title={t('Login.DateOfBirth')}
        placeholder={t('Login.DateOfBirthPlaceHolder')}
        value={dateOfBirth}
        isFocus
        onPress={() => setPicking(true)}
        error={errors.dateOfBirth}
        description={errors.dateOfBirth}
        rightIcon={<Icon of={Calendar} size={20} color={AppColors.outlineBlue} />}
      />
      <DatePickerPopUp
        isModalVisible={isPicking}
        toggleModal={() => setPicking(false)}
        maximumDate={lastDate}
        selected={dateOfBirth || lastDate}
        hasButton
        buttonTitle={t('General.done')}
        onButtonPress={pick}
      />
    </FormScreen>
  )
}
