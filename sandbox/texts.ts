/** A text in both languages. */
export type Both = { english: string; arabic: string }
export type Language = keyof Both

export const both = (english: string, arabic: string): Both => ({ english, arabic })

export const isBoth = (value: unknown): value is Both =>
  typeof value === 'object' && value !== null && 'english' in value && 'arabic' in value

/** The text in a language. A plain string is the same in both. */
export const inLanguage = (text: Both | string, language: Language) =>
  typeof text === 'string' ? text : text[language]

/** Makes the bridge send a text in both languages, instead of only that of the call. */
export class InBothLanguages {
  constructor(readonly text: Both) {}
}
