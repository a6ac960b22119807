import { arabicToEnglishNumbers } from './inputRules'

// These are often omitted in writing: accents, short vowels, the tatweel and the lone hamza.
const marks = new RegExp('[\\u0300-\\u036F\\u064B-\\u065F\\u0670\\u0640\\u0621]', 'g')

/**
 * Normalises a text for searching: letter case and spelling variants of Arabic letters do not
 * matter.
 */
export const searchable = (text: string) =>
  arabicToEnglishNumbers(text)
    .toLowerCase()
    .normalize('NFD')
    .replace(marks, '')
    .replaceAll('ٱ', 'ا')
    .replaceAll('ى', 'ي')
    .replaceAll('ة', 'ه')
    .trim()

/** Whether one of the texts contains the search term, whatever the spelling variant. */
export const contains = (texts: unknown[], search: string) => {
  const wanted = searchable(search)
  return texts.some((text) => text != null && searchable(String(text)).includes(wanted))
}
