import { useState } from 'react'

/** Returns the last non-empty list, so that the page isn't cleared while a list is empty for a moment. */
export function useKept<Row>(rows: Row[]) {
  const [kept, setKept] = useState(rows)
  if (rows.length && rows !== kept) setKept(rows)
  return rows.length ? rows : kept
}
