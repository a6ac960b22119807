import { readTable } from './readTable'
import { both } from './texts'

/** A lookup list from a table of code, text and text in Arabic. */
export const lookup = (table: string) =>
  readTable(table).map(([Value = '', english = '', arabic = '']) => ({
    Value,
    Txt: both(english, arabic),
  }))

/** The same for the services that name the members otherwise. */
export const codes = (table: string) =>
  lookup(table).map(({ Value, Txt }) => ({ Code: Value, Description: Txt }))
