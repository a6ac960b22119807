import Camera from 'lucide/dist/esm/icons/camera.mjs'
import FileUp from 'lucide/dist/esm/icons/file-up.mjs'
import ImageUp from 'lucide/dist/esm/icons/image-up.mjs'
import { useContext, useState } from 'react'
import { Platform } from 'react-native'
import { t } from '../../../i18n'
import { picker } from '../../../platform/picker'
import { MAX_PICTURE_SIZE } from '../../../platform/picker/pictureSize'
import type { PickedFile } from '../../../platform/picker/types'
import { pictures } from '../../../platform/pictures'
import type { Picture } from '../../../platform/pictures/types'
import { endedSessions } from '../../../session/logOut'
import { DocumentCameraPopup } from '../../capture/documents/DocumentCameraPopup'
import { ListItem } from '../lists/ListItem'
import { MessageContext } from './MessageProvider'
import { Sheet } from './Sheet'

type Props = {
  visible: boolean
  /** Hides the sheet. */
  onClose?: () => void
  /** Receives the chosen file. */
  onButtonPress?: (file: PickedFile) => void
  headerTitle?: string
  /** "document" offers documents instead of gallery pictures, "DataWithDocument" offers both. */
  type?: string
}

/** Obtains one picture or document: from the camera, the gallery or the phone's files. */
export function CameraOptions({ visible, onClose, onButtonPress, headerTitle, type }: Props) {
  const { say } = useContext(MessageContext)
  const [isPicking, setPicking] = useState(false)
  const [isCameraOpen, setCameraOpen] = useState(false)

  const pick = (choose: () => Promise<PickedFile | null>) => async () => {
    const session = endedSessions.count
    setPicking(true)
    const file = await choose().catch(() => undefined)
    setPicking(false)
    // The session may have ended while the phone's own picker was open.
    if (file === null || session !== endedSessions.count) return
    if (!file || file.size === 0)
      return say({
        icon: 'error',
        title: t('General.PleaseTryAgain'),
        text: t('General.UnreadableFile'),
      })
    onButtonPress?.(file)
    onClose?.()
  }

  const takeOver = async (photo: Picture) => {
    const { uri } = await pictures.resize(photo, MAX_PICTURE_SIZE)
    return { uri, name: 'photo.jpg', type: 'image/jpeg' }
  }

  if (isCameraOpen)
    return (
      <DocumentCameraPopup
        title={headerTitle || t('profile.camera')}
        facing={type ? 'back' : 'front'}
        window="face"
        onPhotoTaken={(photo) => {
          setCameraOpen(false)
          if (photo) void pick(() => takeOver(photo))()
        }}
      />
    )
  return (
    <Sheet
      // iOS opens its pickers below our pop-ups, so the sheet hides meanwhile.
      visible={visible && !(isPicking && Platform.OS === 'ios')}
      onClose={onClose}
      title={headerTitle || t('profile.camera')}
    >
      <ListItem icon={Camera} title={t('profile.takePhoto')} onPress={() => setCameraOpen(true)} />
      <ListItem
        icon={ImageUp}
        title={t('profile.upload')}
        onPress={pick(type === 'document' ? picker.pickDocument : picker.pickImage)}
      />
      {type === 'DataWithDocument' && (
        <ListItem
          icon={FileUp}
          title={t('CreditCardRequest.upload document')}
          onPress={pick(picker.pickDocument)}
        />
      )}
    </Sheet>
  )
}
