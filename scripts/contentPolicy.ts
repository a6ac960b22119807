import { createHash } from 'node:crypto'

/** The settings with URLs of pictures. */
const pictureSettings = ['APP_URL', 'MAP_TILES_URL']
/** The settings with URLs that the client sends requests to: every `_URL` except that of the map tiles. */
const isCalled = (name: string) => name.endsWith('_URL') && name !== 'MAP_TILES_URL'

const originsOf = (settings: Record<string, string>, names: string[]) =>
  [...new Set(names.flatMap((name) => /^https?:\/\/[^/]+/.exec(settings[name] ?? '') ?? []))].join(
    ' ',
  )

/**
 * Adds a content security policy to the page, so that it runs no foreign scripts and sends no data to other
 * servers. Inline scripts are allowed by their hashes.
 */
export function withContentPolicy(page: string, settings: Record<string, string>) {
  const scripts = [...page.matchAll(/<script>([^]*?)<\/script>/g)].map(
    ([, script = '']) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`,
  )
  const pictures = originsOf(settings, pictureSettings)
  const policy = [
    "default-src 'self'",
    `script-src 'self' ${scripts.join(' ')}`,
    "style-src 'self' 'unsafe-inline'",
    `connect-src 'self' blob: data: ${originsOf(settings, Object.keys(settings).filter(isCalled))}`,
    `img-src 'self' blob: data: ${pictures}`,
    `media-src 'self' blob: ${pictures}`,
    "object-src 'none'",
    "base-uri 'none'",
    "form-action 'none'",
  ]
  const tag = `<meta http-equiv="Content-Security-Policy" content="${policy.join('; ')}" />`
  return page.replace('<head>', `<head>${tag}`)
}
