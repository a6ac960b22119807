/**
 * Shrinks a text to fit its line: the props that the text needs, its font size and the scale. At the least scale
 * a text that is still too long is cut.
 */
export const useFit = (_text: string, fontSize: number, least = 0) => ({
  fontSize,
  scale: 1,
  fit: { adjustsFontSizeToFit: true, minimumFontScale: least || undefined },
})
