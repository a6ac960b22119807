/** Corrections of typical recognition errors, for positions that hold only digits or only letters. */
const asDigit: Record<string, string> = {
  O: '0',
  Q: '0',
  D: '0',
  U: '0',
  I: '1',
  L: '1',
  Z: '2',
  A: '4',
  S: '5',
  G: '6',
  b: '6',
  T: '7',
  B: '8',
  g: '9',
  q: '9',
}
const asLetter: Record<string, string> = {
  0: 'O',
  1: 'I',
  2: 'Z',
  4: 'A',
  5: 'S',
  6: 'G',
  7: 'T',
  8: 'B',
}
/** Characters that are mistaken for each other in both kinds of positions. Only the check digit tells. */
const lookalikes: Record<string, string> = {
  0: '68',
  1: '7',
  3: '8',
  5: '6',
  6: '058',
  7: '1',
  8: '036',
  D: 'O',
  O: 'DQ',
  Q: 'O',
}

const replaceMisread = (text: string, table: Record<string, string>) =>
  text.replace(/[^<]/g, (sign) => table[sign] ?? sign)
const digits = (text: string) => replaceMisread(text, asDigit)
const letters = (text: string) => replaceMisread(text.toUpperCase(), asLetter)

const checkDigit = (text: string) =>
  [...text].reduce((total, sign, index) => {
    const value = sign === '<' ? 0 : parseInt(sign, 36)
    return total + value * [7, 3, 1][index % 3]!
  }, 0) % 10
const hasRightCheckDigit = (text: string) => checkDigit(text.slice(0, -1)) === Number(text.at(-1))

/** All variants of a text with one character replaced whose last character is the right check digit. */
const corrections = (text: string) =>
  [...text.slice(0, -1)].flatMap((sign, index) =>
    [...(lookalikes[sign] ?? '')]
      .map((other) => text.slice(0, index) + other + text.slice(index + 1))
      .filter(hasRightCheckDigit),
  )

/**
 * The card number with its check digit. It usually has three letters and five digits, and is corrected to
 * that, unless only the uncorrected text has the right check digit.
 */
function cardNumber(text: string, check: string) {
  const usual = letters(text.slice(0, 3)) + digits(text.slice(3)) + check
  return hasRightCheckDigit(text + check) && !hasRightCheckDigit(usual) ? text + check : usual
}

const WIDTH = 30

/** Restores the length of a line, since the fillers at its end are often miscounted. */
const padLine = (line: string) => line.replace(/<+$/, '').padEnd(WIDTH, '<').slice(0, WIDTH)

type Zone = {
  lines: [string, string, string]
  /** All check digits of the first two lines are right. */
  isChecked: boolean
}

/**
 * Corrects recognition errors in the machine-readable zone of an identity card. Each position holds either
 * digits or letters. If a check digit is still wrong and replacing one character makes it right, that
 * character is replaced, provided that there is only one such replacement.
 */
export function repairZone(first: string, second: string, third: string): Zone {
  const top = padLine(first)
  // Before the last digit are only fillers, which are often miscounted.
  const middle = second.slice(0, 18).padEnd(WIDTH - 1, '<') + second.at(-1)
  const fields = [
    cardNumber(top.slice(5, 14).toUpperCase(), digits(top[14]!)),
    digits(middle.slice(0, 7)),
    digits(middle.slice(8, 15)),
  ]
  const wrong = fields.findIndex((field) => !hasRightCheckDigit(field))
  const possible = corrections(fields[wrong] ?? '')
  if (possible.length === 1) fields[wrong] = possible[0]!

  const [number, birth, expiry] = fields
  const more = digits(top.slice(15))
  const [rest, all] = [middle.slice(18, 29), digits(middle[29]!)]
  return {
    isChecked:
      fields.every(hasRightCheckDigit) &&
      hasRightCheckDigit(number + more + birth + expiry + rest + all),
    lines: [
      letters(top.slice(0, 5)) + number + more,
      birth! + middle[7] + expiry + letters(middle.slice(15, 18)) + rest + all,
      padLine(letters(third)),
    ],
  }
}
