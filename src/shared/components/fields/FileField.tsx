import Camera from 'lucide/dist/esm/icons/camera.mjs'
import FileText from 'lucide/dist/esm/icons/file-text.mjs'
import FileUp from 'lucide/dist/esm/icons/file-up.mjs'
import X from 'lucide/dist/esm/icons/x.mjs'
import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import type { PickedFile } from '../../../platform/picker/types'
import { AppColors } from '../../colors'
import { useLook } from '../../look'
import { ink, smooth, space } from '../../theme'
import { IconButton } from '../buttons/IconButton'
import { Touchable, type FocusTarget } from '../buttons/Touchable'
import { AppText } from '../content/AppText'
import { Icon } from '../content/Icon'
import { CameraOptions } from '../popups/CameraOptions'
import { FieldMessage } from './FieldMessage'

type Props = {
  title: string
  placeholder?: string
  /** The title of the sheet that offers the camera, the gallery and the files. */
  sheetTitle?: string
  value?: PickedFile | null | ''
  onChange?: (file: PickedFile | null) => void
  /** Accepts PDFs too. */
  hasDocuments?: boolean
  editable?: boolean
  /** Called before the sheet opens. False keeps the sheet closed. */
  mayChoose?: () => boolean
  error?: string
  ref?: FocusTarget
}

/** A picture or document, from the camera, the gallery or the phone's files. */
export function FileField({
  title,
  sheetTitle = title,
  value,
  onChange,
  hasDocuments,
  placeholder = t(hasDocuments ? 'General.ChooseFile' : 'General.ChoosePicture'),
  editable = true,
  mayChoose = () => true,
  error,
  ref,
}: Props) {
  const [isChoosing, setChoosing] = useState(false)
  const isFilled = useLook() === 'filled'
  const isPicture = !!value && value.type.startsWith('image/')
  return (
    <View>
      <View
        style={[
          styles.box,
          isFilled && styles.ground,
          !!value && styles.given,
          !!error && styles.wrong,
        ]}
      >
        <Touchable
          ref={ref}
          label={[title, value ? value.name : placeholder].join(', ')}
          disabled={!editable}
          onPress={() => setChoosing(mayChoose())}
          style={styles.button}
        >
          {isPicture ? (
            <Image source={{ uri: value.uri }} style={styles.picture} />
          ) : (
            <View style={[styles.picture, styles.icon]}>
              <Icon
                of={value ? FileText : hasDocuments ? FileUp : Camera}
                size={22}
                color={AppColors.outlineBlue}
              />
            </View>
          )}
          <View style={styles.texts}>
            <AppText size="label" color={ink.strong}>
              {title}
            </AppText>
            <View style={styles.file}>
              <AppText size="note" numberOfLines={1} color={ink.soft} style={styles.name}>
                {value ? value.name : placeholder}
              </AppText>
              {!!value && !!value.size && (
                <AppText size="note" color={ink.soft} style={styles.size}>
                  {t('General.Kilobytes', { size: Math.ceil(value.size / 1024) })}
                </AppText>
              )}
            </View>
          </View>
        </Touchable>
        {!!value && editable && (
          <IconButton
            of={X}
            size={20}
            color={ink.soft}
            label={`${t('General.Remove')} ${title}`}
            onPress={() => onChange?.(null)}
          />
        )}
      </View>
      <FieldMessage text={error} isError />
      <CameraOptions
        visible={isChoosing}
        onClose={() => setChoosing(false)}
        type={hasDocuments ? 'DataWithDocument' : undefined}
        headerTitle={sheetTitle}
        onButtonPress={onChange}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1.4,
    borderStyle: 'dashed',
    borderColor: AppColors.gray,
    ...smooth(10),
  },
  ground: { borderColor: ink.idle, backgroundColor: ink.fill, ...smooth(6) },
  given: { borderStyle: 'solid' },
  wrong: { borderColor: AppColors.errorRed },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.m, padding: space.m },
  picture: { width: 44, height: 44, borderRadius: 8 },
  icon: { alignItems: 'center', justifyContent: 'center', backgroundColor: ink.ticked },
  texts: { flex: 1 },
  file: { flexDirection: 'row', gap: space.s },
  name: { flexShrink: 1 },
  size: { flexShrink: 0 },
})
