import { t } from '../../i18n'
import { FormScreen, type FormScreenProps } from './FormScreen'
import { VQButton } from './VQButton'
import { VQOTP } from './VQOTP'

export type CodeEntryProps = Omit<FormScreenProps, 'footer'> & {
  length: number
  isSecure?: boolean
  /** The owner keeps the entry; an empty one empties the boxes. */
  code: string
  /** The owner decides which complete entries it checks by itself. */
  onChange: (code: string) => void
  /** Without it there is no button. */
  onVerify?: () => void
  isVerifyDisabled?: boolean
  isBusy?: boolean
}

/** A page that takes a code; `children` stand under its boxes. */
export const CodeEntry = ({
  length,
  isSecure,
  code,
  onChange,
  onVerify,
  isVerifyDisabled,
  isBusy,
  children,
  ...page
}: CodeEntryProps) => (
  <FormScreen
    {...page}
    footer={
      onVerify && (
        <VQButton
          type="solid"
          title={t('Login.Verify')}
          disabled={isVerifyDisabled}
          loading={isBusy}
          onPress={onVerify}
        />
      )
    }
  >
    <VQOTP
      maxLength={length}
      isSecure={isSecure}
      clearInput={!code}
      onChange={onChange}
      autoFocus
    />
    {children}
  </FormScreen>
)
