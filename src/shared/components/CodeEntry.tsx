import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useRef, type ComponentRef } from 'react'
import { t } from '../../i18n'
import type { BaseInput } from './BaseInput'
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
export function CodeEntry({
  length,
  isSecure,
  code,
  onChange,
  onVerify,
  isVerifyDisabled,
  isBusy,
  children,
  ...page
}: CodeEntryProps) {
  const boxes = useRef<ComponentRef<typeof BaseInput>>(null)
  // Also for whoever comes back to type another code; the focus would empty one that stands.
  const begin = useEffectEvent(() => {
    if (!code) boxes.current?.focus()
  })
  const isOnTop = useIsFocused()
  useEffect(() => {
    if (isOnTop) begin()
  }, [isOnTop])

  return (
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
        ref={boxes}
        maxLength={length}
        isSecure={isSecure}
        clearInput={!code}
        onChange={onChange}
      />
      {children}
    </FormScreen>
  )
}
