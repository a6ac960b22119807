import type { UpdateKycFlowForm } from '../../store/kycUpdate'
import type { LookupOption } from '../../store/RegistrationLookupsAPI'
import { held } from './inquiry'

/** Whom the server's list of additional documents is for. */
export const personOf = ({ nationality, isResidance, idType }: UpdateKycFlowForm) => ({
  NationalityCode: nationality?.id ?? '',
  isResident: isResidance,
  iDTypeID: idType?.id ?? '',
})

/** The additional document that the server has of the holder. It may be kept by any of its names. */
export function heldKind(update: UpdateKycFlowForm, kinds: readonly LookupOption[]) {
  const kind = held(update, 'OtherDoc_IMGBK_PATH')
  return kinds.find(({ id, name, nameAr }) => [id, name, nameAr].includes(kind))
}
