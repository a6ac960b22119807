/** What the three lines for machines at the back of a card say. Dates are YYMMDD. */
export type Zone = {
  documentNumber: string
  optionalData: string
  birthDate: string
  expiryDate: string
  primaryIdentifier: string
  secondaryIdentifier: string
}

const LINE = 30

/**
 * Reads the zone of a Jordanian card wherever it stands in a text. Each field is as it was read:
 * whoever uses it tests what it needs.
 */
export function readZone(text: string): Zone | undefined {
  const block = /IDJOR.*\n.*\n.*/.exec(text)?.[0]
  if (!block) return
  // Readers often lose the last of the signs that only fill a line up.
  const [first, second, names] = block.split('\n').map((line) => {
    const whole = line.replace(/\s/g, '').padEnd(LINE, '<')
    return (from: number, to: number) => whole.slice(from, to).replace(/<+$/, '')
  })
  const [primary = '', secondary = ''] = names!(0, LINE).split('<<')
  return {
    documentNumber: first!(5, 14),
    optionalData: first!(15, LINE),
    birthDate: second!(0, 6),
    expiryDate: second!(8, 14),
    primaryIdentifier: primary.replaceAll('<', ' '),
    secondaryIdentifier: secondary.replaceAll('<', ' '),
  }
}
