import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import { AppColors } from '../../shared/colors'
import { ink } from '../../shared/theme'
import { AppText } from '../../shared/components/content/AppText'

/** Stands under the form, for people without a wallet. */
export function OpenAccountLine() {
  return (
    <AppText textAlign="center" color={ink.soft} style={styles.line}>
      {t('Login.OpenYourAccount')}
      <AppText
        bold

        color={AppColors.outlineBlue}
        role="link"
        onPress={() => navigate('RegistrationFlow', { screen: 'Walkthrough' })}
      >
        {t('Login.RegisterNow')}
      </AppText>
    </AppText>
  )
}

const styles = StyleSheet.create({ line: { paddingTop: 24, paddingHorizontal: 32 } })
