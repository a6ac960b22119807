import { useState } from 'react'

/** The latest rows that were any: a list that is empty for a moment does not clear the page. */
export function useKept<Row>(rows: Row[]) {
  const [kept, setKept] = useState(rows)
  if (rows.length && rows !== kept) setKept(rows)
  return rows.length ? rows : kept
}
