import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '../colors'
import { space } from '../theme'
import { AppText } from './AppText'

type Props = {
  /** The picture, such as `<IconArt of={Bell} />`. */
  art?: ReactNode
  heading?: string
  /** What the holder must know, in a sentence or two. */
  text?: ReactNode
  /** The buttons. */
  children?: ReactNode
  /** Takes all the room there is and stands in its middle. */
  fills?: boolean
}

/** A message in a page: an empty list, a lost answer, a state of the wallet. */
export const Notice = ({ art, heading, text, children, fills }: Props) => (
  <View style={[styles.notice, fills && styles.fills]}>
    {art}
    {!!heading && (
      <AppText
        bold
        fontSize={20}
        lineHeight={28}
        textAlign="center"
        color={AppColors.lightBlue}
        role="heading"
        mt={art ? 24 : 0}
      >
        {heading}
      </AppText>
    )}
    {!!text && (
      <AppText
        caption
        lineHeight={24}
        textAlign="center"
        color={AppColors.textColor}
        mt={heading ? 10 : 24}
      >
        {text}
      </AppText>
    )}
    {!!children && <View style={styles.actions}>{children}</View>}
  </View>
)

const styles = StyleSheet.create({
  notice: { alignItems: 'center', paddingVertical: 24, paddingHorizontal: space.xxl },
  fills: { flexGrow: 1, justifyContent: 'center' },
  actions: { alignSelf: 'stretch', gap: space.m, marginTop: 24 },
})
