import { useIsFocused } from '@react-navigation/core'
import { useContext, useEffect, useId, useRef, type ComponentRef, type ReactNode } from 'react'
import { t } from '../../../i18n'
import { focus } from '../../../platform/focus'
import type { BaseInput } from './BaseInput'
import { FormScreen, type FormScreenProps } from '../pages/FormScreen'
import { MessageContext } from '../popups/MessageProvider'
import { ResendCode, type ResendCodeProps } from './ResendCode'
import { VQButton } from '../buttons/VQButton'
import { VQOTP } from './VQOTP'

export type CodeEntryProps = Omit<FormScreenProps, 'footer' | 'children'> & {
  length: number
  isSecure?: boolean
  /** The entered code, which the parent stores. An empty text clears the boxes. */
  code: string
  /** Called after every change. A parent can check a complete code here, without the button. */
  onChange: (code: string) => void
  /** Called by the button, which is only shown with this callback. */
  onVerify?: () => void
  /** "Verify" by default. */
  buttonTitle?: string
  isVerifyDisabled?: boolean
  isBusy?: boolean
  /** How a code that comes by SMS is sent. */
  resend?: ResendCodeProps
  /** Shown under the boxes. */
  children?: ReactNode
}

/** A page for entering a code. The boxes have the focus whenever the page waits for input. */
export function CodeEntry({
  length,
  isSecure,
  code,
  onChange,
  onVerify,
  buttonTitle = t('Login.Verify'),
  isVerifyDisabled,
  isBusy,
  resend,
  children,
  ...page
}: CodeEntryProps) {
  const textId = useId()
  const boxes = useRef<ComponentRef<typeof BaseInput>>(null)
  const isOnTop = useIsFocused()
  const { isOpen } = useContext(MessageContext)
  const isWaiting = isOnTop && !isOpen
  useEffect(() => {
    if (isWaiting && boxes.current) focus.give(boxes.current)
  }, [isWaiting])

  return (
    <FormScreen
      {...page}
      textId={textId}
      footer={
        onVerify && (
          <VQButton
            type="solid"
            title={buttonTitle}
            disabled={isVerifyDisabled}
            loading={isBusy}
            onPress={onVerify}
          />
        )
      }
    >
      <VQOTP
        ref={boxes}
        maxLength={length}
        isSecure={isSecure}
        clearInput={!code}
        onChange={onChange}
        description={page.text}
        descriptionId={textId}
      />
      {resend && (
        <ResendCode
          {...resend}
          onResend={() => {
            onChange('')
            boxes.current?.focus()
            resend.onResend?.()
          }}
        />
      )}
      {children}
    </FormScreen>
  )
}
