/** A text for people, in both languages. */
export type Both = { english: string; arabic: string }
export type Language = keyof Both

export const both = (english: string, arabic: string): Both => ({ english, arabic })

export const isBoth = (value: unknown): value is Both =>
  typeof value === 'object' && value !== null && 'english' in value && 'arabic' in value

/** A text that may be there in one language only. */
export const inLanguage = (text: Both | string, language: Language) =>
  typeof text === 'string' ? text : text[language]

/** A text that a bridge reply carries in both languages, for the client to choose from. */
export class InBothLanguages {
  constructor(readonly text: Both) {}
}
