/** Sorts by character code, with rows that lack the field last. The sort is stable. */
export const sortRows = <Row>(rows: Row[], field: keyof Row) =>
  [...rows].sort(({ [field]: a }, { [field]: b }) => {
    if (a == null || b == null) return Number(a == null) - Number(b == null)
    return a < b ? -1 : Number(a > b)
  })

/** Sorts countries by name, with Jordan first since most holders choose it. */
export const jordanFirst = <Row extends { Value: string }>(rows: Row[], name: keyof Row) => {
  const others = rows.filter((row) => row.Value !== 'JOR')
  return [...rows.filter((row) => row.Value === 'JOR'), ...sortRows(others, name)]
}
