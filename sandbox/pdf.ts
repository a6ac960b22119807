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

/** A file to write on. Texts may be in both languages. */
function openFile(size: 'A4' | 'A5', title: string) {
  const page = new PDFDocument({ size, margin: MARGIN, info: { Title: title } })
  const { width, height } = page.page
  return {
    page,
    width,
    height,
    /** One line, from its left end or up to its right one. */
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
      // With a feature named the font is given a piece whole, not word by word.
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
  /** Stands out at the end. */
  total: Row
}

/** A page with what was paid, as a PDF file. */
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
  /** Day, what it was, money with its sign, and the balance after it. */
  headings: string[]
  rows: string[][]
  isArabic: boolean
}

/** Where the columns of a statement lie on a page read from the left, and whether they end there. */
const columns = [
  { at: MARGIN },
  { at: MARGIN + 95 },
  { at: 460, isUpTo: true },
  { at: 555, isUpTo: true },
]

/** A wallet's transactions on as many pages as they need, as a PDF file. */
export function drawStatement(statement: Statement): Uint8Array {
  const { title, subtitle, summary, headings, rows, isArabic } = statement
  const { page, width, height, write, line, close } = openFile('A4', title)
  // An Arabic page is read from the right: everything stands on its other side.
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
