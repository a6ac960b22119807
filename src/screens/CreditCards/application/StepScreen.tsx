import type { ReactNode } from 'react'
import { t } from '../../../i18n'
import { VQButton } from '../../../shared/components/buttons/VQButton'
import { FormScreen } from '../../../shared/components/pages/FormScreen'
import { ProgressBar } from './ProgressBar'

type Props = {
  /** Of the progress bar. */
  step: number
  heading?: string
  /** Leads on. Without it there is no button yet. */
  onNext?: () => void
  isComplete?: boolean
  /** In place of the button. */
  footer?: ReactNode
  children: ReactNode
}

/** A page of the application. */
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
