import path from 'node:path'
import bidiFactory from 'bidi-js'
import PDFDocument from 'pdfkit'

const bidi = bidiFactory()
const fontAt = (weight: string) => path.join(__dirname, `../src/assets/fonts/Almarai-${weight}.ttf`)
const fonts = { regular: fontAt('Regular'), bold: fontAt('Bold') }

/**
 * The pieces of a line from left to right, each in one direction. The font joins the letters of a
 * piece and turns Arabic ones round; the order of the pieces is ours to find.
 */
export function piecesOf(line: string) {
  const { levels } = bidi.getEmbeddingLevels(line)
  const mirrored = bidi.getMirroredCharactersMap(line, levels)
  const pieces: { text: string; level: number }[] = []
  for (const [index, letter] of line.split('').entries()) {
    const level = levels[index]!
    const last = pieces.at(-1)
    const text = mirrored.get(index) ?? letter
    if (last?.level === level) last.text += text
    else pieces.push({ text, level })
  }
  for (let level = Math.max(...levels); level > 0; level--)
    for (let start = 0; start < pieces.length; start++) {
      let end = start
      while (end < pieces.length && pieces[end]!.level >= level) end++
      pieces.splice(start, end - start, ...pieces.slice(start, end).reverse())
      start = end
    }
  return pieces.map(({ text }) => text)
}

type Row = [label: string, value: string]
type Page = {
  title: string
  subtitle: string
  rows: Row[]
  /** Stands out at the end. */
  total: Row
}

const MARGIN = 40
const blue = '#081E42'
const gray = '#606060'

/** A page with what was paid, as a PDF file. Texts may be in both languages. */
export function drawReceipt({ title, subtitle, rows, total }: Page): Uint8Array {
  const page = new PDFDocument({ size: 'A5', margin: MARGIN, info: { Title: title } })
  const right = page.page.width - MARGIN
  let y = MARGIN

  /** One line, from its start or up to its end. Returns its width. */
  const write = (
    text: string,
    from: number,
    isEnd: boolean,
    size: number,
    color: string,
    font = fonts.regular,
  ) => {
    page.font(font).fontSize(size).fillColor(color)
    // With a feature named the font is given a piece whole, not word by word.
    const features: PDFKit.Mixins.OpenTypeFeatures[] = ['liga']
    const pieces = text ? piecesOf(text) : []
    const widths = pieces.map((piece) => page.widthOfString(piece, { features }))
    let x = isEnd ? from - widths.reduce((sum, width) => sum + width, 0) : from
    pieces.forEach((piece, index) => {
      page.text(piece, x, y, { features, lineBreak: false })
      x += widths[index]!
    })
  }

  write(title, MARGIN, false, 20, blue, fonts.bold)
  y += 30
  write(subtitle, MARGIN, false, 10, gray)
  y += 30
  for (const [label, value] of rows) {
    write(label, MARGIN, false, 11, gray)
    write(value, right, true, 11, blue)
    y += 22
    page
      .moveTo(MARGIN, y - 4)
      .lineTo(right, y - 4)
      .lineWidth(0.5)
      .strokeColor('#EAEEF4')
      .stroke()
    y += 6
  }
  y += 8
  write(total[0], MARGIN, false, 14, blue, fonts.bold)
  write(total[1], right, true, 14, blue, fonts.bold)
  page.end()

  const parts: Uint8Array[] = []
  for (let part = page.read(); part; part = page.read()) parts.push(part as Uint8Array)
  return Buffer.concat(parts)
}
