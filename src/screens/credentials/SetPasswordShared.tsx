import { useContext, useState } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { CheckBox } from '../../shared/components/choices/CheckBox'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { NewPasswordForm } from '../../shared/components/fields/NewPasswordForm'
import { TermsAndConditionsSheet } from '../../shared/components/popups/TermsAndConditionsSheet'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { space } from '../../shared/theme'
import { useStep } from '../../shared/useStep'

/** Asks for a new password, and with `isViewTerms` for the agreement to the terms. */
export default function SetPasswordShared({ navigation, route }: ScreenProps<'SetPasswordShared'>) {
  const { say } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const {
    onDoneConfirmPassword,
    onBackPressed,
    isViewTerms = false,
    TermsScreenName = '',
    TermsType = '',
    shopsRegistration,
  } = route.params ?? {}
  const [isAgreed, setAgreed] = useState(false)
  const [isReading, setReading] = useState(false)
  const [isDone, setDone] = useState(false)

  const submit = (password: string) => {
    if (isAgreed)
      return void run(async () => {
        setDone(!(await onDoneConfirmPassword?.({ password })))
      })
    if (isViewTerms)
      say({ icon: 'error', title: t('General.Errors.Error'), text: t('Login.AcceptTerms') })
  }

  return (
    <>
      <NewPasswordForm
        title={t('Login.SetPassword')}
        onBack={onBackPressed}
        onClose={shopsRegistration ? () => navigation.navigate('OnBoarding') : undefined}
        confirmTitle={t('Login.ConfirmPassword')}
        confirmPlaceholder={t('Login.ConfirmPassword')}
        onSubmit={submit}
        isBusy={isBusy}
        isDisabled={isDone}
      >
        <CheckBox
          value={isAgreed}
          onChange={setAgreed}
          label={t('Login.AgreeBySigningIn') + t('Login.TermsAndConditions')}
          title={
            <>
              {t('Login.AgreeBySigningIn')}
              <TextLink onPress={() => setReading(true)}>{t('Login.TermsAndConditions')}</TextLink>
            </>
          }
          containerStyle={styles.terms}
        />
      </NewPasswordForm>
      {isViewTerms && (
        <TermsAndConditionsSheet
          screenName={TermsScreenName}
          screenType={TermsType}
          visible={isReading}
          onClose={() => setReading(false)}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({ terms: { marginTop: space.s } })
