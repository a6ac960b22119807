import type { RegistrationFlowForm } from '../../store/registration'
import { idTypes } from '../../utils/idTypes'
import { isCardRead, type Papers } from './asked/papers'

export type Side = 'frontIdImage' | 'backIdImage' | 'additionalDocfrontIdImage'

/** The photos that the chosen documents need, in the order in which they are taken. */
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

/** The photos that the applicant takes. Those of a card that is read come from its scan. */
export const shotsOf = (papers: Papers) =>
  sidesOf(papers).filter((side) => !isCardRead(papers) || side === 'additionalDocfrontIdImage')

export const hasPhotos = (form: RegistrationFlowForm) => sidesOf(form).every((side) => form[side])
