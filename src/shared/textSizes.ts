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
  /** The main value of a page, such as a balance or a code. */
  display: { fontSize: 36, lineHeight: 44, isBold: true },
  /** Page titles. */
  title: { fontSize: 22, lineHeight: 30, isBold: true },
  subtitle: { fontSize: 20, lineHeight: 28, isBold: true },
  /** Section titles. */
  heading: { fontSize: 17, lineHeight: 24, isBold: true },
  /** Body texts. */
  body: { fontSize: 16, lineHeight: 24 },
  /** The rows of lists and summaries. */
  label: { fontSize: 15, lineHeight: 22 },
  text: { fontSize: 14, lineHeight: 20 },
  /** Explanations of something else. */
  note: { fontSize: 13, lineHeight: 18 },
  small: { fontSize: 12, lineHeight: 16 },
  /** For charts and badges. */
  tiny: { fontSize: 11, lineHeight: 16 },
}
