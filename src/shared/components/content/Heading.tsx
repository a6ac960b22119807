import { StyleSheet } from 'react-native'
import { ink } from '../../theme'
import { AppText, type AppTextProps } from './AppText'

type Props = AppTextProps & {
  /** Names the page itself, not a part of it. */
  isPage?: boolean
}

export const Heading = ({ isPage, ...props }: Props) => (
  <AppText size={isPage ? 'title' : 'heading'} color={ink.strong} role="heading" {...props} />
)

/** Names a page that shows no heading, for screen readers and the browser's tab. */
export const PageName = (props: { children: string }) => (
  <AppText role="heading" numberOfLines={1} style={styles.unseen} {...props} />
)

const styles = StyleSheet.create({
  // Phones' screen readers leave out what has no size or is transparent as a whole.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
})
