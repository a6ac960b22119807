import { useContext, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { localized, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { CheckBox } from '../../shared/components/CheckBox'
import { MessageContext } from '../../shared/components/MessageProvider'
import { NewPasswordForm } from '../../shared/components/NewPasswordForm'
import { TermsAndConditionsSheet } from '../../shared/components/TermsAndConditionsSheet'
import { messageOf } from '../../shared/messages'
import { space } from '../../shared/theme'
import { useStep } from '../../shared/useStep'

const agreement = {
  english: 'By signing in, you agree to application ',
  arabic: "بالضغط على زر 'تسجيل' ، أنت توافق على",
}
const itsTerms = { english: 'terms and conditions', arabic: ' شروط و أحكام التطبيق' }
const unagreed = {
  title: { english: 'Error', arabic: 'خطأ' },
  text: {
    english: 'Please Accept terms and conditions',
    arabic: 'يرجى الموافقة على الشروط والأحكام',
  },
}

/** Takes the password that a holder chooses, and where it is asked for the agreement to the terms. */
export default function SetPasswordShared({ navigation, route }: ScreenProps<'SetPasswordShared'>) {
  const { setMessage } = useContext(MessageContext)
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
      setMessage(messageOf('error', localized(unagreed.title), localized(unagreed.text)))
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
        <View style={styles.terms}>
          <CheckBox
            selected={isAgreed}
            onChange={setAgreed}
            label={localized(agreement) + localized(itsTerms)}
            containerStyle={styles.box}
          />
          <AppText
            fontSize={14}
            lineHeight={22}
            color={AppColors.textColor}
            role="link"
            onPress={() => setReading(true)}
            style={styles.text}
          >
            {localized(agreement)}
            <AppText fontSize={14} color={AppColors.outlineBlue}>
              {localized(itsTerms)}
            </AppText>
          </AppText>
        </View>
      </NewPasswordForm>
      {isViewTerms && (
        <TermsAndConditionsSheet
          screenName={TermsScreenName}
          screenType={TermsType}
          isModalVisible={isReading}
          toggleModal={() => setReading(false)}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  terms: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginTop: space.s,
    marginHorizontal: 10,
  },
  box: { marginBottom: 0 },
  text: { flex: 1 },
})
