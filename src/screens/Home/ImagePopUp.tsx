import { Image, StyleSheet } from 'react-native'
import { t } from '../../i18n'
import { setPublishDate } from '../../services/core/deviceStorage'
import { AppColors } from '../../shared/colors'
import { ModalCard } from '../../shared/components/popups/ModalCard'
import { serverImage } from '../../shared/serverImage'
import { layers } from '../../shared/theme'
import { FloatingClose } from './FloatingClose'

type Props = { IsShow: boolean; Image: string; Id: string; Toggle: () => void }

/** Full-screen announcement picture. Its id is stored when it is closed, so that it isn't shown again. */
export const ImagePopUp = ({ IsShow, Image: image, Id, Toggle }: Props) => (
  <ModalCard
    full
    visible={IsShow}
    label={t('General.Announcement')}
    layer={layers.sheet}
    style={styles.window}
  >
    <Image
      source={{ uri: serverImage(image) }}
      resizeMode="stretch"
      style={StyleSheet.absoluteFill}
    />
    <FloatingClose
      onPress={() => {
        void setPublishDate(Id)
        Toggle()
      }}
    />
  </ModalCard>
)

const styles = StyleSheet.create({
  window: { paddingTop: 0, paddingBottom: 0, backgroundColor: AppColors.smoke },
})
