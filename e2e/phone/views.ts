/** A native view, as React Native's renderer makes it. */
export type View = {
  tag: number
  name: string
  // As native code gets them: styles lie among the others.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  props: Record<string, any>
  /** React's own record of the view, to which events go. */
  handle: { pendingProps?: Record<string, unknown> }
  children: View[]
}

export const isText = ({ name }: View) => name === 'RCTText'
/** Some words of a text, with a style or a press of their own. */
export const isSpan = ({ name }: View) => name === 'RCTVirtualText'
export const isField = ({ name }: View) => name.includes('TextInput')
export const isSwitch = ({ name }: View) => name.endsWith('Switch')
/** Android's modal, or the layer that lies above an iPhone's screens. */
export const isWindow = ({ name }: View) => /ModalHostView|FullWindowOverlay/.test(name)

export const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? (view.props.text ?? '') : view.children.map(textOf).join('')

/** A view and all that lies in it. */
export const within = (view: View): View[] => [view, ...view.children.flatMap(within)]

/** Of the screens of a stack the last one shows; one that is only drawn in advance has no state yet. */
export function shownOf({ name, children }: View) {
  if (name !== 'RNSScreenStack') return children
  return children.filter(({ props }) => props.activityState !== 0).slice(-1)
}
