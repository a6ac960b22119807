import { t } from '../../i18n'
import { noteReplaceRegEx } from '../../utils/inputRules'
import { required } from '../../utils/rules'

/** Filter and rules of the note, which two forms ask for. */
export const noteRules = () => ({
  filter: noteReplaceRegEx,
  maxLength: 100,
  rules: [required(t('ZUZLimitProfile.NoteRequired'))],
})
