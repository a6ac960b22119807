/** Replaces Arabic and Persian digits by Latin ones. */
export const arabicToEnglishNumbers = (text: string) =>
  text.replace(/[\u0660-\u0669\u06F0-\u06F9]/g, (digit) => String(digit.charCodeAt(0) & 0xf))

/**
 * Removes marks that can't be seen. They are copied with texts, such as a number in an Arabic sentence or a
 * password in a chat. The joiners that Persian words and emojis need stay.
 */
export const withoutHiddenMarks = (text: string) =>
  text.replace(/[\u00AD\u061C\u200B\u200E\u200F\u202A-\u202E\u2060-\u2069\uFEFF]/g, '')

const passes = (pattern: RegExp) => (text: string) => pattern.test(text)

export const doubleRegEx = passes(/^(\d+(\.\d{0,3})?|\.?\d{1,2})$/)

// This is the server's own rule. In it "=-?" is a range, so the hyphen does not count as a special
// character.
export const strongPasswordRegEx = passes(
  /^(?=.*[a-z])(?=.*[A-Z])(?=.*[0-9])(?=.*[£+×÷=-?.,¥₩€/_<>[!@#$%^&*])(?=.{8,})/,
)
/** An e-mail address with one of the endings that the server accepts. */
export const emailRegEx = passes(
  /^([^\s<>()[\]\\.,;:@"]+(\.[^\s<>()[\]\\.,;:@"]+)*|"[^"]+")@([A-Za-z\d-]+\.)+(com|co|net|org)$/,
)
export const nationalityNumberRegEx = passes(/^(9\d{2}[12]0\d{5}|200\d{7})$/)
export const IBANValidation = passes(/^JO\d{2}[A-Z]{4}\d{4}[A-Z0-9]{18}$/)
export const aliasRegex = passes(/^(?=.*[A-Za-z])[A-Za-z\d]{3,10}$/)
export const checkIfNumber = passes(/^\d+$/)

const latin = 'a-zA-Z'
const digits = '0-9'
const arabic = '\\u0621-\\u064A'
const arabicSigns = '\\u0600-\\u065F\\u066A-\\u06FF'
const arabicDigits = '\\u0660-\\u0669'
const spaces = '\\s'

/** Persian keyboards write two Arabic letters in forms of their own. */
const arabicLettersOf = (text: string) => text.replaceAll('ی', 'ي').replaceAll('ک', 'ك')

/**
 * Returns a function that removes all other characters. If only Latin digits are allowed, Arabic
 * ones are converted first.
 */
const keepOnly = (...characters: string[]) => {
  const others = new RegExp(`[^${characters.join('')}]`, 'g')
  const isInLatinDigits = characters.includes(digits) && !characters.includes(arabicDigits)
  return (typed: string) => {
    const text = characters.includes(arabic) ? arabicLettersOf(typed) : typed
    return (isInLatinDigits ? arabicToEnglishNumbers(text) : text).replace(others, '')
  }
}

export const numberReplaceRegEx = keepOnly(digits)
export const doubleReplaceRegEx = keepOnly(digits, '.')
export const specialCharsReplaceRegEx = keepOnly(latin, digits, spaces)
/** For bill numbers, IBANs, aliases and the numbers of documents, which are often copied with blanks. */
export const codeReplaceRegEx = keepOnly(latin, digits)
/** For codes that may have other characters. Removes blanks and marks that can't be seen. */
export const withoutBlanks = (text: string) =>
  arabicToEnglishNumbers(text).replace(
    /[\s\u00AD\u061C\u200B-\u200F\u202A-\u202E\u2060-\u2069]/g,
    '',
  )
export const englishReplaceRegEx = keepOnly(latin, ' ')
/** All letters that aren't Latin ones. Between these ranges are apostrophes, dashes and marks that can't be seen. */
const otherLetters = '\\u00C0-\\u1FFF\\u2070-\\uFFFF'
const keepAllLetters = keepOnly(latin, otherLetters, ' ')
/**
 * For fields that must be in Latin letters. Other letters are kept, so that the rule `inLatin` can
 * report them.
 */
export const keepLetters = (text: string) => keepAllLetters(text.replace(/\s/g, ' '))
export const hasOtherLetters = passes(new RegExp(`[${otherLetters}]`))
export const arabicReplaceRegEx = keepOnly(arabic, ' ')
/** The same for Arabic letters and the rule `inArabic`. Vowel signs are left out. */
export const keepArabicLetters = (text: string) =>
  keepLetters(arabicLettersOf(text).replace(/[\u064B-\u065F\u0670]/g, ''))
export const onlyCharacterReg = keepOnly(latin, arabic, spaces)
export const jobTitleSpecialCharsReplaceRegEx = keepOnly(latin, digits, arabic, spaces)
/** For notes that are sent to the operator. */
export const noteReplaceRegEx = keepOnly(latin, digits, arabicSigns, spaces)
export const specialCharacterReg = keepOnly(latin, digits, arabic, arabicDigits, spaces)
export const noteNumberReplaceRegEx = specialCharacterReg
const keepEmailCharacters = keepOnly(latin, digits, ' @._', '-')
export const emailReplaceRegEx = (text: string) => keepEmailCharacters(text).trim()

/** Masks an amount, except for its decimal point. */
export const numbersToStarsReplaceRegEx = (text: string) => text.replace(/[^.]/g, '*')

/** Whether a text is another one with one more character, as after a key press. */
export function isOneKeyMore(text: string, before: string) {
  let same = 0
  while (same < before.length && text[same] === before[same]) same++
  return text.length === before.length + 1 && text.slice(same + 1) === before.slice(same)
}
