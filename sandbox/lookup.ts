import { openService } from './define'
import { readTable } from './readTable'
import { both } from './texts'

/** A lookup list from a table with the columns code, English text and Arabic text. */
export const lookup = (table: string) =>
  readTable(table).map(([Value = '', english = '', arabic = '']) => ({
    Value,
    Txt: both(english, arabic),
  }))

/** The same list for services whose rows have the members `Code` and `Description`. */
export const codes = (table: string) =>
  lookup(table).map(({ Value, Txt }) => ({ Code: Value, Description: Txt }))

/** A service that returns a list before sign-in. */
export const listService = (rows: unknown[]) =>
  openService('LanguageID', () => rows, { success: 'data' })
