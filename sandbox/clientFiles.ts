import { readFile, stat } from 'node:fs/promises'
import path from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import type { Answer, Incoming } from './http'

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
}
const compressible = /^(text|application\/(json|wasm)|image\/svg|font\/ttf)/

const noBuild = `<!doctype html><meta charset="utf-8"><title>Rudaza</title>
<p>There is no browser client yet; <code>npm start</code> builds one.</p>`

type Encoding = 'br' | 'gzip' | 'identity'

const compress: Record<Encoding, (bytes: Buffer) => Buffer | Promise<Buffer>> = {
  br: (bytes) =>
    promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: (bytes) => promisify(gzip)(bytes),
  identity: (bytes) => bytes,
}

/** Cache of compressed files. All servers of the process share it, since tests start many of them. */
const compressed = new Map<string, Promise<Buffer>>()

/** Serves the built browser client. */
export class ClientFiles {
  private readonly dir: string

  constructor(dir: string) {
    this.dir = path.resolve(dir)
  }

  async serve({ path: name, headers }: Incoming): Promise<Answer> {
    const file = path.join(this.dir, name || 'index.html')
    const found = file.startsWith(this.dir + path.sep) && (await stat(file).catch(() => null))
    if (!found || !found.isFile())
      return name
        ? { status: 404, body: 'There is no such file' }
        : { status: 503, headers: { 'content-type': 'text/html; charset=utf-8' }, body: noBuild }

    const type = types[path.extname(file)] ?? 'application/octet-stream'
    const accepted = compressible.test(type) ? String(headers['accept-encoding']) : ''
    const encoding = (['br', 'gzip'] as const).find((e) => accepted.includes(e)) ?? 'identity'
    const key = `${encoding} ${found.mtimeMs} ${file}`
    const body = compressed.get(key) ?? readFile(file).then(compress[encoding])
    compressed.set(key, body)
    return {
      headers: {
        'content-type': type,
        'content-encoding': encoding,
        vary: 'accept-encoding',
        // The page has its content policy in a meta tag, where `frame-ancestors` has no effect.
        'content-security-policy': "frame-ancestors 'none'",
        // Without this, a site that opened the client in a window of its own could later lead it elsewhere.
        'cross-origin-opener-policy': 'same-origin',
        // Files with a hash in their name never change.
        'cache-control': /[-.][0-9a-f]{8,}\.\w+$/.test(file)
          ? 'public, max-age=31536000, immutable'
          : 'no-cache',
      },
      body: await body,
    }
  }
}
