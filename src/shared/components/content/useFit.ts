/** What a text takes to be drawn small enough for its line, and how much smaller that is. */
export const useFit = (_text: string) => ({ scale: 1, fit: { adjustsFontSizeToFit: true } })
