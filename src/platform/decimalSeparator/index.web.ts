/** What separates decimals in the browser's region: "." in Jordan, "," in Germany. */
export const decimalSeparator = () =>
  new Intl.NumberFormat().formatToParts(0.5).find(({ type }) => type === 'decimal')?.value ?? '.'
