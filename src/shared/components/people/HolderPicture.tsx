import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useAppSelector } from '../../../store/store'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { getFirstLetters, nameOf } from '../../holder'
import { serverImage } from '../../serverImage'
import { AppText } from '../content/AppText'

/** The signed-in holder's own picture. Falls back to the initials if the picture is missing or doesn't load. */
export function HolderPicture({ size }: { size: number }) {
  const holder = useAppSelector(({ userSettings }) => userSettings.UserSettings)
  const circle = { width: size, height: size, borderRadius: size / 2 }
  const [lost, setLost] = useState('')
  const { mainImage } = holder
  if (mainImage && mainImage !== lost)
    return (
      <Image
        source={{ uri: serverImage(mainImage) }}
        onError={() => setLost(mainImage)}
        style={circle}
      />
    )
  return (
    <View aria-hidden style={[styles.ground, circle]}>
      <AppText bold size={size > 60 ? 'title' : 'body'} color={AppColors.outlineBlue}>
        {getFirstLetters(nameOf(holder))}
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ink.tint,
  },
})
