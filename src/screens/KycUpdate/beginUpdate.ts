import type { Navigation } from '../../navigation/routes'
import type { RequiredFieldsKYC } from '../../services/kycInquiry'
import { wayOf } from '../../shared/draftPages'
import { beginDraft, draftOf } from '../../shared/useDraft'
import { fillUpdateKycFlowForm } from '../../store/kycUpdate'
import { countryDialCodes } from '../../utils/countryDialCodes'
import { initialUpdate, held } from './inquiry'
import { kycUpdate } from './pages'
import type { KycUpdateStackRoutes } from './routes'

/** The record has a nationality's name, while requests take its id. */
function nationalityOf(name: string) {
  const country = countryDialCodes.find((row) => row.name === name)
  return country ? { id: country.id, name, nameAr: '' } : null
}

/** Starts a draft for what the server requires. An existing draft for the same fields is kept. */
function startDraft(inquiry: RequiredFieldsKYC) {
  const { values, change } = draftOf(fillUpdateKycFlowForm)
  if (JSON.stringify(values.inquiry?.FieldDate) === JSON.stringify(inquiry.FieldDate)) {
    // Each inquiry may have a request number of its own.
    change({ inquiry })
    return values
  }
  const update = initialUpdate(inquiry, nationalityOf(held({ inquiry }, 'Nationality')))
  beginDraft(fillUpdateKycFlowForm, update)
  return update
}

/** Opens a page of the holder's record, by default the first that needs an update. */
export function beginUpdate(
  { navigate }: Navigation<KycUpdateStackRoutes>,
  inquiry: RequiredFieldsKYC,
  page?: Exclude<keyof KycUpdateStackRoutes, 'MapSelectionKYC'>,
) {
  const update = startDraft(inquiry)
  navigate(page ?? wayOf(kycUpdate, update).way[0]!.name)
}
