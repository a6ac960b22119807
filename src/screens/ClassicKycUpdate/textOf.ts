import { t } from '../../i18n'
import { genderText } from '../../shared/genders'
import { dayText, readDate } from '../../utils/dates'
import { getMobileNumber } from '../../utils/mobileNumbers'
import type { UpdateKYCFieldsTypes } from './fieldsTypes'
import { answerOf } from './known'

type Field = (typeof UpdateKYCFieldsTypes)[number]

/** Formats a value of the record. Empty and unreadable values stay as they are. */
export function textOf(value: string, name: Field['fieldName'], type: Field['fieldType']) {
  if (!value.trim()) return ''
  if (name === 'gender') return genderText(value)
  switch (type) {
    case 'bool':
      return t(answerOf(value) === '1' ? 'NewRegistration.Yes' : 'NewRegistration.No')
    case 'mobileNumber':
      return getMobileNumber(value) || value
    case 'date':
    case 'dateTime': {
      const date = readDate(value)?.result
      if (!date) return value
      return type === 'date' ? dayText(date) : date.locale('en').format('DD/MM/YYYY hh:mm A')
    }
    default:
      return value
  }
}
