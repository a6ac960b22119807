import { jobTitleSpecialCharsReplaceRegEx } from '../../../utils/inputRules'
import { withoutArabic } from '../../../utils/rules'

/**
 * A street, which `FieldsWithStreet` draws. The server takes Latin letters and digits; Arabic ones stay in
 * sight, so that the holder reads what is wrong with them.
 */
export const street = {
  as: 'own' as const,
  filter: jobTitleSpecialCharsReplaceRegEx,
  rules: [withoutArabic],
}
