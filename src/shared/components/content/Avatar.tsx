import UserRound from 'lucide/dist/esm/icons/user-round.mjs'
import { Image, StyleSheet, View } from 'react-native'
import { AppText } from './AppText'
import { getNameInitials } from '../../contacts'
import { Icon } from './Icon'

/** A person's picture. Falls back to the initials, then to an icon. */
export const Avatar = ({ name, imageUri }: { name: string; imageUri?: string }) => {
  const initials = getNameInitials(name)
  if (imageUri) return <Image source={{ uri: imageUri }} style={styles.circle} />
  return (
    <View aria-hidden style={styles.circle}>
      {initials ? (
        <AppText color={INK}>{initials}</AppText>
      ) : (
        <Icon of={UserRound} size={18} color={INK} />
      )}
    </View>
  )
}

const INK = '#35425B'

const styles = StyleSheet.create({
  circle: {
    width: 35,
    height: 35,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F0F0F0',
  },
})
