import type { RegistrationFlowForm } from '../../store/registration'
import { idTypes } from '../../utils/idTypes'
import { isCardRead, type Papers } from './asked/papers'

export type Side = 'frontIdImage' | 'backIdImage' | 'additionalDocfrontIdImage'

/** The photos that belong to somebody's papers, in the order in which they are taken. */
export function sidesOf(papers: Papers): Side[] {
  const { nationality, idType, additionalDocs } = papers
  const isSyrianPassport =
    idType?.id === idTypes.passport && nationality?.name === 'Syrian Arab Republic'
  const hasBack =
    isCardRead(papers) || isSyrianPassport || idType?.id === idTypes.sonsOfJordanianWomen
  const sides: Side[] = ['frontIdImage']
  if (hasBack) sides.push('backIdImage')
  if (additionalDocs) sides.push('additionalDocfrontIdImage')
  return sides
}

/** Those that the applicant takes: a card that is read gives its own. */
export const shotsOf = (papers: Papers) =>
  sidesOf(papers).filter((side) => !isCardRead(papers) || side === 'additionalDocfrontIdImage')

export const hasPhotos = (form: RegistrationFlowForm) => sidesOf(form).every((side) => form[side])
