import { t } from '../../i18n'
import { noteReplaceRegEx } from '../../utils/inputRules'
import { required } from '../../utils/rules'

export const NOTE_LENGTH = 100

/** Filter and rules of the note, which two forms ask for. */
export const noteRules = () => ({
  filter: noteReplaceRegEx,
  rules: [required(t('ZUZLimitProfile.NoteRequired'))],
})
