import { createHash } from 'node:crypto'

/** The addresses outside the page's own that the client calls, and those that it shows pictures from. */
const called = [
  'API_URL',
  'APP_URL',
  'PUBLIC_IP_URL',
  'GEO_IP_URL',
  'REMOTE_CONFIG_URL',
  'ANALYTICS_URL',
]
const shown = ['APP_URL', 'MAP_TILES_URL']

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
    `connect-src 'self' blob: data: ${originsOf(settings, called)}`,
    `img-src 'self' blob: data: ${pictures}`,
    `media-src 'self' blob: ${pictures}`,
    "object-src 'none'",
    "base-uri 'none'",
    "form-action 'none'",
  ]
  const tag = `<meta http-equiv="Content-Security-Policy" content="${policy.join('; ')}" />`
  return page.replace('<head>', `<head>${tag}`)
}
