/** A native view that React Native's renderer created. */
export type View = {
  tag: number
  name: string
  // The properties that native code receives, in which the styles are merged.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  props: Record<string, any>
  /** React's internal instance of the view, which receives its events. */
  handle: { pendingProps?: Record<string, unknown> }
  children: View[]
}

export const isText = ({ name }: View) => name === 'RCTText'
/** A part of a text with its own style or press handler. */
export const isSpan = ({ name }: View) => name === 'RCTVirtualText'
export const isField = ({ name }: View) => name.includes('TextInput')
export const isSwitch = ({ name }: View) => name.endsWith('Switch')
/** A view above all screens: a modal on Android, an overlay window on iOS. */
export const isWindow = ({ name }: View) => /ModalHostView|FullWindowOverlay/.test(name)

export const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? (view.props.text ?? '') : view.children.map(textOf).join('')

/** A view and all its descendants. */
export const within = (view: View): View[] => [view, ...view.children.flatMap(within)]

/**
 * The visible children of a view. A stack shows only its last screen. Preloaded screens, whose `activityState`
 * is 0, are not visible.
 */
export function shownOf({ name, children }: View) {
  if (name !== 'RNSScreenStack') return children
  return children.filter(({ props }) => props.activityState !== 0).slice(-1)
}

/** A view and all visible views inside it. */
export const visibleIn = (view: View): View[] =>
  view.props.display === 'none' ? [] : [view, ...shownOf(view).flatMap(visibleIn)]
