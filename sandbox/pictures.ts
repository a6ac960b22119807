import type { Answer, Incoming } from './http'

/** The address of a drawn picture, for rows that name an image: a square mark or a wide banner. */
export const picture = (kind: 'logo' | 'banner', label: string) =>
  `pictures/${kind}/${encodeURIComponent(label)}.svg`

const colours = ['#29519C', '#45A1FF', '#009662', '#DB0D89', '#963D32', '#637599', '#081E42']

const escape = (text: string) => text.replace(/[<>&"]/g, (sign) => `&#${sign.charCodeAt(0)};`)

const initials = (label: string) =>
  label
    .split(/\s+/)
    .slice(0, 2)
    .map((word) => [...word][0] ?? '')
    .join('')
    .toUpperCase()

/** Draws the picture of an address; the same label always gets the same colours. */
export function drawPicture({ path }: Incoming): Answer {
  const [, kind, label = ''] = /^(logo|banner)\/(.+)\.svg$/.exec(path) ?? []
  if (!kind) return { status: 404, body: 'There is no such picture' }
  const seed = [...label].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) >>> 0
  const colour = colours[seed % colours.length]
  const [width, height] = kind === 'logo' ? [200, 200] : [680, 300]
  const text = kind === 'logo' ? initials(label) : label
  const size = kind === 'logo' ? 76 : Math.min(48, 980 / text.length)
  return {
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' },
    body: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">
<rect width="100%" height="100%" fill="${colour}"/>
<circle cx="${width * 0.9}" cy="${height * 0.1}" r="${height * 0.55}" fill="#fff" opacity=".12"/>
<circle cx="${width * 0.05}" cy="${height}" r="${height * 0.4}" fill="#fff" opacity=".1"/>
<text x="50%" y="50%" dy=".35em" text-anchor="middle" fill="#fff" font-family="sans-serif" font-weight="700" font-size="${size}">${escape(text)}</text>
</svg>`,
  }
}
