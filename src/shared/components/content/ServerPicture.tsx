import { useState } from 'react'
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { serverImage } from '../../serverImage'
import { Icon, type Drawing } from './Icon'

type Props = {
  /** The picture's path on the server; many records have none. */
  path: string
  /** The fallback for a picture that is missing or doesn't load. */
  icon: Drawing
  style?: StyleProp<ViewStyle>
}

/** A picture of a server record. */
export function ServerPicture({ path, icon, style }: Props) {
  const [lost, setLost] = useState('')
  return (
    <View style={[styles.frame, style]}>
      {path && path !== lost ? (
        <Image
          source={{ uri: serverImage(path) }}
          onError={() => setLost(path)}
          style={styles.picture}
        />
      ) : (
        <Icon of={icon} color={AppColors.outlineBlue} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: ink.tint,
  },
  picture: { width: '100%', height: '100%' },
})
