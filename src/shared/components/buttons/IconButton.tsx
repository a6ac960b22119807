import { StyleSheet } from 'react-native'
import { Icon, type IconProps } from '../content/Icon'
import { Touchable, type TouchableProps } from './Touchable'

type Props = IconProps & Omit<TouchableProps, 'label' | 'children' | 'role'> & { label: string }

/** An icon button. `label` names its action for screen readers. */
export function IconButton({ of, size, color, mirrored, strokeWidth, fill, ...touch }: Props) {
  return (
    <Touchable icon={of} hitSlop={6} {...touch} style={[styles.button, touch.style]}>
      <Icon {...{ of, size, color, mirrored, strokeWidth, fill }} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
