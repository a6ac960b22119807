import { isRTL, localized } from '../../../i18n'

/** Finds a row in the current list, whose texts may have changed with the language. */
export const asListed = <Row extends object>(
  row: Row,
  rows: readonly Row[] | undefined,
  member: keyof Row,
) => {
  const codes = Object.keys(row).filter((name) => name !== member) as (keyof Row)[]
  const isSame = (other: Row) => codes.every((name) => Object.is(other[name], row[name]))
  return (codes.length && rows?.find(isSame)) || row
}

/**
 * The text of a row: a property that is a text, or an object with both languages. Some rows have the
 * Arabic text in a second property: `name` and `nameAr`.
 */
export function rowText<Row extends object>(row: Row, member: keyof Row) {
  const { [`${String(member)}Ar`]: arabic } = row as Record<string, unknown>
  const value: unknown = (isRTL() && arabic) || row[member]
  return typeof value === 'object' ? localized(value) : String(value ?? '')
}
