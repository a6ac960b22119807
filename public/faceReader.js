/* global Human, importScripts */
// Finds faces on a thread of its own: a third of a second a frame would make the page stutter. It is no
// module of the client, whose bundler leaves threads out.

const off = { enabled: false }

const load = async () => {
  importScripts('/readers/human.js')
  const human = new Human.Human({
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
      detector: { maxDetected: 3, skipFrames: 0, skipTime: 0, rotation: false },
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

/** Answers each picture with its faces; without one, it says that it is ready. */
onmessage = async ({ data }) => {
  try {
    const human = await loaded
    const { face = [], error } = data ? await human.detect(data) : {}
    if (error) throw new Error(error)
    postMessage({ faces: face.map(({ box, mesh, rotation }) => ({ box, mesh, rotation })) })
  } catch (error) {
    postMessage({ error: String(error) })
  }
}
