import { globSync } from 'node:fs'
import { createRequire } from 'node:module'
import { basename, join } from 'node:path'
import { loadYoga, type Node } from 'yoga-layout/load'
import { isField, isText, isWindow, type View } from './views'

export type Size = { width: number; height: number }
/** The position and size of a view: `x` and `y` relative to its parent, `left` and `top` to the screen. */
export type Frame = Size & { x: number; y: number; left: number; top: number }

// ── Texts, measured in the client's own fonts

type Style = Record<string, unknown> & {
  fontFamily?: string
  fontSize?: number
  lineHeight?: number
}
type Font = {
  postscriptName: string
  unitsPerEm: number
  ascent: number
  descent: number
  layout(text: string): { advanceWidth: number }
}
// The package has no type definitions.
const fontkit: { openSync(file: string): Font } = createRequire(__filename)('fontkit')

export const fontFiles = globSync(join(__dirname, '../../src/assets/fonts/*.ttf'))
const fonts = new Map<string, Font>()
for (const file of fontFiles) {
  const font = fontkit.openSync(file)
  // Android names a font after its file, iOS after the name inside it.
  fonts.set(basename(file, '.ttf'), font).set(font.postscriptName, font)
}
const usual = [...fonts.values()][0]!

const widths = new Map<string, number>()
function widthOf(text: string, font: Font, size: number) {
  const key = `${font.postscriptName} ${text}`
  const width = widths.get(key) ?? font.layout(text).advanceWidth / font.unitsPerEm
  widths.set(key, width)
  return width * size
}

const inherited = ['fontFamily', 'fontSize', 'lineHeight', 'color']

/** Splits a text into runs with one style each. */
export function runsOf(view: View, outer: Style = {}): { text: string; style: Style }[] {
  const own = inherited.filter((name) => view.props[name] != null)
  const style = { ...outer, ...Object.fromEntries(own.map((name) => [name, view.props[name]])) }
  if (view.name === 'RCTRawText') return [{ text: view.props.text ?? '', style }]
  return view.children.flatMap((child) => runsOf(child, style))
}

function measure(view: View, most: number) {
  const lines = [{ width: 0, height: 0 }]
  for (const { text, style } of runsOf(view)) {
    const font = fonts.get(style.fontFamily ?? '') ?? usual
    const size = style.fontSize ?? 14
    const height = style.lineHeight ?? ((font.ascent - font.descent) / font.unitsPerEm) * size
    for (const word of text.split(/(\n|[^\S\n]+)/)) {
      const width = widthOf(word, font, size)
      const isFull = lines.at(-1)!.width + width > most + 0.5 && word.trim() && lines.at(-1)!.width
      if (isFull || word.includes('\n')) lines.push({ width: 0, height })
      const line = lines.at(-1)!
      line.width += word.includes('\n') ? 0 : width
      line.height = Math.max(line.height, height)
    }
  }
  const shown = lines.slice(0, view.props.numberOfLines || undefined)
  return {
    width: Math.min(Math.max(...shown.map(({ width }) => width)), most),
    height: shown.reduce((sum, { height }) => sum + height, 0),
  }
}

// ── Views, laid out by Yoga, the layout engine of React Native

/** Sizes of views that native code determines. */
const natives: Record<string, Size> = {
  AndroidSwitch: { width: 52, height: 32 },
  RCTSwitch: { width: 51, height: 31 },
  RNDateTimePicker: { width: 320, height: 216 },
}

const sizes = ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'flexBasis']
const numbers = ['flex', 'flexGrow', 'flexShrink', 'aspectRatio']
/** Styles whose values are keywords, with the prefix of Yoga's constants for them. */
const words = {
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  position: 'POSITION_TYPE',
  display: 'DISPLAY',
  overflow: 'OVERFLOW',
  justifyContent: 'JUSTIFY',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  alignContent: 'ALIGN',
  direction: 'DIRECTION',
}
const edges = ['', 'Left', 'Top', 'Right', 'Bottom', 'Start', 'End', 'Horizontal', 'Vertical']
const gaps = { gap: 'ALL', rowGap: 'ROW', columnGap: 'COLUMN' }

