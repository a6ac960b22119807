import type { Navigation } from '../../navigation/routes'
import type { RequiredFieldsKYC } from '../../services/kycInquiry'
import { wayOf } from '../../shared/draftPages'
import { beginDraft, draftOf } from '../../shared/useDraft'
import { useStep } from '../../shared/useStep'
import { fillUpdateKycFlowForm } from '../../store/kycUpdate'
import { initialUpdate, held } from './inquiry'
import { kycUpdate } from './pages'
import type { KycUpdateStackRoutes } from './routes'

/** The record has a nationality's name, while requests take its id. */
async function nationalityOf(name: string) {
  const { countryDialCodes } = await import('../../utils/countryDialCodes')
  const country = countryDialCodes.find((row) => row.name === name)
  return country ? { id: country.id, name, nameAr: '' } : null
}

/** Starts a draft for what the server requires. An existing draft for the same fields is kept. */
async function startDraft(inquiry: RequiredFieldsKYC) {
  const { values } = draftOf(fillUpdateKycFlowForm)
  if (JSON.stringify(values.inquiry) === JSON.stringify(inquiry)) return values
  const update = initialUpdate(inquiry, await nationalityOf(held({ inquiry }, 'Nationality')))
  beginDraft(fillUpdateKycFlowForm, update)
  return update
}

type Page = Exclude<keyof KycUpdateStackRoutes, 'MapSelectionKYC'>

/** Opens a page of the holder's record, by default the first that needs an update. */
export function useBegin(navigation: Navigation<KycUpdateStackRoutes>) {
  const { run } = useStep()
  return (inquiry: RequiredFieldsKYC, page?: Page) =>
    run(async () => {
      const update = await startDraft(inquiry)
      return () => navigation.navigate(page ?? wayOf(kycUpdate, update).way[0]!.name)
    })
}
