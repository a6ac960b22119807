import { Camera } from './camera'
import type { Engine, Work } from './engine'
import { layOut, type Frame, type Size } from './layout'
import { isField, visibleIn, within, type View } from './views'

export type Insets = Record<'top' | 'right' | 'bottom' | 'left', number>

/**
 * The native views whose properties are checked. Packages pass on to their own views properties that these
 * views ignore, so those are not checked.
 */
const checkedViews = ['RCTView', 'RCTText']

/** Properties that are not reported when a checked view doesn't support them. */
const harmless = new Set([
  ...['children', 'ref'],
  // Each of these exists on one platform only. The client also sets the other platform's counterpart.
  ...['accessibilityElementsHidden', 'accessibilityViewIsModal', 'accessibilityLiveRegion'],
  'importantForAccessibility',
  // These are for browsers. Screen readers on phones know no heading levels and no state of a field, and
  // the error of a field is announced when it appears.
  ...['aria-level', 'aria-describedby', 'aria-invalid', 'aria-readonly'],
])

const KEYBOARD_HEIGHT = 336

const nowhere: Frame = { x: 0, y: 0, width: 0, height: 0, left: 0, top: 0 }

/** The phone's screen: keeps the views that React Native's renderer creates, and sends it their events. */
export class Surface {
  views: View[] = []
  focused?: number
  isKeyboardOpen = false
  readonly camera = new Camera((view) => this.send(view, 'onCameraReady'))
  /** The text in each text field, by the view's tag. */
  readonly typed = new Map<number, string>()

  private frames = new Map<number, Frame>()
  /** How far each scroll view has scrolled, by the view's tag. */
  private readonly scrolled = new Map<number, number>()
  /** The field that the keyboard is open for. It follows `focused` once the script knows the new focus. */
  private typing?: number
  /** How many letters were typed into each text field, by the view's tag. */
  private readonly letters = new Map<number, number>()
  /** The last event of each type that each view sent, so that an unchanged layout is not sent again. */
  private readonly sent = new Map<string, string>()
  private readonly reported = new Set<string>()
  private priority = 32
  private handleEvent?: (handle: unknown, type: string, event: object) => void

  constructor(
    private readonly engine: Engine,
    readonly size: Size,
    readonly insets: Insets,
    private readonly onCommand: (view: View, command: string, args: unknown[]) => void,
    /** Called when the on-screen keyboard opens or closes. */
    private readonly onKeyboard: () => void,
  ) {
    this.engine.global.nativeFabricUIManager = this.renderer()
  }

  /** The upper edge of the on-screen keyboard, or of the screen's lower end while it is closed. */
  get keyboardTop() {
    return this.size.height - (this.isKeyboardOpen ? KEYBOARD_HEIGHT : 0)
  }

  all = () => this.views.flatMap(within)

  /** The frame of a view before scrolling. */
  frameOf = ({ tag }: View) => this.frames.get(tag) ?? nowhere

  /** The upper edge of a view on the screen, after scrolling. */
  topOf(view: View) {
    let { top } = this.frameOf(view)
    for (let outer = this.parentOf(view); outer; outer = this.parentOf(outer))
      top -= this.offsetOf(outer)
    return top
  }

  offsetOf = ({ tag }: View) => this.scrolled.get(tag) ?? 0

  /** The current version of a view, since the renderer replaces views to change them. Undefined if removed. */
  newest = ({ tag }: View) => this.all().find((view) => view.tag === tag)

  /** Measures views, for React Native's renderer and for its elements. */
  readonly geometry = {
    measure: (view: View, done: Work) => {
      this.engine.later(() => {
        const { x, y, width, height, left, top } = this.frameOf(view)
        done(...([x, y, width, height, left, top] as never[]))
      })
    },
    measureInWindow: (view: View, done: Work) => {
      this.engine.later(() => {
        const { left, top, width, height } = this.frameOf(view)
        done(...([left, top, width, height] as never[]))
      })
    },
    measureLayout: (view: View, around: View, _fail: Work, done: Work) => {
      this.engine.later(() => {
        const [own, outer] = [this.frameOf(view), this.frameOf(around)]
        const place = [own.left - outer.left, own.top - outer.top, own.width, own.height]
        done(...(place as never[]))
      })
    },
    isConnected: (view: View) => !!this.newest(view),
  }

