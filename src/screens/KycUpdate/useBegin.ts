import type { Navigation } from '../../navigation/routes'
import type { RequiredFieldsKYC } from '../../services/kycInquiry'
import { wayOf } from '../../shared/draftPages'
import { beginDraft, draftOf } from '../../shared/useDraft'
import { useStep } from '../../shared/useStep'
import { fillUpdateKycFlowForm } from '../../store/kycUpdate'
import { beginningOf, held } from './inquiry'
import { kycUpdate } from './pages'
import type { KycUpdateStackRoutes } from './routes'

/** The server knows nationalities by their names, and asks for them by number. */
async function nationalityOf(name: string) {
  const { countryDialCodes } = await import('../../utils/countryDialCodes')
  const country = countryDialCodes.find((row) => row.name === name)
  return country ? { id: country.id, name, nameAr: '' } : null
}

/** What was answered to the same request already stays. */
async function begin(inquiry: RequiredFieldsKYC) {
  const { values } = draftOf(fillUpdateKycFlowForm)
  if (JSON.stringify(values.inquiry) === JSON.stringify(inquiry)) return values
  const update = beginningOf(inquiry, await nationalityOf(held({ inquiry }, 'Nationality')))
  beginDraft(fillUpdateKycFlowForm, update)
  return update
}

type Page = Exclude<keyof KycUpdateStackRoutes, 'MapSelectionKYC'>

/** Opens a page of the holder's record. Without one it is the first that is due. */
export function useBegin(navigation: Navigation<KycUpdateStackRoutes>) {
  const { run } = useStep()
  return (inquiry: RequiredFieldsKYC, page?: Page) =>
    run(async () => {
      const update = await begin(inquiry)
      return () => navigation.navigate(page ?? wayOf(kycUpdate, update).way[0]!.name)
    })
}
