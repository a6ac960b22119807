import { readFile } from 'node:fs/promises'
import path from 'node:path'

/** In pixels. Smaller icons would be blurred, since the client shows them larger than their SVG's size. */
const LEAST_WIDTH = 192
const font = path.join(__dirname, '../src/assets/fonts/Almarai-Bold.ttf')

async function loadPainter() {
  const { initWasm, Resvg } = await import('@resvg/resvg-wasm')
  await initWasm(readFile(require.resolve('@resvg/resvg-wasm/index_bg.wasm')))
  const fonts = { fontBuffers: [await readFile(font)], sansSerifFamily: 'Almarai' }
  return (svg: string) => {
    const width = Math.max(LEAST_WIDTH, Number(/width="(\d+)"/.exec(svg)![1]))
    const drawing = new Resvg(svg, { font: fonts, fitTo: { mode: 'width', value: width } })
    const image = drawing.render()
    const png = image.asPng()
    image.free()
    drawing.free()
    return png
  }
}
let painter: ReturnType<typeof loadPainter> | undefined

/** Converts an SVG to PNG for phones, which can't draw SVG files. */
export const pngOf = async (svg: string) => (await (painter ??= loadPainter()))(svg)
