import { Platform, type ViewProps } from 'react-native'

/**
 * The browser presses real buttons by key, and nothing else. A link opens with Enter; boxes, choices
 * and tabs change with the space bar.
 */
export function keyPress(role: string, press?: ((event: never) => void) | null) {
  if (Platform.OS !== 'web' || role === 'button' || !press) return undefined
  const onKeyDown: ViewProps['onKeyDown'] = (event) => {
    if (event.nativeEvent.key !== (role === 'link' ? 'Enter' : ' ')) return
    // The space bar would also scroll the page.
    event.preventDefault()
    press(event as never)
  }
  return { onKeyDown }
}
