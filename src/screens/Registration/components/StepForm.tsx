import { VQButton } from '../../../shared/components/buttons/VQButton'
import { FormScreen, type FormScreenProps } from '../../../shared/components/pages/FormScreen'

type Props = Pick<FormScreenProps, 'heading' | 'text' | 'children'> & {
  /** The title of the button that submits the step. */
  button: string
  onPress: () => void
  isDisabled?: boolean
}

/** A step's scrolling page, with its button always visible below it. */
export const StepForm = ({ button, onPress, isDisabled, ...page }: Props) => (
  <FormScreen
    {...page}
    isPart
    isFooterPinned
    footer={<VQButton type="solid" title={button} disabled={isDisabled} onPress={onPress} />}
  />
)