const capital = (name: string) => name[0]!.toUpperCase() + name.slice(1)
const loading = loadYoga()

/** Lays out the views, and returns their frames by the views' tags. */
export async function layOut(views: View[], screen: Size) {
  const yoga = await loading
  const constant = (name: string) => yoga[name as keyof typeof yoga] as number
  const config = yoga.Config.create()
  config.setPointScaleFactor(3)

  const build = (view: View): Node => {
    const { props } = view
    const node = yoga.Node.create(config)
    // Calls a setter by its name, which Yoga's types don't allow.
    const set = (name: string, ...values: unknown[]) =>
      (node as unknown as Record<string, (...values: unknown[]) => void>)[`set${name}`]!(...values)
    for (const [name, group] of Object.entries(words)) {
      if (props[name] == null) continue
      const word = String(props[name]).replace('-', '_').toUpperCase().replace('NOWRAP', 'NO_WRAP')
      const value = constant(`${group}_${word}`) ?? constant(`${group}_FLEX_${word}`)
      if (value !== undefined) set(name === 'position' ? 'PositionType' : capital(name), value)
    }
    for (const name of sizes) if (props[name] != null) set(capital(name), props[name])
    for (const name of numbers) if (props[name] != null) set(capital(name), Number(props[name]))
    for (const edge of edges) {
      const at = constant(`EDGE_${edge.toUpperCase() || 'ALL'}`)
      const border = props[`border${edge}Width`]
      const place = props[edge ? edge.toLowerCase() : 'inset']
      if (props[`margin${edge}`] != null) set('Margin', at, props[`margin${edge}`])
      if (props[`padding${edge}`] != null) set('Padding', at, props[`padding${edge}`])
      if (border != null) set('Border', at, border)
      // Some native views have a boolean property with the same name.
      if (place != null && place !== true) set('Position', at, place)
    }
    for (const [name, gutter] of Object.entries(gaps))
      if (props[name] != null) set('Gap', constant(`GUTTER_${gutter}`), props[name])
    if (view.name === 'RCTScrollView') set('Overflow', yoga.OVERFLOW_SCROLL)
    if (isWindow(view)) {
      set('PositionType', yoga.POSITION_TYPE_ABSOLUTE)
      set('Width', screen.width)
      set('Height', screen.height)
    }

    const native = natives[view.name]
    if (isText(view)) node.setMeasureFunc((width, mode) => measure(view, mode ? width : Infinity))
    else if (isField(view))
      node.setMeasureFunc((width) => ({ width: width || 0, height: (props.fontSize ?? 14) * 1.4 }))
    else if (native) node.setMeasureFunc(() => native)
    else view.children.forEach((child, index) => node.insertChild(build(child), index))
    return node
  }

  const root = yoga.Node.create(config)
  views.forEach((view, index) => root.insertChild(build(view), index))
  root.calculateLayout(screen.width, screen.height, yoga.DIRECTION_LTR)

  const frames = new Map<number, Frame>()
  const place = (view: View, node: Node, left: number, top: number) => {
    const { left: x, top: y, width, height } = node.getComputedLayout()
    const frame = { x, y, width, height, left: left + x, top: top + y }
    if (isWindow(view)) Object.assign(frame, { left: 0, top: 0 })
    frames.set(view.tag, frame)
    view.children.forEach((child, index) => {
      // The spans inside a text are not laid out separately, so they get the frame of the text.
      if (node.getChildCount()) place(child, node.getChild(index), frame.left, frame.top)
      else frames.set(child.tag, frame)
    })
  }
  views.forEach((view, index) => place(view, root.getChild(index), 0, 0))
  root.freeRecursive()
  config.free()
  return frames
}
