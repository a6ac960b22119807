import type { Reader } from './readers'

/** Where the build keeps what a reader loads by itself. */
const folder = '/readers'

export async function openTextReader(): Promise<Reader> {
  const { createWorker, OEM, PSM } = await import('tesseract.js')
  const worker = await createWorker('eng', OEM.LSTM_ONLY, {
    workerPath: `${folder}/worker.min.js`,
    corePath: `${folder}/tesseract-core-simd-lstm.js`,
    langPath: folder,
    workerBlobURL: false,
  })
  await worker.setParameters({ tessedit_pageseg_mode: PSM.SINGLE_BLOCK })
  return {
    async readFrame(frame) {
      const { data } = await worker.recognize(frame)
      return { text: data.text, faces: [] }
    },
    close: () => void worker.terminate(),
  }
}
