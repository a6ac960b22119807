import { copyFileSync, mkdirSync, statSync } from 'node:fs'
import { basename, join } from 'node:path'
import { root } from './runTool'

const files = [
  'tesseract.js/dist/worker.min.js',
  'tesseract.js-core/tesseract-core-simd-lstm.js',
  'tesseract.js-core/tesseract-core-simd-lstm.wasm',
  '@tesseract.js-data/eng/4.0.0_best_int/eng.traineddata.gz',
  '@vladmandic/human/dist/human.js',
  ...['blazeface', 'facemesh'].flatMap((model) =>
    ['json', 'bin'].map((type) => `@vladmandic/human/models/${model}.${type}`),
  ),
  '@tensorflow/tfjs-backend-wasm/dist/tfjs-backend-wasm-simd.wasm',
]

const sizeOf = (file: string) => statSync(file, { throwIfNoEntry: false })?.size

/**
 * The packages for text and face recognition load some files by URL, which the bundler doesn't see. These are
 * copied from the packages to `public/`, from where the build copies them unchanged.
 */
export function copyReaderFiles() {
  const folder = join(root, 'public/readers')
  mkdirSync(folder, { recursive: true })
  for (const file of files) {
    const [from, to] = [join(root, 'node_modules', file), join(folder, basename(file))]
    if (sizeOf(from) !== sizeOf(to)) copyFileSync(from, to)
  }
}
