import { StyleSheet, View } from 'react-native'
import { ink } from '../../theme'
import { AppText } from '../content/AppText'
import { Avatar } from '../content/Avatar'

export type UserCardProps = { name?: string; phoneNumber?: string; imageUri?: string }

/** A contact in a row. */
export const UserCard = ({ name = '', phoneNumber, imageUri }: UserCardProps) => (
  <View style={styles.card}>
    <Avatar name={name} imageUri={imageUri} />
    <View style={styles.texts}>
      <AppText numberOfLines={1}>{name}</AppText>
      <AppText size="small" color={ink.soft}>
        {phoneNumber}
      </AppText>
    </View>
  </View>
)

const styles = StyleSheet.create({
  card: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 17 },
  texts: { flex: 1 },
})
