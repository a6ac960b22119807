import Calendar from 'lucide/dist/esm/icons/calendar.mjs'
import { useState } from 'react'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { DatePickerPopUp } from '../popups/DatePickerPopUp'
import { Icon } from '../content/Icon'
import { VQTextField, type VQTextFieldProps } from './VQTextField'

type Props = Omit<VQTextFieldProps, 'type' | 'onPress' | 'rightIcon'> & {
  /** Dates in any of the forms that the server writes. */
  minimum?: string
  maximum?: string
  /** The day that is marked while none is chosen; today when left out. */
  first?: string
  /** Of the button that takes the day. */
  buttonTitle?: string
}

/** A day, picked from a calendar. Its value is "DD/MM/YYYY". */
export function DateField({
  minimum,
  maximum,
  first,
  buttonTitle = t('General.done'),
  onChange,
  ...field
}: Props) {
  const [isPicking, setPicking] = useState(false)
  const close = () => setPicking(false)
  return (
    <>
      <VQTextField
        placeholder="DD/MM/YYYY"
        isFocus
        {...field}
        onPress={() => setPicking(true)}
        rightIcon={<Icon of={Calendar} size={20} color={AppColors.outlineBlue} />}
      />
      <DatePickerPopUp
        isModalVisible={isPicking}
        toggleModal={close}
        minimumDate={minimum}
        maximumDate={maximum}
        selected={field.value || first}
        hasButton
        buttonTitle={buttonTitle}
        onButtonPress={(date) => {
          onChange?.(field.name ?? '', date)
          close()
        }}
      />
    </>
  )
}
