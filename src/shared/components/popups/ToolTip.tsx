import Info from 'lucide/dist/esm/icons/info.mjs'
import { useRef, useState, type ComponentRef } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { Overlay } from '../../../platform/overlay'
import { AppColors } from '../../colors'
import { ScreenHeight } from '../../screen'
import { layers, smooth, space } from '../../theme'
import { IconButton } from '../buttons/IconButton'
import { AppText } from '../content/AppText'
import { Directed } from '../pages/Directed'

/** An icon that opens a short explanation above itself. A tap anywhere closes the explanation. */
export function ToolTip({ text }: { text: string }) {
  const sign = useRef<ComponentRef<typeof View>>(null)
  const [top, setTop] = useState<number>()
  const close = () => setTop(undefined)
  return (
    <View ref={sign}>
      <IconButton
        of={Info}
        size={20}
        color={AppColors.gray}
        label={t('General.Explain')}
        onPress={() => sign.current?.measureInWindow((_, y) => setTop(y))}
      />
      {top !== undefined && (
        <Overlay label={t('General.Explain')} layer={layers.sheet} active onBack={close}>
          <Directed style={StyleSheet.absoluteFill}>
            <Pressable
              role="button"
              aria-label={t('General.Close')}
              onPress={close}
              style={StyleSheet.absoluteFill}
            />
            <View pointerEvents="none" style={[styles.bubble, { bottom: ScreenHeight - top }]}>
              <AppText color={AppColors.white}>{text}</AppText>
            </View>
          </Directed>
        </Overlay>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    end: space.l,
    width: 200,
    padding: 15,
    backgroundColor: AppColors.secondaryBlack,
    ...smooth(15),
  },
})
