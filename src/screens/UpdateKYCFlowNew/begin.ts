import type { RequiredFieldsKYC } from '../../services/kycInquiry'
import { beginDraft, draftOf } from '../../shared/useDraft'
import { fillUpdateKycFlowForm } from '../../store/kycUpdate'
import { beginningOf, held } from './inquiry'

/** The server knows nationalities by their names, and asks for them by number. */
async function nationalityOf(name: string) {
  const { countryDialCodes } = await import('../../utils/countryDialCodes')
  const country = countryDialCodes.find((row) => row.name === name)
  return country ? { id: country.id, name, nameAr: '' } : null
}

/** Opens the holder's record. What was answered to the same request already stays. */
export async function begin(inquiry: RequiredFieldsKYC) {
  const nationality = await nationalityOf(held({ inquiry }, 'Nationality'))
  const { values } = draftOf(fillUpdateKycFlowForm)
  if (values.inquiry?.RequestNum === inquiry.RequestNum) return values
  const update = beginningOf(inquiry, nationality)
  beginDraft(fillUpdateKycFlowForm, update)
  return update
}
