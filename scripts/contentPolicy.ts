import { createHash } from 'node:crypto'

/** Settings with the addresses that the client shows pictures from. */
const shown = ['APP_URL', 'MAP_TILES_URL']
/** Settings with the addresses that it calls: every `_URL` but the map's pictures. */
const isCalled = (name: string) => name.endsWith('_URL') && name !== 'MAP_TILES_URL'

const originsOf = (settings: Record<string, string>, names: string[]) =>
  [...new Set(names.flatMap((name) => /^https?:\/\/[^/]+/.exec(settings[name] ?? '') ?? []))].join(
    ' ',
  )

/**
 * Writes into the page what it may load, so that nothing foreign runs or learns what the client
 * holds. Scripts in the page itself are known by their content.
 */
export function withContentPolicy(page: string, settings: Record<string, string>) {
  const scripts = [...page.matchAll(/<script>([^]*?)<\/script>/g)].map(
    ([, script = '']) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`,
  )
  const pictures = originsOf(settings, shown)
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
