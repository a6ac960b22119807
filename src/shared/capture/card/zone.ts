/** The data of the machine-readable zone at the back of a card. Dates are YYMMDD. */
type Zone = {
  documentNumber: string
  optionalData: string
  birthDate: string
  expiryDate: string
}

const LINE = 30

/**
 * Finds the zone of a Jordanian card in a text. The fields are not validated: callers check those that they
 * use.
 */
export function readZone(text: string): Zone | undefined {
  const block = /IDJOR.*\n.*\n.*/.exec(text)?.[0]
  if (!block) return
  // Text recognition often drops some of the filler characters at the end of a line.
  const [first, second] = block.split('\n').map((line) => {
    const whole = line.replace(/\s/g, '').padEnd(LINE, '<')
    return (from: number, to: number) => whole.slice(from, to).replace(/<+$/, '')
  })
  return {
    documentNumber: first!(5, 14),
    optionalData: first!(15, LINE),
    birthDate: second!(0, 6),
    expiryDate: second!(8, 14),
  }
}
