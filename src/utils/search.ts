import { arabicToEnglishNumbers } from './inputRules'

// What is left out as often as written: accents and vowels, the stretching line and the lone hamza.
const marks = new RegExp('[\\u0300-\\u036F\\u064B-\\u065F\\u0670\\u0640\\u0621]', 'g')

/** A text as it is searched: however its letters are written, large or small. */
export const searchable = (text: string) =>
  arabicToEnglishNumbers(text)
    .toLowerCase()
    .normalize('NFD')
    .replace(marks, '')
    .replaceAll('ٱ', 'ا')
    .replaceAll('ى', 'ي')
    .replaceAll('ة', 'ه')
    .trim()

/** Whether one of a row's texts contains what is searched for, however it is spelt. */
export const contains = (texts: unknown[], search: string) => {
  const wanted = searchable(search)
  return texts.some((text) => text != null && searchable(String(text)).includes(wanted))
}
