import { isRTL, localized } from '../../../i18n'

/** A row as its list has it now: in another language it has another text. */
export const asListed = <Row extends object>(row: Row, rows: readonly Row[], member: keyof Row) => {
  const codes = Object.keys(row).filter((name) => name !== member) as (keyof Row)[]
  const isSame = (other: Row) => codes.every((name) => Object.is(other[name], row[name]))
  return (codes.length && rows.find(isSame)) || row
}

/**
 * What a list shows of a row: a member that is a text, or one in both languages. Some rows have the
 * Arabic one beside it: `name` and `nameAr`.
 */
export function rowText<Row extends object>(row: Row, member: keyof Row) {
  const { [`${String(member)}Ar`]: arabic } = row as Record<string, unknown>
  const value: unknown = (isRTL() && arabic) || row[member]
  return typeof value === 'object' ? localized(value) : String(value ?? '')
}
