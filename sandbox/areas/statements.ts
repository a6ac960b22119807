import { defineArea, endpoint } from '../define'
import { kinds } from '../kinds'
import { dinars } from '../money'
import { drawStatement } from '../pdf'
import { moved, type Transaction } from '../state'
import { inLanguage, type Language } from '../texts'
import { jordanTime } from '../times'

const words = {
  english: {
    title: 'Statement of account',
    opening: 'Opening balance',
    received: 'Money in',
    spent: 'Money out',
    closing: 'Closing balance',
    headings: ['Date', 'Transaction', 'Amount (JOD)', 'Balance (JOD)'],
  },
  arabic: {
    title: 'كشف حساب',
    opening: 'الرصيد الافتتاحي',
    received: 'الإيداعات',
    spent: 'المصروفات',
    closing: 'الرصيد الختامي',
    headings: ['التاريخ', 'الحركة', 'المبلغ (دينار)', 'الرصيد (دينار)'],
  },
}

/** Converts "DD/MM/YYYY" and a time of day in Jordan to a timestamp. */
const timeOf = (text: string, hour: string) =>
  Date.parse(`${text.split('/').reverse().join('-')}T${hour}+03:00`)

const dayOf = (at: string) => {
  const { day, month, year } = jordanTime(at)
  return `${day}/${month}/${year}`
}

const titleOf = ({ kind, place, party }: Transaction, language: Language) => {
  const name = language === 'arabic' ? kinds[kind].arabicName : kind
  const other = inLanguage(place, language) || party
  return other ? `${name} · ${other}` : name
}

/** Creates statements of account as PDF files. */
export default defineArea({
  rest: {
    'POST SOA/Create_SOA': endpoint(
      'fromDate toDate languageID=1|2',
      ({ wallet, params, keepFile }) => {
        const { fromDate, toDate, languageID } = params
        const [from, to] = [timeOf(fromDate, '00:00:00'), timeOf(toDate, '23:59:59.999')]
        const rows = wallet.transactions.filter(({ at }) => {
          const time = Date.parse(at)
          return time >= from && time <= to
        })
        if (!rows.length) return null

        const language = languageID === '2' ? 'arabic' : 'english'
        const { headings, ...text } = words[language]
        const sum = (sign: number) =>
          rows.reduce((total, row) => total + Math.max(0, sign * moved(row)), 0)
        const first = rows.at(-1)!
        const bytes = drawStatement({
          title: text.title,
          subtitle: `${inLanguage(wallet.fullName, language)} · ${wallet.number} · ${fromDate} - ${toDate}`,
          summary: [
            [text.opening, dinars(first.balanceAfter - moved(first))],
            [text.received, dinars(sum(1))],
            [text.spent, dinars(sum(-1))],
            [text.closing, dinars(rows[0]!.balanceAfter)],
          ],
          headings,
          rows: rows.map((row) => [
            dayOf(row.at),
            titleOf(row, language),
            dinars(moved(row)),
            dinars(row.balanceAfter),
          ]),
          isArabic: language === 'arabic',
        })
        return keepFile('statements', { name: 'statement.pdf', type: 'application/pdf', bytes })
      },
    ),
  },
})
