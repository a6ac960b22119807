import { escape } from './pictures'
import type { Person } from './people'
import { drawPortrait } from './portrait'

const WIDTH = 1012
const HEIGHT = 638

/** The check digit of a machine-readable zone. */
const check = (text: string) =>
  String(
    [...text].reduce((sum, sign, index) => {
      const value = sign === '<' ? 0 : parseInt(sign, 36)
      return sum + value * [7, 3, 1][index % 3]!
    }, 0) % 10,
  )

const shortDate = (date: string) => date.replaceAll('-', '').slice(2)
const withCheck = (text: string) => text + check(text)

function nameOf({ name }: Person) {
  const parts = name.english.toUpperCase().split(' ')
  return `${parts.at(-1)}<<${parts.slice(0, -1).join('<')}`
}

/** The machine-readable zone of an identity card: three lines on the back. */
export function zoneOf(person: Person) {
  const number = withCheck(person.documentNumber.padEnd(9, '<'))
  const first = `IDJOR${number}${person.nationalId}`.padEnd(30, '<')
  const birth = withCheck(shortDate(person.birthDate))
  const expiry = withCheck(shortDate(person.expiryDate))
  const all = check(first.slice(5) + birth + expiry + '<'.repeat(11))
  const second = `${birth}${person.isWoman ? 'F' : 'M'}${expiry}${person.nationality}`
  return [first, second.padEnd(29, '<') + all, nameOf(person).padEnd(30, '<').slice(0, 30)]
}

/** The machine-readable zone of a passport: two lines. */
function passportZoneOf(person: Person) {
  const number = withCheck(person.documentNumber.padEnd(9, '<'))
  const birth = withCheck(shortDate(person.birthDate))
  const expiry = withCheck(shortDate(person.expiryDate))
  const personal = withCheck('<'.repeat(14))
  const all = check(number + birth + expiry + personal)
  const second = `${number}${person.nationality}${birth}${person.isWoman ? 'F' : 'M'}${expiry}`
  return [
    `P<${person.nationality}${nameOf(person)}`.padEnd(44, '<').slice(0, 44),
    second + personal + all,
  ]
}

const day = (date: string) => date.split('-').reverse().join('/')

const text = (x: number, y: number, size: number, content: string, more = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" ${more}>${escape(content)}</text>`

const zone = (lines: string[], size: number, top: number) =>
  lines
    .map((line, index) =>
      text(
        WIDTH / 2,
        top + index * size * 1.5,
        size,
        line,
        `text-anchor="middle" font-family="monospace" font-weight="700" textLength="${WIDTH - 90}"`,
      ),
    )
    .join('')

const sheet = (tone: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" width="${WIDTH}" height="${HEIGHT}">
<rect width="${WIDTH}" height="${HEIGHT}" rx="40" fill="${tone}"/>
<g font-family="sans-serif" fill="#14203a">${content}</g></svg>`

const head = (english: string, arabic: string) =>
  `<path d="M0 40Q0 0 40 0H${WIDTH - 40}Q${WIDTH} 0 ${WIDTH} 40V96H0Z" fill="#00694F"/>
<g fill="#fff" font-weight="700">${text(36, 60, 30, english)}${text(WIDTH - 36, 60, 32, arabic, 'text-anchor="end"')}</g>`

const portrait = (person: Person, x: number, y: number, width: number) =>
  `<svg x="${x}" y="${y}" width="${width}" height="${width * 1.2}" viewBox="0 0 200 240"><path d="M0 0h200v240H0z" fill="#dfe7ef"/>${drawPortrait(person.looks)}</svg>`

/** A label with its value below it, so that text recognition reads the value as a separate line. */
const field = (x: number, y: number, label: string, value: string) =>
  text(x, y, 22, label, 'fill="#4a5670"') + text(x, y + 42, 36, value, 'font-weight="700"')

/** Draws one side of a person's document as an SVG, with all texts that the client recognises. */
export function drawDocument(person: Person, side: 'front' | 'back') {
  const { name, birthDate, expiryDate, nationalId, documentNumber, cardNumber } = person
  if (person.document === 'passport')
    return sheet(
      '#eef0e4',
      `${head('PASSPORT', 'جواز سفر')}${portrait(person, 40, 130, 230)}
${field(310, 150, 'Name', name.english)}${field(310, 240, 'Passport No.', documentNumber)}
${field(310, 330, 'Date of birth', day(birthDate))}${field(620, 330, 'Date of expiry', day(expiryDate))}
${zone(passportZoneOf(person), 34, 530)}`,
    )
  if (side === 'back')
    return sheet(
      '#e8f1ec',
      `${text(44, 84, 32, `${day(expiryDate)} Expiry Date`, 'font-weight="700"')}
${text(WIDTH - 44, 84, 30, 'تاريخ الانتهاء', 'text-anchor="end"')}
${text(44, 160, 28, `Card No. ${documentNumber}`)}${text(44, 220, 28, 'Civil Status Department')}
<rect y="390" width="${WIDTH}" height="200" fill="#fff"/>${zone(zoneOf(person), 42, 444)}`,
    )
  if (person.document === 'gazaStrip')
    return sheet(
      '#f3ecdc',
      `${head('SONS OF GAZA STRIP', 'أبناء قطاع غزة')}${portrait(person, 40, 140, 280)}
${field(370, 170, 'Name', name.english)}${field(370, 280, 'Card No.', cardNumber ?? '')}
${text(370, 420, 36, `${birthDate.replaceAll('-', '/')} Birth`, 'font-weight="700"')}
${text(370, 500, 34, name.arabic)}`,
    )
  return sheet(
    '#e8f1ec',
    `${head('IDENTITY CARD', 'بطاقة شخصية')}${portrait(person, 40, 140, 280)}
${text(360, 190, 31, `Name ${name.english}`, 'font-weight="700"')}${text(370, 250, 34, name.arabic)}
${field(370, 320, 'National ID', nationalId)}${field(370, 420, 'Date of birth', day(birthDate))}
${field(370, 520, 'Sex', person.isWoman ? 'F' : 'M')}`,
  )
}
