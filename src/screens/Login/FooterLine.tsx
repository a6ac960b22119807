import { StyleSheet } from 'react-native'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { ink } from '../../shared/theme'

type Props = { text: string; link: string; onPress: () => void }

/** Line with a link below a form, such as "No account? Register". */
export const FooterLine = ({ text, link, onPress }: Props) => (
  <AppText textAlign="center" color={ink.soft} style={styles.line}>
    {text}
    <AppText bold color={AppColors.outlineBlue} role="link" onPress={onPress}>
      {link}
    </AppText>
  </AppText>
)

const styles = StyleSheet.create({ line: { paddingTop: 24, paddingHorizontal: 32 } })
