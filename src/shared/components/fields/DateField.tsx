import Calendar from 'lucide/dist/esm/icons/calendar.mjs'
import { useState } from 'react'
import { t } from '../../../i18n'
import { DatePicker } from '../popups/DatePicker'
import { AppColors } from '../../colors'
import { DatePickerPopUp } from '../popups/DatePickerPopUp'
import { useLook } from '../../look'
import { Icon } from '../content/Icon'
import { VQTextField, type VQTextFieldProps } from './VQTextField'

type Props = Omit<VQTextFieldProps, 'onPress' | 'rightIcon'> & {
  /** Dates in any of the server's formats. */
  minimum?: string
  maximum?: string
  /** The day that the picker opens on while the field is empty; today by default. */
  first?: string
  /** The title of the confirm button. */
  buttonTitle?: string
}

/**
 * A date field with a calendar, or with the phone's own picker where the look is "filled". Its value is
 * "DD/MM/YYYY".
 */
export function DateField({
  minimum,
  maximum,
  first,
  buttonTitle = t('General.done'),
  placeholder = t('Login.DateOfBirthPlaceHolder'),
  onChange,
  ...field
}: Props) {
  const [isPicking, setPicking] = useState(false)
  const isFilled = useLook() === 'filled'
  const close = () => setPicking(false)
  const take = (date: string) => {
    onChange?.(date)
    close()
  }
  return (
    <>
      <VQTextField
        placeholder={placeholder}
        {...field}
        onPress={() => setPicking(true)}
        rightIcon={
          field.editable !== false && <Icon of={Calendar} size={20} color={AppColors.outlineBlue} />
        }
      />
      {isFilled ? (
        isPicking && (
          <DatePicker
            label={field.title}
            value={field.value || first || minimum || ''}
            minimum={minimum}
            maximum={maximum}
            onPick={take}
            onCancel={close}
          />
        )
      ) : (
        <DatePickerPopUp
          visible={isPicking}
          label={field.title}
          onClose={close}
          minimumDate={minimum}
          maximumDate={maximum}
          selected={field.value || first}
          buttonTitle={buttonTitle}
          onButtonPress={take}
        />
      )}
    </>
  )
}
