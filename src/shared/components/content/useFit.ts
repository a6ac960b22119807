/** What a text takes to be drawn small enough for its line, and how large and how much smaller that is. */
export const useFit = (_text: string, fontSize: number) => ({
  fontSize,
  scale: 1,
  fit: { adjustsFontSizeToFit: true },
})
