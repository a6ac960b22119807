import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import type { Picture } from '../../../platform/pictures/types'
import { PopUpWindow } from '../../components/popups/PopUpWindow'
import { layers } from '../../theme'
import { DocumentPhotos } from './DocumentPhotos'

type Props = Pick<Parameters<typeof DocumentPhotos>[0], 'facing' | 'window' | 'hint'> & {
  title?: string
  /** Receives the photo, or undefined when the camera was closed without one. It must remove the pop-up. */
  onPhotoTaken: (photo?: Picture) => void
}

/** A camera for one photo, as a pop-up over the page that needs it. */
export function DocumentCameraPopup({
  onPhotoTaken,
  title = t('Capture.DocumentPicture'),
  ...camera
}: Props) {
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
