import X from 'lucide/dist/esm/icons/x.mjs'
import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import { useSafeAreaInsets } from '../../platform/safeArea'
import { AppColors } from '../../shared/colors'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { space } from '../../shared/theme'

/** Close button with a background, which makes it visible on any picture. */
export const FloatingClose = ({ onPress }: { onPress: () => void }) => (
  <IconButton
    of={X}
    label={t('General.Close')}
    onPress={onPress}
    style={[styles.button, { top: useSafeAreaInsets().top + space.l }]}
  />
)

const styles = StyleSheet.create({
  button: { position: 'absolute', end: space.l, backgroundColor: AppColors.white },
})
