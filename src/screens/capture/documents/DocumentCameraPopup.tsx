import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import type { Picture } from '../../../platform/pictures/types'
import { PopUpWindow } from '../../../shared/components/popups/PopUpWindow'
import { layers } from '../../../shared/theme'
import { DocumentPhotos } from './DocumentPhotos'

type Props = Pick<Parameters<typeof DocumentPhotos>[0], 'facing' | 'window' | 'hint'> & {
  title?: string
  isModalVisible: boolean
  /** Receives the photo, or nothing when the holder closes the camera without one. Its owner hides it. */
  onPhotoTaken: (photo?: Picture) => void
}

/** The camera for one photo, over the page that asks for it. */
export function DocumentCameraPopup({
  isModalVisible,
  onPhotoTaken,
  title = t('Capture.DocumentPicture'),
  ...camera
}: Props) {
  if (!isModalVisible) return null
  const close = () => onPhotoTaken()
  return (
    <PopUpWindow visible label={title} layer={layers.sheet} onBack={close} place="center">
      <View style={styles.page}>
        <DocumentPhotos
          {...camera}
          shots={[{ name: 'photo', prompt: title, isUnconfirmed: true }]}
          onDone={({ photo }) => onPhotoTaken(photo)}
          onLeave={close}
        />
      </View>
    </PopUpWindow>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, width: '100%' } })
