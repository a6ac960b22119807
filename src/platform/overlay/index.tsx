import { useEffect, useState } from 'react'
import { Modal, Platform, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import { doubleTaps } from '../doubleTaps'
import { windowQueue } from './windowQueue'
import type { OverlayProps } from './types'

/** A modal window above all screens. */
export function Overlay({ label, layer, active, onBack, children }: OverlayProps) {
  const [isShown, setShown] = useState(false)
  useEffect(() => windowQueue.add(layer, () => setShown(true)), [layer])
  useEffect(() => {
    if (!active) return
    doubleTaps.block()
    return doubleTaps.block
  }, [active])
  if (!isShown) return null

  const content = (
    <View
      style={{ flex: 1 }}
      aria-label={label}
      accessibilityViewIsModal={active}
      onAccessibilityEscape={onBack}
    >
      {/* While the closing animation runs, taps end here without an effect. */}
      <View style={{ flex: 1 }} pointerEvents={active ? 'auto' : 'none'}>
        {children}
      </View>
    </View>
  )
  // iOS shows only one `Modal` at a time, but a message may open above a sheet.
  if (Platform.OS === 'ios') return <FullWindowOverlay>{content}</FullWindowOverlay>
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
      {content}
    </Modal>
  )
}
