import { codeOf } from '../utils/codeOf'
import { bothLanguages, mapped, record, optionalBothLanguages } from './core/read'
import { CrudService, items } from './core/rest'

/** A short text, such as the declaration to sign, may be in `title` alone. */
export const termsEntry = mapped(
  record({ title: optionalBothLanguages, description: optionalBothLanguages }),
  ({ title, description }) => ({
    title,
    description: description.english ? description : bothLanguages(title),
  }),
)

/** `screenType` is a coded value, such as "1=>TermsAndConditions". */
type TermsOfScreen = { screenName: string; screenType: string }

export const getTerms = ({ screenName, screenType }: TermsOfScreen) =>
  CrudService.Create(
    'TermsAndConditions/TermsWithScreenName',
    { screenName, screenType: codeOf(screenType) },
    items(termsEntry),
  )
