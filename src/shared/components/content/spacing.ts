import type { TextStyle, ViewStyle } from 'react-native'

/** Short names for spacing and size. `l` is the start of the line, `r` its end. */
export const SPACING = {
  m: 'margin',
  mh: 'marginHorizontal',
  mv: 'marginVertical',
  mt: 'marginTop',
  mb: 'marginBottom',
  ml: 'marginStart',
  mr: 'marginEnd',
  p: 'padding',
  ph: 'paddingHorizontal',
  pv: 'paddingVertical',
  pt: 'paddingTop',
  pb: 'paddingBottom',
  pl: 'paddingStart',
  pr: 'paddingEnd',
  w: 'width',
  h: 'height',
  bgColor: 'backgroundColor',
} as const satisfies Names

type Names = Record<string, keyof TextStyle>

/** The props that a table of short names defines. */
export type Short<N extends Names> = { [K in keyof N]?: TextStyle[N[K]] }

/** Splits props into the style from the short names and the remaining props. */
export function takeStyle<N extends Names, P extends Short<N>>(names: N, props: P) {
  const style: Record<string, unknown> = {}
  const rest: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(props)) {
    const property = names[name]
    if (!property) rest[name] = value
    else if (value != null) style[property] = value
  }
  return [style as ViewStyle & TextStyle, rest as Omit<P, keyof N>] as const
}
