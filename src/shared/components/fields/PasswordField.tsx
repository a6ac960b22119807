import Eye from 'lucide/dist/esm/icons/eye.mjs'
import EyeOff from 'lucide/dist/esm/icons/eye-off.mjs'
import { NavigationContext } from '@react-navigation/core'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { t } from '../../../i18n'
import { ink } from '../../theme'
import { IconButton } from '../buttons/IconButton'
import { VQTextField, type VQTextFieldProps } from './VQTextField'

type Props = Omit<VQTextFieldProps, 'type' | 'secureTextEntry' | 'rightIcon' | 'description'> & {
  /** It is being chosen: password managers offer a strong one. */
  isNew?: boolean
}

/** A password, hidden until its eye is pressed. `error` stands under it. */
export function PasswordField({ isNew, error, autoComplete, ...field }: Props) {
  const [isShown, setShown] = useState(false)
  const screen = useContext(NavigationContext)
  const empty = useEffectEvent(() => field.onChange?.(''))
  // A password must not be left behind in the field, where a press of the eye shows it.
  useEffect(() => screen?.addListener('blur', () => empty()), [screen])
  return (
    <VQTextField
      title={t('Login.Password')}
      isFocus={false}
      placeholder={t('Login.PasswordPlaceholder')}
      {...field}
      type="input"
      error={error}
      description={error}
      secureTextEntry={!isShown}
      // Some browsers have the spelling of what is shown checked by their maker.
      spellCheck={false}
      autoCorrect={false}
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
