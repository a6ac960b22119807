import { useImperativeHandle, useRef, type Ref } from 'react'
import {
  // eslint-disable-next-line no-restricted-imports
  ScrollView as NativeScrollView,
  TextInput,
  type ScrollViewInstance,
  type ScrollViewProps,
} from 'react-native'
import { space } from '../../theme'

type Props = ScrollViewProps & { ref?: Ref<ScrollViewInstance> }

/**
 * React Native's scroll view with two changes. While the keyboard is open, a press on a control works at once
 * instead of only closing the keyboard. And the focused field is scrolled into sight, since iPhones would leave
 * it under the keyboard.
 */
export function ScrollView({ ref, ...props }: Props) {
  const own = useRef<ScrollViewInstance>(null)
  useImperativeHandle(ref, () => own.current!, [])
  const showField = () => {
    const page = own.current
    const field = TextInput.State.currentlyFocusedInput()
    if (props.horizontal || !field || !page?.contains(field)) return
    const end = field.getBoundingClientRect().bottom + space.xl
    const hidden = end - page.getBoundingClientRect().bottom
    if (hidden > 0) page.scrollTo({ y: page.scrollTop + hidden })
  }
  return (
    <NativeScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      ref={own}
      // The keyboard of a field with several lines opens before the field has the focus.
      onFocus={(event) => {
        showField()
        props.onFocus?.(event)
      }}
      onLayout={(event) => {
        showField()
        props.onLayout?.(event)
      }}
    />
  )
}