  parentOf = ({ tag }: View) =>
    this.all().find(({ children }) => children.some((child) => child.tag === tag))

  /** Sends an event of a native view, such as `topTouchStart`. */
  send({ tag, handle }: View, type: string, event: object = {}) {
    // The renderer may postpone updates after a layout, but not those after a user's action.
    this.priority = type === 'topLayout' ? 32 : 2
    const whole = { target: tag, timeStamp: this.engine.now(), ...event }
    this.engine.guard(() => this.handleEvent!(handle, type, this.engine.given(whole)))
    this.priority = 32
  }

  /** Types one letter at the end of a field's text. With `isFirst` it replaces the text. */
  typeLetter(field: View, letter: string, isFirst = false) {
    const text = (isFirst ? '' : (this.typed.get(field.tag) ?? field.props.text ?? '')) + letter
    const eventCount = (this.letters.get(field.tag) ?? 0) + 1
    this.typed.set(field.tag, text)
    this.letters.set(field.tag, eventCount)
    this.send(field, 'topChange', { text, eventCount })
  }

  /** Runs a command that the client sends to a native view, such as `focus`. */
  command(view: View, command: string, args: unknown[] = []) {
    this.onCommand(view, command, args)
    if (command === 'scrollTo') {
      // Android phones without animations send only this event, and none when the scrolling ends.
      const [x, y] = args
      this.scrolled.set(view.tag, Number(y))
      this.engine.later(() => {
        // On iPhones the indicator of a pull to refresh comes first.
        const content = view.children.at(-1)
        this.send(view, 'topScroll', {
          contentOffset: { x, y },
          contentSize: content ? this.frameOf(content) : nowhere,
          layoutMeasurement: this.frameOf(view),
        })
      })
    }
    if (!isField(view)) return
    const tell = (tag: number | undefined, type: string) => {
      const field = this.all().find((one) => one.tag === tag)
      if (field) this.engine.later(() => this.send(field, type))
    }
    const moveKeyboard = () => this.engine.later(() => this.followFocus(this.focused))
    if (command === 'focus' && this.focused !== view.tag) {
      tell(this.focused, 'topBlur')
      this.focused = view.tag
      // An iPhone opens the keyboard before a field with several lines has the focus.
      if (view.name.includes('Multiline')) moveKeyboard()
      tell(view.tag, 'topFocus')
    }
    if (command === 'blur' && this.focused === view.tag) {
      this.focused = undefined
      tell(view.tag, 'topBlur')
    }
    moveKeyboard()
    if (command === 'setTextAndSelection') {
      const [count, text] = args
      // Native code ignores a text that was set before the latest letter was typed.
      if (text != null && Number(count) >= (this.letters.get(view.tag) ?? 0))
        this.typed.set(view.tag, String(text))
    }
  }

  /** Opens the on-screen keyboard for a field, unless a modal window covers the field. */
  private followFocus(field = this.typing) {
    this.typing = field
    const visible = this.views.flatMap(visibleIn)
    const modal = visible.findLast(({ name, children }) => /Modal/.test(name) && children.length)
    const reached = modal ? visibleIn(modal) : visible
    const isOpen = reached.some(({ tag }) => tag === field)
    if (isOpen === this.isKeyboardOpen) return
    this.isKeyboardOpen = isOpen
    this.onKeyboard()
  }

  private sendOnce(view: View, type: string, event: object = {}) {
    const key = `${view.tag} ${type}`
    const value = JSON.stringify(event)
    if (this.sent.get(key) === value) return
    this.sent.set(key, value)
    this.send(view, type, event)
  }

