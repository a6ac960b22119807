/* global Human, importScripts */
// A web worker that finds faces. A frame takes a third of a second, which would block the page. The file is not
// part of the bundle, since the bundler doesn't support workers.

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

/** Answers each picture with its faces. A message without a picture is answered once the models are loaded. */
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
