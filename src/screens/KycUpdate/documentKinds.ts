import type { UpdateKycFlowForm } from '../../store/kycUpdate'
import type { LookupOption } from '../../store/RegistrationLookupsAPI'
import { held } from './inquiry'

/** The parameters of the request for the list of additional documents. */
export const documentQuery = ({ nationality, isResidance, idType }: UpdateKycFlowForm) => ({
  NationalityCode: nationality?.id ?? '',
  isResident: isResidance,
  iDTypeID: idType?.id ?? '',
})

/** The kind of the additional document in the holder's record, which stores its id or one of its names. */
export function heldKind(update: UpdateKycFlowForm, kinds: readonly LookupOption[]) {
  const kind = held(update, 'OtherDoc_IMGBK_PATH')
  return kinds.find(({ id, name, nameAr }) => [id, name, nameAr].includes(kind))
}
