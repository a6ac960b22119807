import Circle from 'lucide/dist/esm/icons/circle.mjs'
import CircleCheck from 'lucide/dist/esm/icons/circle-check.mjs'
import { Platform, StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../../shared/colors'
import { Spoken } from '../../../shared/components/content/Announced'
import { AppText } from '../../../shared/components/content/AppText'
import { Icon } from '../../../shared/components/content/Icon'
import { PasswordField } from '../../../shared/components/fields/PasswordField'
import { ink, space } from '../../../shared/theme'
import { useForm } from '../../../shared/useForm'
import { useStepPage } from '../useStepPage'
import { StepForm } from './StepForm'

const rules = [
  ['NewRegistration.minChar', /.{8}/],
  ['NewRegistration.containsNumber', /\d/],
  ['NewRegistration.containsUppercase', /[A-Z]/],
  ['NewRegistration.containsSpecialChar', /[ -/:-@[-`{-~]/],
] as const

const isStrong = (password: string) => rules.every(([, pattern]) => pattern.test(password))

/** Asks for a new password, and marks the rules that it meets. */
export function SetPassword() {
  const { change, next } = useStepPage('SetPassword')
  const form = useForm({
    initial: { password: '' },
    fields: {
      password: {
        // The sign-in's password field takes no Arabic letters either.
        filter: (typed) => typed.replace(/[\u0600-\u06FF]/g, ''),
        maxLength: 32,
        rules: [(typed) => !isStrong(typed) && t('profile.strongPassword')],
        check: [],
      },
    },
    onSubmit: ({ password }) => {
      change({ password })
      next()
    },
  })
  const { password } = form.values
  const met = rules.flatMap(([text, pattern]) => (pattern.test(password) ? t(text) : [])).join(', ')
  return (
    <StepForm
      heading={t('NewRegistration.CreatePassword')}
      text={t('NewRegistration.passwordDescription')}
      button={t('NewRegistration.Create')}
      onPress={form.submit}
      isDisabled={!isStrong(password)}
    >
      <PasswordField
        {...form.field('password')}
        title={t('NewRegistration.password')}
        placeholder=""
        isNew
        autoFocus
        returnKeyType="done"
      />
      <Spoken>{met ? t('NewRegistration.RulesMet', { rules: met }) : ''}</Spoken>
      <View style={styles.rules}>
        {rules.map(([text, pattern]) => {
          const isMet = pattern.test(password)
          return (
            <View
              key={text}
              accessible={Platform.OS !== 'web' || undefined}
              role="checkbox"
              aria-checked={isMet}
              aria-readonly
              aria-label={t(text)}
              style={styles.rule}
            >
              <Icon
                of={isMet ? CircleCheck : Circle}
                size={18}
                color={isMet ? AppColors.green : ink.idle}
              />
              <AppText color={isMet ? ink.muted : ink.strong}>{t(text)}</AppText>
            </View>
          )
        })}
      </View>
    </StepForm>
  )
}

const styles = StyleSheet.create({
  rules: { gap: space.m, marginTop: space.l },
  rule: { flexDirection: 'row', alignItems: 'center', gap: space.s },
})
