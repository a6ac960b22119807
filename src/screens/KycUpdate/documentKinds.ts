import { t } from '../../i18n'
import type { UpdateKycFlowForm } from '../../store/kycUpdate'
import type { LookupOption } from '../../store/RegistrationLookupsAPI'
import { idTypes } from '../../utils/idTypes'
import { paperNames } from '../Registration/asked/papers'
import { held } from './inquiry'

const idTypeNames: typeof paperNames = {
  ...paperNames,
  [idTypes.temporaryPassport]: 'NewRegistration.NationalNumber',
  [idTypes.passport]: 'NewRegistration.PassportNumber',
}

/** The holder's ID type, as the update calls it. */
export function idTypeText(update: UpdateKycFlowForm) {
  const name = idTypeNames[update.idType?.id ?? '']
  return name ? t(name) : held(update, 'IDType')
}

/** The parameters of the request for the list of additional documents. */
export const documentQuery = ({ nationality, isResidance, idType }: UpdateKycFlowForm) => ({
  NationalityCode: nationality?.id ?? '',
  isResident: isResidance,
  iDTypeID: idType?.id ?? '',
})

/** The kind of the additional document in the holder's record, which stores its id or one of its names. */
export function heldKind(update: UpdateKycFlowForm, kinds?: readonly LookupOption[]) {
  const kind = held(update, 'OtherDoc_IMGBK_PATH')
  return kinds?.find(({ id, name, nameAr }) => [id, name, nameAr].includes(kind))
}
