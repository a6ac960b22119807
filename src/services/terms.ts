import { codeOf } from '../utils/codeOf'
import { bothLanguages, record, optionalBothLanguages } from './core/read'
import { CrudService, items } from './core/rest'

export const termsEntry = record({ title: optionalBothLanguages, description: bothLanguages })

/** `screenType` is a coded value, such as "1=>TermsAndConditions". */
type TermsOfScreen = { screenName: string; screenType: string }

export const getTerms = ({ screenName, screenType }: TermsOfScreen) =>
  CrudService.Create(
    'TermsAndConditions/TermsWithScreenName',
    { screenName, screenType: codeOf(screenType) },
    items(termsEntry),
  )
