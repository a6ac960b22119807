import { t } from '../../i18n'
import { noteReplaceRegEx } from '../../utils/inputRules'
import { required } from '../../utils/rules'

export const NOTE_LENGTH = 100

/** What both forms know of the holder's note. */
export const noteRules = () => ({
  filter: noteReplaceRegEx,
  rules: [required(t('ZUZLimitProfile.NoteRequired'))],
})
