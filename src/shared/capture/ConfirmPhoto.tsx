import { useContext, useEffect, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { VQButton } from '../components/buttons/VQButton'
import { t } from '../../i18n'
import type { Picture } from '../../platform/pictures/types'
import { AppColors } from '../colors'
import { Announced } from '../components/content/Announced'
import { AppText } from '../components/content/AppText'
import { Heading } from '../components/content/Heading'
import { LoadingContext } from '../components/motion/LoadingProvider'
import { space } from '../theme'
import { CapturePage } from './CapturePage'
import { windows } from './windows'

type Props = {
  picture: Picture
  /** Decides the texts and the size of the photo. */
  of?: PhotoKind
  onConfirm: () => void
  onRetake: () => void
}

const document = {
  wait: 3000,
  size: windows.card,
  title: 'NewRegistration.Doesthislookgood?Makesureyour',
  text: 'NewRegistration.Makesureyourinformationisclearlyvisible',
} as const
const kinds = {
  document,
  /** The selfie of a data update. */
  renewedSelfie: { ...document, size: windows.face },
  selfie: {
    wait: 2000,
    size: windows.face,
    title: 'NewRegistration.Areyouhappywiththephotoquality',
    text: 'NewRegistration.Makesureyourwholefaceisvisibleandclear',
  },
} as const
export type PhotoKind = keyof typeof kinds

/** Shows a new photo, to confirm or to take again. */
export function ConfirmPhoto({ picture, of = 'document', onConfirm, onRetake }: Props) {
  const { wait, size, title, text } = kinds[of]
  const isWaiting = useWait(wait)
  if (isWaiting) return <CapturePage>{null}</CapturePage>
  return (
    <CapturePage>
      <View style={styles.photo}>
        <Announced>
          <Heading isPage textAlign="center" color={AppColors.white}>
            {t(title)}
          </Heading>
        </Announced>
        <AppText textAlign="center" size="label" color={AppColors.white}>
          {t(text)}
        </AppText>
        <Image source={{ uri: picture.uri }} style={[styles.picture, size]} />
      </View>
      <View style={styles.buttons}>
        <VQButton type="solid" title={t('NewRegistration.Confirm')} onPress={onConfirm} />
        <VQButton type="outline" isOnDark title={t('NewRegistration.Retake')} onPress={onRetake} />
      </View>
    </CapturePage>
  )
}

/** Shows the loading overlay for a moment, so that the photo is looked at before a button is pressed. */
function useWait(ms: number) {
  const { startWaiting } = useContext(LoadingContext)
  const [isWaiting, setWaiting] = useState(true)
  useEffect(() => {
    const stopWaiting = startWaiting()
    const timer = setTimeout(() => {
      setWaiting(false)
      stopWaiting()
    }, ms)
    return () => {
      clearTimeout(timer)
      stopWaiting()
    }
  }, [ms, startWaiting])
  return isWaiting
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', backgroundColor: AppColors.black },
  photo: { gap: space.l, marginVertical: 'auto' },
  buttons: { gap: space.l },
})
