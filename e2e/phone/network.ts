import { randomUUID } from 'node:crypto'
import { MIDDLEWARE } from '../../scripts/buildPhone'
import type { Phone } from './phone'

type Part = { fieldName: string; string?: string; uri: string; name?: string; type?: string }
type Content = { string?: string; base64?: string; blob?: BlobData; formData?: Part[] }
type BlobData = { blobId: string; offset: number; size: number; type?: string }
type Request = {
  method: string
  url: string
  headers: Record<string, string> | [string, string][]
  data: Content
  responseType: string
}

/** Simulates the native modules that send requests and store blobs. */
export class Network {
  private readonly blobs = new Map<string, Buffer>()
  private readonly running = new Map<number, AbortController>()
  private last = 0

  constructor(
    private readonly phone: Phone,
    private readonly server: string,
  ) {}

  private bytesOf = ({ blobId, offset, size }: BlobData) =>
    this.blobs.get(blobId)!.subarray(offset, offset + size)

  private keep(bytes: Buffer) {
    const blobId = randomUUID()
    this.blobs.set(blobId, bytes)
    return { blobId, offset: 0, size: bytes.length }
  }

  private bodyOf({ string, base64, blob, formData }: Content) {
    if (blob) return this.bytesOf(blob)
    if (base64 !== undefined) return Buffer.from(base64, 'base64')
    if (!formData) return string
    const form = new FormData()
    for (const { fieldName, string: text, uri, name, type } of formData) {
      const file = this.phone.storage.files.get(uri)
      if (text !== undefined) form.append(fieldName, text)
      else if (file) form.append(fieldName, new Blob([new Uint8Array(file)], { type }), name)
      else throw new Error(`There is no file ${uri}`)
    }
    return form
  }

  get isBusy() {
    return this.running.size > 0
  }

  private async ask(id: number, { method, url, headers, data, responseType }: Request) {
    const tell = (name: string, ...args: unknown[]) =>
      this.phone.engine.later(() => this.phone.emit(name, [id, ...args]))
    const control = new AbortController()
    this.running.set(id, control)
    try {
      let bytes = this.phone.storage.files.get(url)
      if (!bytes) {
        if (this.phone.settings.isOffline) throw new Error('offline')
        if (!url.startsWith(MIDDLEWARE)) {
          this.phone.engine.note(`The client asked ${url}`)
          throw new Error('unknown server')
        }
        const address = url.replace(MIDDLEWARE, this.server)
        const body = this.bodyOf(data) as BodyInit
        const response = await fetch(address, { method, headers, body, signal: control.signal })
        const answered = Object.fromEntries(response.headers)
        tell('didReceiveNetworkResponse', response.status, answered, url)
        bytes = Buffer.from(await response.arrayBuffer())
      }
      tell('didReceiveNetworkData', responseType === 'blob' ? this.keep(bytes) : bytes.toString())
      tell('didCompleteNetworkResponse', '', false)
    } catch (error) {
      tell('didCompleteNetworkResponse', String(error), false)
    }
    this.running.delete(id)
  }

  readonly modules = {
    Networking: {
      sendRequest: (...args: unknown[]) => {
        if (this.phone.os === 'ios') {
          const [request, done] = args as [Request, (id: number) => void]
          done(++this.last)
          return void this.ask(this.last, request)
        }
        const [method, url, id, headers, data, responseType] = args
        void this.ask(id as number, { method, url, headers, data, responseType } as Request)
      },
      abortRequest: (id: number) => this.running.get(id)?.abort(),
    },
    BlobModule: {
      getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' }),
      createFromParts: (parts: { type: string; data: never }[], id: string) => {
        const bytes = parts.map(({ type, data }) =>
          type === 'string' ? Buffer.from(data) : this.bytesOf(data),
        )
        this.blobs.set(id, Buffer.concat(bytes))
      },
      release: (id: string) => void this.blobs.delete(id),
    },
    FileReaderModule: {
      readAsText: (blob: BlobData) => this.bytesOf(blob).toString(),
      readAsDataURL: (blob: BlobData) =>
        `data:${blob.type};base64,${this.bytesOf(blob).toString('base64')}`,
    },
  }
}