  private async draw(views: View[]) {
    this.views = views
    const frames = await layOut(views, this.size)
    // The client has drawn newer views during the layout.
    if (this.views !== views) return
    this.frames = frames
    this.moveFocus()
    for (const view of this.all()) {
      const { x, y, width, height } = this.frameOf(view)
      if (view.props.onLayout) this.sendOnce(view, 'topLayout', { layout: { x, y, width, height } })
      if (view.name === 'RNCSafeAreaProvider') {
        const frame = { x: 0, y: 0, ...this.size }
        this.sendOnce(view, 'topInsetsChange', { insets: this.insets, frame })
      }
    }
    this.camera.draw(this.all().find(({ name }) => name.includes('ExpoCamera')))
  }

  /**
   * Focuses new fields that ask for it, and takes the focus from a field whose page was left. Phones do both
   * before they tell the script about the layout.
   */
  private moveFocus() {
    const before = this.focused
    const visible = this.views.flatMap(visibleIn)
    for (const view of visible)
      if (view.props.autoFocus && !this.sent.has(`${view.tag} focus`)) {
        this.sent.set(`${view.tag} focus`, '')
        this.command(view, 'focus')
      }
    if (!visible.some(({ tag }) => tag === this.focused)) {
      const field = this.all().find(({ tag }) => tag === this.focused)
      if (field) this.command(field, 'blur')
      this.focused = undefined
    }
    this.followFocus(this.focused === before ? this.typing : this.focused)
  }

  /**
   * Reports styles and properties that a native view doesn't support. On a real phone the renderer drops them
   * without an error.
   */
  private reportUnsupported({ name, props, handle }: View) {
    if (!checkedViews.includes(name)) return
    const { style, ...own } = handle.pendingProps ?? {}
    const styles = [style]
      .flat(9)
      .reduce<object>((all, one) => ({ ...all, ...(one as object) }), {})
    for (const [kind, given] of Object.entries({ style: styles, property: own }))
      for (const [one, value] of Object.entries(given)) {
        const isSupported = value == null || typeof value === 'function' || one in props
        if (isSupported || harmless.has(one) || this.reported.has(`${name} ${one}`)) continue
        this.reported.add(`${name} ${one}`)
        this.engine.note(`${name} knows no ${kind} "${one}"`)
      }
  }

  private renderer() {
    const changed = (view: View, props: object, children: View[]): View => ({
      ...view,
      children,
      props: { ...view.props, ...props },
    })
    return {
      ...this.geometry,
      createNode: (tag: number, name: string, _root: 1, props: object, handle: View['handle']) => {
        const view: View = { tag, name, handle, props: { ...props }, children: [] }
        this.reportUnsupported(view)
        return view
      },
      cloneNodeWithNewChildren: (view: View, children: View[] = []) => changed(view, {}, children),
      cloneNodeWithNewProps: (view: View, props: object) => changed(view, props, view.children),
      cloneNodeWithNewChildrenAndProps: (view: View, ...news: [object] | [View[], object]) =>
        changed(view, news.at(-1)!, news.length > 1 ? (news[0] as View[]) : []),
      createChildSet: () => [],
      appendChild: (view: View, child: View) => (view.children.push(child), view),
      appendChildToSet: (views: View[], view: View) => void views.push(view),
      completeRoot: (_root: number, views: View[]) => void this.draw(views),
      registerEventHandler: (handle: Surface['handleEvent']) => (this.handleEvent = handle),
      dispatchCommand: (view: View, command: string, args: unknown[]) =>
        this.command(view, command, args),
      setNativeProps() {},
      sendAccessibilityEvent() {},
      setIsJSResponder() {},
      configureNextLayoutAnimation() {},
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 1 << 28,
      unstable_getCurrentEventPriority: () => this.priority,
    }
  }
}
