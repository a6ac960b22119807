import { readFileSync } from 'node:fs'
import { basename } from 'node:path'
import { fontFiles, runsOf } from './layout'
import type { Phone } from './phone'
import { isField, isSwitch, isText, isWindow, shownOf, textOf, type View } from './views'

type Values = Record<string, unknown>

const color = (value: unknown) => {
  if (typeof value !== 'number') return 'none'
  const [alpha, red, green, blue] = [24, 16, 8, 0].map((bits) => (value >>> bits) & 255)
  return `rgb(${red} ${green} ${blue} / ${alpha! / 255})`
}
const escaped = (text: unknown) =>
  String(text)
    .replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`)
    // Most computers have no font with flags: show the country's code instead.
    .replace(/[\u{1F1E6}-\u{1F1FF}]{2}/gu, (flag) => `<small>${codeOf(flag)}</small>`)
const codeOf = (flag: string) =>
  Array.from(flag, (half) => String.fromCharCode(half.codePointAt(0)! - 0x1f1e6 + 65)).join('')
const px = (value: unknown) => (typeof value === 'number' ? `${value}px` : value)
const isSet = ([, value]: [string, unknown]) => value != null && value !== false
const css = (rules: Values) =>
  Object.entries(rules)
    .filter(isSet)
    .map(([name, value]) => `${name}:${/^(opacity|z-index)$/.test(name) ? value : px(value)}`)
    .join(';')

const measured = (name: string, value: unknown) => {
  if (name.startsWith('translate')) return px(value)
  // The animation driver uses radians.
  return name.startsWith('rotate') && typeof value === 'number' ? `${value}rad` : value
}
const transformOf = (list: Values[]) =>
  list
    .flatMap((one) => Object.entries(one))
    .map(([name, value]) =>
      name === 'matrix' ? `matrix3d(${value})` : `${name}(${measured(name, value)})`,
    )
    .join(' ')

// ── Drawings

const shapes: Record<string, string> = {
  RNSVGPath: 'path',
  RNSVGCircle: 'circle',
  RNSVGEllipse: 'ellipse',
  RNSVGRect: 'rect',
  RNSVGLine: 'line',
  RNSVGClipPath: 'clipPath',
  RNSVGDefs: 'defs',
  RNSVGLinearGradient: 'linearGradient',
}
const attributes = 'd cx cy r rx ry x y x1 y1 x2 y2 width height opacity'.split(' ')

/** Converts a gradient's list, in which offsets and colours alternate. */
const stopsOf = (gradient: number[]) =>
  gradient
    .map((value, index) =>
      index % 2 ? `stop-color="${color(value)}"/>` : `<stop offset="${value}" `,
    )
    .join('')

function shape({ name, props, children }: View): string {
  const own = new Set(props.propList as string[] | undefined)
  // `propList` names the properties that the shape sets itself. It inherits the others from its group.
  const brush = (of: 'fill' | 'stroke') => {
    if (!own.has(of)) return
    const { payload, brushRef } = props[of] ?? {}
    return { [of]: brushRef ? `url(#${brushRef})` : color(payload) }
  }
  const caps = ['butt', 'round', 'square']
  const given: Values = {
    ...Object.fromEntries(attributes.map((one) => [one, props[one]])),
    ...brush('fill'),
    ...brush('stroke'),
    'fill-opacity': own.has('fillOpacity') && props.fillOpacity,
    'stroke-opacity': own.has('strokeOpacity') && props.strokeOpacity,
    'stroke-width': own.has('strokeWidth') && props.strokeWidth,
    'stroke-linecap': own.has('strokeLinecap') && caps[props.strokeLinecap],
    transform: props.matrix && `matrix(${props.matrix})`,
    'clip-path': props.clipPath && `url(#${props.clipPath})`,
    id: props.name,
  }
  const written = Object.entries(given).filter(isSet)
  const tag = shapes[name] ?? 'g'
  const inside = props.gradient ? stopsOf(props.gradient) : children.map(shape).join('')
  return `<${tag} ${written.map(([one, value]) => `${one}="${value}"`).join(' ')}>${inside}</${tag}>`
}

// ── Views

const fonts = fontFiles
  .flatMap((file) => {
    const name = basename(file, '.ttf')
    const data = `url(data:font/ttf;base64,${readFileSync(file, 'base64')})`
    return [name, name.replace('_', '')].map(
      (family) => `@font-face{font-family:${family};src:${data}}`,
    )
  })
  .join('')
const style = `${fonts}*{box-sizing:border-box;margin:0;text-rendering:geometricPrecision}div,svg,img{position:absolute}body>div{isolation:isolate}small{font-size:50%}`

