import { drawings } from './drawings'
import type { Answer, Incoming } from './http'
import { pngOf } from './pngOf'

/** The two colours of a background's gradient. */
const tones = {
  blue: ['#45A1FF', '#29519C'],
  navy: ['#29519C', '#081E42'],
  pink: ['#DB0D89', '#7A1471'],
  green: ['#00B377', '#00694F'],
  sky: ['#8CC6FF', '#45A1FF'],
} as const
export type Tone = keyof typeof tones

/** The sizes of pictures, in pixels. */
const shapes = {
  banner: [840, 360],
  poster: [720, 1280],
  tile: [400, 400],
  card: [856, 540],
} as const

const logoColours = ['#29519C', '#45A1FF', '#009662', '#DB0D89', '#963D32', '#637599', '#081E42']

/** URL of a company's logo, which shows its initials. */
export const logo = (name: string) => `pictures/logo/${encodeURIComponent(name)}.svg`

/** URL of an icon from the icon set that the client uses, such as "hand-coins". */
export const icon = (name: string) => `pictures/icon/${name}.svg`

/**
 * URL of a picture without text, so that it fits both languages. It shows one of our drawings, or up to three
 * icons with the most important one first.
 */
export const scene = (shape: keyof typeof shapes, tone: Tone, ...things: string[]) =>
  `pictures/${shape}/${tone}/${things.join('+')}.svg`

export const escape = (text: string) =>
  text.replace(/[<>&"]/g, (sign) => `&#${sign.charCodeAt(0)};`)

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice">${content}</svg>`

type Element = [tag: string, attributes: Record<string, string | number>]

/** The SVG elements of an icon, which is 24 by 24. Null if there is no icon of that name. */
async function lines(name: string) {
  if (!/^[a-z0-9-]+$/.test(name)) return null
  const file: { default: Element[] } | null = await import(
    `lucide/dist/esm/icons/${name}.mjs`
  ).catch(() => null)
  return file?.default
    .map(([tag, attributes]) => {
      const written = Object.entries(attributes).map(([key, value]) => `${key}="${value}"`)
      return `<${tag} ${written.join(' ')}/>`
    })
    .join('')
}

const stroke = (colour: string, width = 2) =>
  `fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`

function drawLogo(name: string) {
  const sum = [...name].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) >>> 0
  const words = name.split(/\s+/).slice(0, 2)
  const initials = words.map((word) => [...word][0] ?? '').join('')
  return svg(
    200,
    200,
    `<rect width="200" height="200" fill="${logoColours[sum % logoColours.length]}"/>
<circle cx="180" cy="20" r="110" fill="#fff" opacity=".12"/>
<text x="100" y="100" dy=".35em" text-anchor="middle" fill="#fff" font-family="sans-serif" font-weight="700" font-size="76">${escape(initials.toUpperCase())}</text>`,
  )
}

/** Translucent tiles with one icon each. The first one is larger and in front. */
async function drawTiles(names: string[]) {
  const [main, ...others] = await Promise.all(names.map(lines))
  if (!main || others.includes(null) || others.includes(undefined)) return null
  const tile = (content: string, place: string, size: number, opacity: number) =>
    `<g transform="${place}" opacity="${opacity}">
<rect x="${-size / 2}" y="${-size / 2}" width="${size}" height="${size}" rx="${size * 0.28}" fill="#fff" fill-opacity=".18" stroke="#fff" stroke-opacity=".4" stroke-width="2"/>
<g transform="scale(${size / 44}) translate(-12 -12)" ${stroke('#fff', 1.6)}>${content}</g></g>`
  const places = ['translate(-148 26) rotate(-12)', 'translate(148 26) rotate(12)']
  return (
    others.map((content, index) => tile(content!, places[index]!, 118, 0.75)).join('') +
    `<circle r="104" fill="#fff" opacity=".1"/>${tile(main, '', 168, 1)}`
  )
}

async function drawScene(shape: keyof typeof shapes, tone: Tone, things: string[]) {
  const [name = ''] = things
  const drawing = Object.hasOwn(drawings, name) ? drawings[name] : null
  const content = drawing ?? (await drawTiles(things))
  if (!content) return null
  const [width, height] = shapes[shape]
  const [light, dark] = tones[tone]
  // Width and height of the content, with a margin.
  const [across, down] = drawing ? [420, 300] : things.length > 1 ? [460, 250] : [260, 250]
  const scale = Math.min(width / across, height / down)
  return svg(
    width,
    height,
    `<defs><linearGradient id="back" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs>
<rect width="100%" height="100%" fill="url(#back)"/>
<g fill="#fff"><circle cx="${width * 0.94}" cy="${height * 0.06}" r="${height * 0.36}" opacity=".08"/>
<circle cx="${width * 0.94}" cy="${height * 0.06}" r="${height * 0.22}" opacity=".08"/>
<path d="M0 ${height * 0.8}Q${width * 0.25} ${height * 0.62} ${width * 0.5} ${height * 0.82}T${width} ${height * 0.74}V${height}H0z" opacity=".08"/>
<path d="M0 ${height * 0.93}Q${width * 0.3} ${height * 0.78} ${width * 0.6} ${height * 0.92}T${width} ${height * 0.86}V${height}H0z" opacity=".1"/></g>
<g transform="translate(${width / 2} ${height / 2}) scale(${scale})">${content}</g>`,
  )
}

async function draw(path: string) {
  const [, kind = '', name = ''] = /^(\w+)\/(.+)\.svg$/.exec(path) ?? []
  if (kind === 'logo') return drawLogo(name)
  if (kind === 'icon') {
    const content = await lines(name)
    return content && svg(24, 24, `<g ${stroke('#29519C', 1.8)}>${content}</g>`)
  }
  const [tone = '', things = ''] = name.split('/')
  if (!Object.hasOwn(shapes, kind) || !Object.hasOwn(tones, tone)) return null
  return drawScene(kind as keyof typeof shapes, tone as Tone, things.split('+'))
}

/** Draws the picture that a URL describes. */
export async function drawPicture({ path, headers }: Incoming): Promise<Answer> {
  const body = await draw(path)
  if (!body) return { status: 404, body: 'There is no such picture' }
  // Browsers name SVG or HTML in `accept`. Phones don't, and can't draw SVG.
  const isForBrowser = /svg|html/.test(headers.accept ?? '')
  return {
    headers: {
      'content-type': isForBrowser ? 'image/svg+xml' : 'image/png',
      'cache-control': 'public, max-age=86400',
      vary: 'accept',
    },
    body: isForBrowser ? body : await pngOf(body),
  }
}
