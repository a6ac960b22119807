import X from 'lucide/dist/esm/icons/x.mjs'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { AppText } from '../content/AppText'
import { Avatar } from '../content/Avatar'
import { Icon } from '../content/Icon'
import type { UserCardProps } from './UserCard'

/** A selected contact in a row. A tap removes the contact, as its badge shows. */
export const UserCardHorizontal = ({ name = '', phoneNumber, imageUri }: UserCardProps) => (
  <View style={styles.card}>
    <View>
      <Avatar name={name} imageUri={imageUri} />
      {!imageUri && (
        <View style={styles.badge}>
          <Icon of={X} size={9} strokeWidth={4} color={AppColors.white} />
        </View>
      )}
    </View>
    <AppText numberOfLines={1} textAlign="center" mt={4}>
      {name}
    </AppText>
    <AppText size="tiny" textAlign="center" color={ink.soft}>
      {phoneNumber}
    </AppText>
  </View>
)

const styles = StyleSheet.create({
  card: { minWidth: 76, maxWidth: 100, paddingTop: 15, alignItems: 'center' },
  badge: {
    position: 'absolute',
    top: -4,
    start: -4,
    width: 15,
    height: 15,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ink.soft,
  },
})