/** Converts the phone's screen to an HTML page for a screenshot. Maps, web pages and the camera stay blank. */
export function pictureOf({ surface, animations }: Phone) {
  /** Windows cover all screens, wherever they are in the tree. */
  const windows: string[] = []
  const draw = (view: View, isRtl = false): string => {
    const { name } = view
    const props = { ...view.props, ...animations.styleOf(view.tag) }
    if (props.display === 'none') return ''
    const { x, y, width, height } = surface.frameOf(view)
    const isMirrored = props.direction ? props.direction === 'rtl' : isRtl
    const [start, end] = isMirrored ? ['Right', 'Left'] : ['Left', 'Right']
    const padding = (edge: string) =>
      props[`padding${edge === start ? 'Start' : 'End'}`] ??
      props[`padding${edge}`] ??
      props.paddingHorizontal ??
      props.padding ??
      0
    const border = (edge = '') =>
      props[`border${edge}Width`] &&
      `${props[`border${edge}Width`]}px solid ${color(props[`border${edge}Color`] ?? props.borderColor)}`
    const [gradient] = props.backgroundImage ?? []
    const rules = css({
      ...(isWindow(view) ? { left: 0, top: 0 } : { left: x, top: y }),
      width,
      height,
      opacity: props.opacity,
      'z-index': props.zIndex,
      'background-color': props.backgroundColor != null && color(props.backgroundColor),
      'background-image':
        gradient &&
        `linear-gradient(${gradient.colorStops.map((stop: Values) => `${color(stop.color)} ${stop.position ?? ''}`)})`,
      border: border(),
      'border-top': border('Top'),
      'border-bottom': border('Bottom'),
      'border-radius': props.borderRadius,
      overflow: /hidden|scroll/.test(props.overflow) && 'hidden',
      transform: props.transform && transformOf(props.transform),
      'transform-origin': props.transformOrigin?.map(px).join(' '),
    })
    const line = {
      padding: `${props.paddingTop ?? props.paddingVertical ?? 0}px ${padding('Right')}px 0 ${padding('Left')}px`,
      'text-align':
        { start, end, right: 'right', center: 'center' }[props.textAlign as 'start'] ?? 'left',
    }
    if (name.startsWith('RNSVGSvgView')) {
      const box = `${props.minX} ${props.minY} ${props.vbWidth} ${props.vbHeight}`
      const fit = props.align === 'none' ? 'preserveAspectRatio="none"' : ''
      return `<svg viewBox="${box}" ${fit} style="${rules}">${view.children.map(shape).join('')}</svg>`
    }
    if (name.includes('Image')) {
      const source = [props.source ?? props.src].flat()[0]?.uri ?? ''
      return `<img alt="" src="${escaped(source)}" style="${rules};object-fit:${props.resizeMode ?? 'cover'}">`
    }
    if (isSwitch(view)) {
      const ground = (props.on ?? props.value) ? 'green' : 'gray'
      return `<div style="${rules};border-radius:99px;background:${ground}"></div>`
    }
    if (isText(view)) {
      const runs = runsOf(view).map(({ text, style }) => {
        const font = { 'font-family': style.fontFamily, 'font-size': style.fontSize }
        return `<span style="${css({ ...font, color: color(style.color) })}">${escaped(text)}</span>`
      })
      const wrapping = { 'line-height': props.lineHeight, 'white-space': 'pre-wrap' }
      const isArabic = /[\u0600-\u06FF]/.test(textOf(view))
      return `<div dir="${isArabic ? 'rtl' : 'ltr'}" style="${rules};${css({ ...line, ...wrapping })}">${runs.join('')}</div>`
    }
    if (isField(view)) {
      const text = surface.typed.get(view.tag) || props.text
      const font = { 'font-family': props.fontFamily, 'font-size': props.fontSize }
      const ink = color(text ? props.color : props.placeholderTextColor)
      const shown = props.secureTextEntry && text ? '•'.repeat(text.length) : text
      return `<div style="${rules};${css({ ...line, ...font, color: ink, 'line-height': height })}">${escaped(shown || props.placeholder || '')}</div>`
    }
    // Reserves the place of a window below those that are inside it.
    const layer = isWindow(view) ? windows.push('') - 1 : undefined
    const children = shownOf(view).map((child) => draw(child, isMirrored))
    const drawn = `<div style="${rules}">${children.join('')}</div>`
    if (layer === undefined) return drawn
    windows[layer] = drawn
    return ''
  }
  const views = surface.views.map((view) => draw(view))
  return `<!doctype html><meta charset="utf-8"><style>${style}</style>${[...views, ...windows].join('')}`
}
