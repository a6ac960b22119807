import type { ComponentProps } from 'react'
import { MobileNumberInput } from './MobileNumberInput'
import type { VQTextFieldProps } from './VQTextField'

type Props = Omit<ComponentProps<typeof MobileNumberInput>, 'phoneNumber' | 'setPhoneNumber'> &
  Pick<VQTextFieldProps, 'description'> & {
    value: string
    onChange: (text: string) => void
  }

/** A recipient in a form: `<MobileNumberField navigation={navigation} {...field('phoneNumber')} />` */
export const MobileNumberField = ({ description, value, onChange, ...input }: Props) => (
  <MobileNumberInput phoneNumber={value} setPhoneNumber={onChange} {...input} />
)
