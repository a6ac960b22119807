/** Parses a table that is written as text: one line per row, with `|` between the cells. */
export const readTable = <Cells extends string[] = string[]>(text: string) =>
  text
    .trim()
    .split('\n')
    .map((line) => line.split('|').map((cell) => cell.trim()) as Cells)
