import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { isRTL, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { device } from '../../platform/device'
import { secureStorage } from '../../services/core/deviceStorage'
import { GetPublicToken } from '../../services/core/tokens'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { ScreenWidth } from '../../shared/screen'
import { useLanguageSwitch } from '../../shared/useLanguageSwitch'
import { MovingGradient } from '../../shared/components/motion/MovingGradient'

/** Welcome page for new holders. Opening it deletes the session's token. */
export default function BoardingVideo({ navigation }: ScreenProps<'BoardingVideo'>) {
  const switchLanguage = useLanguageSwitch()
  useEffect(() => {
    void secureStorage
      .delete('privateToken')
      .catch(() => {})
      .then(GetPublicToken)
  }, [])

  return (
    <View style={styles.page}>
      <MovingGradient colors={['rgb(69, 161, 255)', '#2C5AA7', 'rgb(70, 50, 143)']} />
      <Touchable
        onPress={() => void switchLanguage(isRTL() ? 'en' : 'ar')}
        style={[
          styles.language,
          { alignSelf: isRTL() && device.os === 'android' ? 'flex-start' : 'flex-end' },
        ]}
      >
        <AppText size="title" color={AppColors.white}>
          {t('General.ChangeLanguage')}
        </AppText>
      </Touchable>
      <View style={styles.column}>
        <View>
          <AppText
            role="heading"
            bold={false}
            size="display"
            textAlign="center"
            color={AppColors.white}
          >
            {t('General.Welcome')}
          </AppText>
          <AppText size="body" textAlign="center" color={AppColors.white} mv={10}>
            {t('General.WelcomeMessage')}
          </AppText>
        </View>
        <View>
          <Touchable
            onPress={() => navigation.navigate('LoginStackScreen', { screen: 'WalletNumber' })}
            style={[styles.button, styles.login]}
          >
            <AppText size="body" color={AppColors.white}>
              {t('Login.Login').trim()}
            </AppText>
          </Touchable>
          <Touchable
            onPress={() => navigation.navigate('RegistrationStackScreen', { screen: 'SignInForm' })}
            style={[styles.button, styles.signUp]}
          >
            <AppText size="body" color={AppColors.appBlue}>
              {t('General.signUp')}
            </AppText>
          </Touchable>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#2C5AA7' },
  language: { marginTop: 70, paddingHorizontal: 30 },
  column: { flex: 1, justifyContent: 'space-around', paddingHorizontal: ScreenWidth / 6 },
  button: {
    width: '100%',
    height: 48,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
  },
  login: { marginTop: 50, backgroundColor: AppColors.appBlue },
  signUp: {
    marginTop: 20,
    marginBottom: 80,
    borderWidth: 1,
    borderColor: AppColors.appBlue,
    backgroundColor: AppColors.white,
  },
})
