import { t } from '../../i18n'
import type { FormScreenProps } from '../../shared/components/pages/FormScreen'
import { PayingFormScreen } from '../../shared/components/pages/PayingFormScreen'
import { VQButton } from '../../shared/components/buttons/VQButton'

type Props = Omit<FormScreenProps, 'footer'> & {
  onInquire: () => void
  isDisabled?: boolean
  /** The button's title. Default: "Inquiry". */
  action?: string
  /** Shows the balance also to a holder who hides it elsewhere. */
  hasOpenBalance?: boolean
}

/** A bill's form, with the balance above it and the inquiry button below. */
export const InquiryScreen = ({
  onInquire,
  isDisabled,
  action = t('Bills.Inquiry'),
  ...page
}: Props) => (
  <PayingFormScreen
    {...page}
    footer={<VQButton type="solid" title={action} disabled={isDisabled} onPress={onInquire} />}
  />
)
