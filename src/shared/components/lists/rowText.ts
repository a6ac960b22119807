import { localized } from '../../../i18n'

/** What a list shows of a row: a member that is a text, or one in both languages. */
export function rowText<Row extends object>(row: Row, member: keyof Row) {
  const value: unknown = row[member]
  return typeof value === 'object' ? localized(value) : String(value ?? '')
}
