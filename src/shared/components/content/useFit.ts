/** Shrinks a text to fit its line: the props that the text needs, its font size and the scale. */
export const useFit = (_text: string, fontSize: number) => ({
  fontSize,
  scale: 1,
  fit: { adjustsFontSizeToFit: true },
})
