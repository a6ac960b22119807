export type Line<Row> = { heading: string } | { row: Row; index: number }

/** The lines of a list. Rows with the same heading stand together, at the place of the first one. */
export function linesOf<Row>(rows: Row[], headingOf?: (row: Row) => string): Line<Row>[] {
  const lines = rows.map((row, index) => ({ row, index }))
  if (!headingOf) return lines
  const sections = new Map<string, Line<Row>[]>()
  for (const line of lines) {
    const heading = headingOf(line.row)
    if (!sections.has(heading)) sections.set(heading, [{ heading }])
    sections.get(heading)!.push(line)
  }
  return [...sections.values()].flat()
}
