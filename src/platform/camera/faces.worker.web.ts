import type { FaceResult, Human } from '@vladmandic/human'

const page = self as unknown as {
  Human: { default: typeof Human; Human: typeof Human }
  importScripts(address: string): void
  onmessage: (event: MessageEvent<ImageData | undefined>) => void
  postMessage(answer: unknown): void
}

const off = { enabled: false }

const load = async () => {
  // It looks for the browser's functions here first, then in `process`, which the bundler makes up.
  Object.assign(self, { global: self })
  page.importScripts('/readers/human.js')
  const human = new page.Human.Human({
    backend: 'wasm',
    wasmPath: '/readers/',
    modelBasePath: '/readers/',
    cacheModels: false,
    cacheSensitivity: 0,
    debug: false,
    filter: off,
    gesture: off,
    body: off,
    hand: off,
    object: off,
    face: {
      detector: { maxDetected: 3, skipFrames: 0, skipTime: 0, rotation: false, square: true },
      iris: off,
      description: off,
      emotion: off,
      antispoof: off,
      liveness: off,
    },
  })
  await human.load()
  return human
}
const loaded = load()

page.onmessage = async ({ data }) => {
  try {
    const human = await loaded
    if (!data) return page.postMessage({ faces: [] })
    const { face, error } = await human.detect(data)
    if (error) throw new Error(error)
    page.postMessage({
      faces: face.map(({ box, mesh, rotation }: FaceResult) => ({ box, mesh, rotation })),
    })
  } catch (error) {
    page.postMessage({ error: String(error) })
  }
}
