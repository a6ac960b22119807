import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '../../shared/components/content/AppText'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { ink, space } from '../../shared/theme'

type Props = { name: string; onPress: () => void; children: ReactNode }

/** A button with a large picture above its name. */
export const PictureCard = ({ name, onPress, children }: Props) => (
  <Touchable onPress={onPress} style={styles.card}>
    {children}
    <AppText bold size="label" numberOfLines={1} color={ink.strong}>
      {name}
    </AppText>
  </Touchable>
)

const styles = StyleSheet.create({
  card: { gap: space.s, marginHorizontal: space.l, marginBottom: space.l },
})
