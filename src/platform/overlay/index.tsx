import { useEffect, useState } from 'react'
import { Modal, Platform, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import type { OverlayProps } from './types'

const open = new Set<{ layer: number; raise(): void }>()

/** Phones lay the newest window on top. Those that belong above it are opened anew. */
function useTurn(layer: number) {
  const [turn, setTurn] = useState(0)
  useEffect(() => {
    const entry = { layer, raise: () => setTurn((count) => count + 1) }
    for (const other of open) if (other.layer > layer) other.raise()
    open.add(entry)
    return () => void open.delete(entry)
  }, [layer])
  return turn
}

/** A window above all screens. */
export function Overlay({ label, layer, active, onBack, children }: OverlayProps) {
  const turn = useTurn(layer)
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
  if (Platform.OS === 'ios') return <FullWindowOverlay key={turn}>{content}</FullWindowOverlay>
  return (
    <Modal
      key={turn}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBack}
    >
      {content}
    </Modal>
  )
}
