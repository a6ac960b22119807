import type { Phone } from './phone'

type Done = (result: object) => void
type Animation = { frames?: number[]; iterations: number; toValue?: number }
type Step = { property: string } & (
  { type: 'static'; value: unknown } | { type: 'animated'; nodeTag: number }
)

/** React Native describes an animation as a graph of nodes, from the animated value to the view's props. */
type Node =
  | { type: 'value'; value: number; offset: number }
  | { type: 'interpolation'; inputRange: number[]; outputRange: number[]; from?: number }
  | { type: 'transform'; transforms: Step[] }
  | { type: 'style'; style: Record<string, number> }
  | { type: 'props'; props: { style?: number } }

/** Android receives a batch of calls as one flat list: the index of a method here, then its arguments. */
const orders: [name: string, values: number][] = [
  ['', 0],
  ['createAnimatedNode', 2],
  ['updateAnimatedNodeConfig', 2],
  ['getValue', 1],
  ['startListeningToAnimatedNodeValue', 1],
  ['stopListeningToAnimatedNodeValue', 1],
  ['connectAnimatedNodes', 2],
  ['disconnectAnimatedNodes', 2],
  ['startAnimatingNode', 3],
  ['stopAnimation', 1],
  ['setAnimatedNodeValue', 2],
  ['setAnimatedNodeOffset', 2],
  ['flattenAnimatedNodeOffset', 1],
  ['extractAnimatedNodeOffset', 1],
  ['connectAnimatedNodeToView', 2],
  ['disconnectAnimatedNodeFromView', 2],
  ['restoreDefaultValues', 1],
  ['dropAnimatedNode', 1],
  ['addAnimatedEventToView', 3],
  ['removeAnimatedEventFromView', 3],
  ['addListener', 1],
  ['removeListener', 1],
]

/** Simulates the native animation driver. Pictures show the final state of a running animation. */
export class Animations {
  private readonly nodes = new Map<number, Node>()
  private readonly views = new Map<number, number>()
  private readonly running = new Map<number, () => void>()

  constructor(private readonly phone: Phone) {}

  /** The animated part of a view's style. */
  styleOf(view: number) {
    const node = this.views.get(view)
    return (node === undefined ? {} : this.valueOf(node)) as Record<string, unknown>
  }

  private valueOf(tag: number): unknown {
    const node = this.nodes.get(tag)
    if (node?.type === 'value') return node.value + node.offset
    if (node?.type === 'props') return node.props.style ? this.valueOf(node.props.style) : {}
    if (node?.type === 'style')
      return Object.fromEntries(
        Object.entries(node.style).map(([name, one]) => [name, this.valueOf(one)]),
      )
    if (node?.type === 'transform')
      return node.transforms.map((step) => ({
        [step.property]: step.type === 'static' ? step.value : this.valueOf(step.nodeTag),
      }))
    if (node?.type === 'interpolation') {
      const value = this.valueOf(node.from!) as number
      const { inputRange: input, outputRange: output } = node
      const end = Math.max(1, input.findIndex((one) => one >= value) || 1)
      const [low, high] = [input[end - 1]!, input[end]!]
      return output[end - 1]! + ((value - low) / (high - low)) * (output[end]! - output[end - 1]!)
    }
  }

  /** The methods of the native module. */
  readonly module = {
    createAnimatedNode: (tag: number, node: Node) => void this.nodes.set(tag, { ...node }),
    connectAnimatedNodes: (parent: number, child: number) => {
      const node = this.nodes.get(child)
      if (node?.type === 'interpolation') node.from = parent
    },
    connectAnimatedNodeToView: (tag: number, view: number) => void this.views.set(view, tag),
    setAnimatedNodeValue: (tag: number, value: number) => this.set(tag, value),

    startAnimatingNode: (id: number, tag: number, animation: Animation, done?: Done) => {
      if (animation.iterations < 0) return
      const { engine, emit } = this.phone
      const value = animation.toValue ?? 0
      this.set(tag, value)
      const end = (finished = true) => {
        clearTimeout(timer)
        const result = { animationId: id, finished, value }
        if (done) engine.later(() => done(engine.given(result)))
        else emit('onNativeAnimatedModuleAnimationFinished', [result])
      }
      const timer = setTimeout(end, (animation.frames?.length ?? 20) * 16)
      this.running.set(id, () => end(false))
    },
    stopAnimation: (id: number) => this.running.get(id)?.(),

    queueAndExecuteBatchedOperations: (list: unknown[]) => {
      const module: Record<string, unknown> = this.module
      for (let at = 0; at < list.length;) {
        const [name, values] = orders[list[at] as number]!
        const act = module[name] as ((...given: unknown[]) => void) | undefined
        act?.(...list.slice(at + 1, at + 1 + values))
        at += 1 + values
      }
    },
  }

  private set(tag: number, value: number) {
    const node = this.nodes.get(tag)
    if (node?.type === 'value') node.value = value
  }
}
