import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Touchable } from '../../shared/components/buttons/Touchable'

type Props = { onPress: () => void; disabled?: boolean }

/** "Forgot password" link. */
export const ForgotLink = (props: Props) => (
  <Touchable {...props} role="link" hitSlop={8} style={styles.link}>
    <AppText color={AppColors.outlineBlue}>{t('Login.ForgotPassword')}</AppText>
  </Touchable>
)

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', marginHorizontal: -4, marginBottom: 20, padding: 4 },
})
