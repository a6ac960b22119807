import Camera from 'lucide/dist/esm/icons/camera.mjs'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import type { Picture } from '../../../platform/pictures/types'
import { AppColors } from '../../colors'
import { TextLink } from '../../components/buttons/TextLink'
import { Touchable } from '../../components/buttons/Touchable'
import { AppText } from '../../components/content/AppText'
import { Icon } from '../../components/content/Icon'
import { ink, radius, smooth, space } from '../../theme'

type Props = {
  label: string
  photo?: Picture
  hasError?: boolean
  onTake: () => void
  onRetake: () => void
}

/** Shows the photo of one side of a document, or a button to take it. */
export const PhotoFrame = ({ label, photo, hasError, onTake, onRetake }: Props) => (
  <View style={{ gap: space.s }}>
    <View style={styles.label}>
      <AppText bold size="label" color={ink.strong}>
        {label}
      </AppText>
      {photo && <TextLink onPress={onRetake}>{t('Registration.Retake')}</TextLink>}
    </View>
    <View style={[styles.frame, hasError && styles.wrong]}>
      {photo ? (
        <Image source={{ uri: photo.uri }} style={StyleSheet.absoluteFill} />
      ) : (
        <Touchable
          label={`${t('Registration.TakePhoto')}: ${label}`}
          onPress={onTake}
          style={styles.empty}
        >
          <Icon of={Camera} size={40} color={AppColors.outlineBlue} />
          <AppText bold size="body" color={AppColors.outlineBlue}>
            {t('Registration.TakePhoto')}
          </AppText>
        </Touchable>
      )}
    </View>
  </View>
)

const styles = StyleSheet.create({
  label: { flexDirection: 'row', justifyContent: 'space-between' },
  frame: {
    // The proportions of an identity card.
    aspectRatio: 1.586,
    borderWidth: 1,
    borderColor: AppColors.appBlue,
    backgroundColor: AppColors.backgroundGray,
    overflow: 'hidden',
    ...smooth(radius.card),
  },
  wrong: { borderColor: AppColors.errorRed },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.m },
})
