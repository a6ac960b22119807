import type { Engine, Work } from './engine'
import { layOut, type Frame, type Size } from './layout'
import { isField, within, type View } from './views'

export type Insets = Record<'top' | 'right' | 'bottom' | 'left', number>

/** Others are drawn by packages, which hand down to their views more than those take. */
const ours = ['RCTView', 'RCTText']

/** Properties that our views may leave out. */
const harmless = new Set([
  ...['children', 'ref'],
  // One system has these, and the other has another name for them.
  ...['accessibilityElementsHidden', 'accessibilityViewIsModal', 'accessibilityLiveRegion'],
  'importantForAccessibility',
  // Phones have headings without levels, and say what is wrong with a field as it comes up.
  ...['aria-level', 'aria-describedby', 'aria-invalid', 'aria-readonly'],
])

const nowhere: Frame = { x: 0, y: 0, width: 0, height: 0, left: 0, top: 0 }

/** The phone's screen: holds the views that React Native's renderer makes, and sends it their events. */
export class Surface {
  views: View[] = []
  focused?: number
  /** What stands in each field, by its tag. */
  readonly typed = new Map<number, string>()

  private frames = new Map<number, Frame>()
  private readonly letters = new Map<number, number>()
  private readonly told = new Map<string, string>()
  private readonly unknown = new Set<string>()
  private priority = 32
  private handleEvent?: (handle: unknown, type: string, event: object) => void

  constructor(
    private readonly engine: Engine,
    readonly size: Size,
    readonly insets: Insets,
    private readonly onCommand: (view: View, command: string, args: unknown[]) => void,
  ) {
    this.engine.global.nativeFabricUIManager = this.renderer()
  }

  all = () => this.views.flatMap(within)

  frameOf = ({ tag }: View) => this.frames.get(tag) ?? nowhere

  /** The newest form of a view, unless it has gone. */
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

  /** An event of a native view, such as `topTouchStart`. */
  send({ tag, handle }: View, type: string, event: object = {}) {
    // A layout may wait; whatever the holder does may not.
    this.priority = type === 'topLayout' ? 32 : 2
    const whole = { target: tag, timeStamp: this.engine.now(), ...event }
    this.engine.guard(() => this.handleEvent!(handle, type, this.engine.given(whole)))
    this.priority = 32
  }

  /** Types one letter after what stands in the field, or begins anew. */
  typeLetter(field: View, letter: string, isFirst = false) {
    const text = (isFirst ? '' : (this.typed.get(field.tag) ?? field.props.text ?? '')) + letter
    const eventCount = (this.letters.get(field.tag) ?? 0) + 1
    this.typed.set(field.tag, text)
    this.letters.set(field.tag, eventCount)
    this.send(field, 'topChange', { text, eventCount })
  }

  /** What the client asks of one view, such as to take the focus. */
  command(view: View, command: string, args: unknown[] = []) {
    this.onCommand(view, command, args)
    if (command === 'scrollTo') {
      // An Android without animations sends this event alone, and none for the end.
      const [x, y] = args
      this.engine.later(() => this.send(view, 'topScroll', { contentOffset: { x, y } }))
    }
    if (!isField(view)) return
    const tell = (tag: number | undefined, type: string) => {
      const field = this.all().find((one) => one.tag === tag)
      if (field) this.engine.later(() => this.send(field, type))
    }
    if (command === 'focus' && this.focused !== view.tag) {
      tell(this.focused, 'topBlur')
      this.focused = view.tag
      tell(view.tag, 'topFocus')
    }
    if (command === 'blur' && this.focused === view.tag) {
      this.focused = undefined
      tell(view.tag, 'topBlur')
    }
    if (command === 'setTextAndSelection') {
      const [count, text] = args
      // Native code leaves out what was said before the newest letter.
      if (text != null && Number(count) >= (this.letters.get(view.tag) ?? 0))
        this.typed.set(view.tag, String(text))
    }
  }

  private sendOnce(view: View, type: string, event: object = {}) {
    const key = `${view.tag} ${type}`
    const value = JSON.stringify(event)
    if (this.told.get(key) === value) return
    this.told.set(key, value)
    this.send(view, type, event)
  }

  private async draw(views: View[]) {
    this.views = views
    const frames = await layOut(views, this.size)
    // Something newer was drawn meanwhile.
    if (this.views !== views) return
    this.frames = frames
    for (const view of this.all()) {
      const { x, y, width, height } = this.frameOf(view)
      if (view.props.onLayout) this.sendOnce(view, 'topLayout', { layout: { x, y, width, height } })
      if (view.name === 'RNCSafeAreaProvider') {
        const frame = { x: 0, y: 0, ...this.size }
        this.sendOnce(view, 'topInsetsChange', { insets: this.insets, frame })
      }
      if (view.name.includes('ExpoCamera'))
        setTimeout(() => this.sendOnce(view, 'onCameraReady'), 100)
      if (view.props.autoFocus && !this.told.has(`${view.tag} focus`)) {
        this.told.set(`${view.tag} focus`, '')
        this.command(view, 'focus')
      }
    }
  }

  /** The renderer leaves out what the native view doesn't know, and nothing on a phone says so. */
  private noteUnknown({ name, props, handle }: View) {
    if (!ours.includes(name)) return
    const { style, ...own } = handle.pendingProps ?? {}
    const styles = [style]
      .flat(9)
      .reduce<object>((all, one) => ({ ...all, ...(one as object) }), {})
    for (const [kind, given] of Object.entries({ style: styles, property: own }))
      for (const [one, value] of Object.entries(given)) {
        const isKnown = value == null || typeof value === 'function' || one in props
        if (isKnown || harmless.has(one) || this.unknown.has(`${name} ${one}`)) continue
        this.unknown.add(`${name} ${one}`)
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
        this.noteUnknown(view)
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
