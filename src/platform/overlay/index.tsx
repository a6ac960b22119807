import { Modal, Platform, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import type { OverlayProps } from './types'

/** A window above all screens. */
export function Overlay({ label, active, onBack, children }: OverlayProps) {
  const content = (
    <View
      style={{ flex: 1 }}
      aria-label={label}
      accessibilityViewIsModal={active}
      onAccessibilityEscape={onBack}
      pointerEvents={active ? 'auto' : 'none'}
    >
      {children}
    </View>
  )
  // iOS shows one modal at a time; a message may come while a sheet is open.
  if (Platform.OS === 'ios') return <FullWindowOverlay>{content}</FullWindowOverlay>
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
      {content}
    </Modal>
  )
}
