import { draw } from '../pictures/canvas'
import type { Reader } from './readers'
import { steadyText } from './steadyText'

/** Where the build keeps what the reader loads by itself. */
const folder = '/readers'
/** A larger picture takes longer and is read no better. */
const within = { width: 1000, height: 1000 }

export async function openTextReader(): Promise<Reader> {
  const { createWorker, OEM, PSM } = await import('tesseract.js')
  const worker = await createWorker('eng', OEM.LSTM_ONLY, {
    workerPath: `${folder}/worker.min.js`,
    corePath: `${folder}/tesseract-core-simd-lstm.js`,
    langPath: folder,
    // The page may run no script but the files of the build.
    workerBlobURL: false,
  })
  // Told nothing, it guesses the size of the letters and says so as an error.
  await worker.setParameters({ tessedit_pageseg_mode: PSM.AUTO, user_defined_dpi: '300' })
  const steady = steadyText()
  return {
    async readFrame(frame) {
      const small = draw(frame, { origin: { x: 0, y: 0 }, size: frame }, within)
      const { data } = await worker.recognize(small)
      return { text: steady(data.text), faces: [] }
    },
    close: () => void worker.terminate(),
  }
}
