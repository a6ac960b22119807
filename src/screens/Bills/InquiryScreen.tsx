import { t } from '../../i18n'
import type { FormScreenProps } from '../../shared/components/pages/FormScreen'
import { PayingFormScreen } from '../../shared/components/pages/PayingFormScreen'
import { VQButton } from '../../shared/components/buttons/VQButton'

type Props = Omit<FormScreenProps, 'footer'> & {
  onInquire: () => void
  /** Something is still to be filled in. */
  isDisabled?: boolean
  /** What the button says in place of "Inquiry". */
  action?: string
  /** Shows the balance also to a holder who hides it elsewhere. */
  hasOpenBalance?: boolean
}

/** The page of every bill: the balance, what the bill is known by, and the question what is due. */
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
