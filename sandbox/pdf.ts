import path from 'node:path'
import bidiFactory from 'bidi-js'
import PDFDocument from 'pdfkit'

const bidi = bidiFactory()
const fontAt = (weight: string) => path.join(__dirname, `../src/assets/fonts/Almarai-${weight}.ttf`)
const fonts = { regular: fontAt('Regular'), bold: fontAt('Bold') }

/**
 * Splits a line into pieces of one text direction, in their order from left to right. The PDF library shapes
 * and mirrors the letters within a piece, but doesn't order the pieces.
 */
function piecesOf(line: string) {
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

const MARGIN = 40
const blue = '#081E42'
const gray = '#606060'

type Style = { size?: number; color?: string; isBold?: boolean }

/** Creates a PDF document with functions for writing text, which may mix English and Arabic. */
function openFile(size: 'A4' | 'A5', title: string) {
  const page = new PDFDocument({ size, margin: MARGIN, info: { Title: title } })
  const { width, height } = page.page
  return {
    page,
    width,
    height,
    /** Writes one line that starts at `x`, or with `isUpTo` ends there. */
    write(
      text: string,
      x: number,
      y: number,
      isUpTo = false,
      { size = 11, color = blue, isBold }: Style = {},
    ) {
      page
        .font(isBold ? fonts.bold : fonts.regular)
        .fontSize(size)
        .fillColor(color)
      // Naming a feature makes the library shape the whole piece at once instead of each word.
      const features: PDFKit.Mixins.OpenTypeFeatures[] = ['liga']
      const pieces = text ? piecesOf(text) : []
      const widths = pieces.map((piece) => page.widthOfString(piece, { features }))
      let from = isUpTo ? x - widths.reduce((sum, one) => sum + one, 0) : x
      pieces.forEach((piece, index) => {
        page.text(piece, from, y, { features, lineBreak: false })
        from += widths[index]!
      })
    },
    line: (y: number) =>
      page
        .moveTo(MARGIN, y)
        .lineTo(width - MARGIN, y)
        .lineWidth(0.5)
        .strokeColor('#EAEEF4')
        .stroke(),
    close(): Uint8Array {
      page.end()
      const parts: Uint8Array[] = []
      for (let part = page.read(); part; part = page.read()) parts.push(part as Uint8Array)
      return Buffer.concat(parts)
    },
  }
}

type Row = [label: string, value: string]
type Receipt = {
  title: string
  subtitle: string
  rows: Row[]
  /** Highlighted as the last row. */
  total: Row
}

/** Draws a receipt of one page. */
export function drawReceipt({ title, subtitle, rows, total }: Receipt): Uint8Array {
  const { width, write, line, close } = openFile('A5', title)
  const right = width - MARGIN
  write(title, MARGIN, MARGIN, false, { size: 20, isBold: true })
  write(subtitle, MARGIN, MARGIN + 30, false, { size: 10, color: gray })
  let y = MARGIN + 60
  for (const [label, value] of rows) {
    write(label, MARGIN, y, false, { color: gray })
    write(value, right, y, true)
    line(y + 18)
    y += 28
  }
  write(total[0], MARGIN, y + 8, false, { size: 14, isBold: true })
  write(total[1], right, y + 8, true, { size: 14, isBold: true })
  return close()
}

type Statement = {
  title: string
  subtitle: string
  summary: Row[]
  /** Date, description, amount with its sign, and the balance after it. */
  headings: string[]
  rows: string[][]
  isArabic: boolean
}

/** The positions of a statement's columns in English. With `isUpTo` the text ends there. */
const columns = [
  { at: MARGIN },
  { at: MARGIN + 95 },
  { at: 460, isUpTo: true },
  { at: 555, isUpTo: true },
]

/** Draws a statement of account, with as many pages as it needs. */
export function drawStatement(statement: Statement): Uint8Array {
  const { title, subtitle, summary, headings, rows, isArabic } = statement
  const { page, width, height, write, line, close } = openFile('A4', title)
  // In Arabic the layout is mirrored.
  const put = (text: string, at: number, y: number, isUpTo = false, style?: Style) =>
    write(text, isArabic ? width - at : at, y, isUpTo !== isArabic, style)
  const head = (y: number) => {
    columns.forEach(({ at, isUpTo }, index) =>
      put(headings[index]!, at, y, isUpTo, { size: 9, color: gray, isBold: true }),
    )
    line(y + 16)
    return y + 24
  }

  put(title, MARGIN, MARGIN, false, { size: 20, isBold: true })
  put(subtitle, MARGIN, MARGIN + 30, false, { size: 10, color: gray })
  let y = MARGIN + 62
  for (const [label, value] of summary) {
    put(label, MARGIN, y, false, { color: gray })
    put(value, width - MARGIN, y, true, { isBold: true })
    y += 20
  }
  y = head(y + 14)
  for (const row of rows) {
    if (y > height - MARGIN - 20) {
      page.addPage()
      y = head(MARGIN)
    }
    columns.forEach(({ at, isUpTo }, index) => put(row[index]!, at, y, isUpTo, { size: 9 }))
    line(y + 16)
    y += 22
  }
  return close()
}
