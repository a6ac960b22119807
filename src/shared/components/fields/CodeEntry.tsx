import { useIsFocused } from '@react-navigation/core'
import {
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  type ComponentRef,
  type ReactNode,
} from 'react'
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
  /** The owner keeps the entry; an empty one empties the boxes. */
  code: string
  /** The owner decides which complete entries it checks by itself. */
  onChange: (code: string) => void
  /** Without it there is no button. */
  onVerify?: () => void
  /** "Verify" when left out. */
  buttonTitle?: string
  isVerifyDisabled?: boolean
  isBusy?: boolean
  /** How a code that comes by SMS is sent. */
  resend?: ResendCodeProps
  /** Stand under the boxes. */
  children?: ReactNode
}

/** A page that takes a code. Whenever it waits for one, the holder can type at once. */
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
  const boxes = useRef<ComponentRef<typeof BaseInput>>(null)
  // The focus would empty a code that stands.
  const begin = useEffectEvent(() => {
    if (!code && boxes.current) focus.give(boxes.current)
  })
  const isOnTop = useIsFocused()
  const { isOpen } = useContext(MessageContext)
  const isWaiting = isOnTop && !isOpen
  useEffect(() => {
    if (isWaiting) begin()
  }, [isWaiting])

  return (
    <FormScreen
      {...page}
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
      />
      {resend && (
        <ResendCode
          {...resend}
          onResend={() => {
            boxes.current?.focus()
            resend.onResend?.()
          }}
        />
      )}
      {children}
    </FormScreen>
  )
}
