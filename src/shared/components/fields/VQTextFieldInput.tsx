import { VQTextField, type VQTextFieldProps } from './VQTextField'

type Props = Omit<VQTextFieldProps, 'type' | 'onPress' | 'height' | 'multiline' | 'fontManagement'>

/** A field of one line that only takes typing. */
export const VQTextFieldInput = (props: Props) => <VQTextField {...props} type="input" />
