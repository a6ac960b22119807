import Eye from 'lucide/dist/esm/icons/eye.mjs'
import EyeOff from 'lucide/dist/esm/icons/eye-off.mjs'
import { NavigationContext } from '@react-navigation/core'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { t } from '../../../i18n'
import { longAbsences } from '../../returns'
import { ink } from '../../theme'
import { IconButton } from '../buttons/IconButton'
import { VQTextField, type VQTextFieldProps } from './VQTextField'

type Props = Omit<
  VQTextFieldProps,
  'secureTextEntry' | 'rightIcon' | 'description' | 'onChange'
> & {
  /** For choosing a new password: password managers then suggest one. */
  isNew?: boolean
  onChange?: (text: string, isTyped?: boolean) => void
}

/** A password field with a button to show its characters. `error` is shown under it. */
export function PasswordField({ isNew, error, autoComplete, ...field }: Props) {
  const [isShown, setShown] = useState(false)
  const screen = useContext(NavigationContext)
  const empty = useEffectEvent(() => {
    field.onChange?.('', false)
    setShown(false)
  })
  // Cleared when the screen or the client is left, so that nobody can use or reveal the password later.
  useEffect(() => screen?.addListener('blur', () => empty()), [screen])
  useEffect(() => longAbsences.add(() => empty()), [])
  return (
    <VQTextField
      title={t('Login.Password')}
      isFocus={false}
      placeholder={t('Login.PasswordPlaceholder')}
      {...field}
      error={error}
      description={error}
      secureTextEntry={!isShown}
      // Some browsers send the text of visible fields to a spell checker on the internet.
      spellCheck={false}
      autoComplete={autoComplete ?? (isNew ? 'new-password' : 'current-password')}
      rightIcon={
        <IconButton
          of={isShown ? EyeOff : Eye}
          size={20}
          color={ink.soft}
          label={t(isShown ? 'Login.HideCharacters' : 'Login.ShowCharacters')}
          onPress={() => setShown(!isShown)}
        />
      }
    />
  )
}
