import type { ReactNode } from 'react'
import { t } from '../../../i18n'
import { VQButton } from '../../../shared/components/buttons/VQButton'
import { FormScreen } from '../../../shared/components/pages/FormScreen'
import { ProgressBar } from './ProgressBar'

type Props = {
  /** Shown by the progress bar. */
  step: number
  heading?: string
  /** Called by the "Next" button, which is hidden without it. */
  onNext?: () => void
  isComplete?: boolean
  /** Replaces the button. */
  footer?: ReactNode
  children: ReactNode
}

/** Layout of the application's pages. */
export const StepScreen = ({
  step,
  heading,
  onNext,
  isComplete = true,
  footer,
  children,
}: Props) => (
  <FormScreen
    bar={<ProgressBar step={step} />}
    heading={heading}
    footer={
      footer ??
      (onNext && (
        <VQButton
          type="solid"
          title={t('CreditCardRequest.Next')}
          disabled={!isComplete}
          onPress={onNext}
        />
      ))
    }
  >
    {children}
  </FormScreen>
)
