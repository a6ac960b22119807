export type TextSize =
  | 'display'
  | 'title'
  | 'subtitle'
  | 'heading'
  | 'body'
  | 'label'
  | 'text'
  | 'note'
  | 'small'
  | 'tiny'

type Measures = { fontSize: number; lineHeight: number; isBold?: boolean }

/** Every text has one of these sizes. */
export const textSizes: Record<TextSize, Measures> = {
  /** What the page is about: a balance, a code. */
  display: { fontSize: 36, lineHeight: 44, isBold: true },
  /** Names the page. */
  title: { fontSize: 22, lineHeight: 30, isBold: true },
  subtitle: { fontSize: 20, lineHeight: 28, isBold: true },
  /** Names a part of the page. */
  heading: { fontSize: 17, lineHeight: 24, isBold: true },
  /** Sentences to read. */
  body: { fontSize: 16, lineHeight: 24 },
  /** The rows of lists and summaries. */
  label: { fontSize: 15, lineHeight: 22 },
  text: { fontSize: 14, lineHeight: 20 },
  /** What explains something else. */
  note: { fontSize: 13, lineHeight: 18 },
  small: { fontSize: 12, lineHeight: 16 },
  /** For charts and badges. */
  tiny: { fontSize: 11, lineHeight: 16 },
}
