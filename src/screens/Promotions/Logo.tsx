import Store from 'lucide/dist/esm/icons/store.mjs'
import { StyleSheet } from 'react-native'
import { AppColors } from '../../shared/colors'
import { ServerPicture } from '../../shared/components/content/ServerPicture'
import { radius } from '../../shared/theme'

type Props = { path: string; size?: number }

/** The logo of a shop. */
export const Logo = ({ path, size = 100 }: Props) => (
  <ServerPicture path={path} icon={Store} style={[styles.logo, { width: size, height: size }]} />
)

const styles = StyleSheet.create({
  logo: { borderRadius: radius.card, borderWidth: 2, borderColor: AppColors.white },
})
