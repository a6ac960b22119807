/** The rows of a table that is written as text: a line each, the cells between bars. */
export const readTable = <Cells extends string[] = string[]>(text: string) =>
  text
    .trim()
    .split('\n')
    .map((line) => line.split('|').map((cell) => cell.trim()) as Cells)
