import { jobTitleSpecialCharsReplaceRegEx } from '../../../utils/inputRules'
import { withoutArabic } from '../../../utils/rules'

/**
 * The rules of a street field, which `ClassicFormPage` draws. The server takes Latin letters and digits
 * only. Arabic letters are not filtered out, so that the message about them refers to what is shown.
 */
export const street = {
  as: 'own' as const,
  filter: jobTitleSpecialCharsReplaceRegEx,
  maxLength: 150,
  rules: [withoutArabic],
}
