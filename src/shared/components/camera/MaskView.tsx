import { cloneElement, type ReactElement } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { AppColors } from '../../colors'
import { ScreenHeight } from '../../screen'

type Props = ViewProps & {
  /** A view whose size, place and corners are those of the window. */
  mask: ReactElement<ViewProps>
}

/**
 * Shows its children through a window. Android can't clip a camera preview to rounded corners, so
 * everything around the window is covered instead.
 */
export function MaskView({ mask, style, children, ...view }: Props) {
  const { backgroundColor = AppColors.white } = StyleSheet.flatten(style) ?? {}
  const window = StyleSheet.flatten(mask.props.style) ?? {}
  const cover = {
    position: 'absolute',
    inset: -ScreenHeight,
    borderWidth: ScreenHeight,
    borderColor: backgroundColor,
    borderRadius: ScreenHeight + Number(window.borderRadius ?? 0),
  } as const
  return (
    <View {...view} style={[style, { overflow: 'hidden' }]}>
      {children}
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        {cloneElement(
          mask,
          { style: [window, { backgroundColor: 'transparent', overflow: 'visible' }] },
          <View style={cover} />,
        )}
      </View>
    </View>
  )
}

/** Another name for `MaskView`, on iOS and Android alike. */
export const MaskViewH = MaskView
