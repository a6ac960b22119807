import { createWorker, OEM, PSM } from 'tesseract.js'
import { draw, whole } from '../pictures/canvas'
import type { Reader } from './readers'
import { steadyText } from './steadyText'

/** The folder of the build from which the package loads its worker and its data. */
const folder = '/readers'
/** Frames are scaled down to this size. A larger one takes longer and gives no better result. */
const within = { width: 1000, height: 1000 }

export async function openTextReader(): Promise<Reader> {
  const worker = await createWorker('eng', OEM.LSTM_ONLY, {
    workerPath: `${folder}/worker.min.js`,
    corePath: `${folder}/tesseract-core-simd-lstm.js`,
    langPath: folder,
    // The content security policy forbids scripts from blob URLs.
    workerBlobURL: false,
  })
  // Without a resolution the package guesses one and logs that as an error.
  await worker.setParameters({ tessedit_pageseg_mode: PSM.AUTO, user_defined_dpi: '300' })
  const steady = steadyText()
  return {
    async readFrame(frame) {
      const small = draw(frame, whole(frame), within)
      const { data } = await worker.recognize(small)
      return { text: steady(data.text), faces: [] }
    },
    close: () => void worker.terminate(),
  }
}
