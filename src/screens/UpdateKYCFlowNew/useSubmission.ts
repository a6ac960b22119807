import { t } from '../../i18n'
import { UpdateKYCSaveRequest } from '../../services/kycInquiry'
import { isWalletStopped } from '../../services/walletStatus'
import { goBackButton } from '../../session/goBackButton'
import { useSession } from '../../session/useSession'
import type { Ask } from '../../shared/steps'
import { useStep } from '../../shared/useStep'
import type { UpdateKycFlowForm } from '../../store/kycUpdate'
import { lookups } from '../../store/RegistrationLookupsAPI'
import { holderNow, store } from '../../store/store'
import { held } from './inquiry'
import { requestOf } from './request'

/** The kind of the additional document: as chosen, or the one that the server has by its name. */
async function documentKind(update: UpdateKycFlowForm, ask: Ask) {
  const { additionalDocs, nationality, isResidance: isResident, idType } = update
  const kind = held(update, 'OtherDoc_IMGBK_PATH')
  if (additionalDocs || !kind || !nationality) return additionalDocs
  const person = { NationalityCode: nationality.id, isResident, iDTypeID: idType?.id ?? '' }
  const kinds = await ask(store.dispatch(lookups.additionalDocuments(person)))
  return kinds.find(({ id, name, nameAr }) => [id, name, nameAr].includes(kind)) ?? null
}

/**
 * Sends the update. After a refusal or a lost answer all that was answered is still there, to be sent
 * again: the server knows the request by its number.
 */
export function useSubmission() {
  const { run } = useStep()
  const { renew } = useSession()
  return (update: UpdateKycFlowForm) =>
    run(async ({ ask, wait, tell }) => {
      const additionalDocs = await documentKind(update, ask)
      await ask(UpdateKYCSaveRequest(requestOf({ ...update, additionalDocs })))
      // The session is renewed with every outcome, but not waited for on a slow connection.
      if (isWalletStopped(holderNow().walletStatus)) await wait(renew())
      tell({
        icon: 'success',
        title: t('UpdateKYCNew.Success'),
        text: t('UpdateKYCNew.Operation done successfully'),
        onPress: () => goBackButton({ isGoHome: true }),
      })
    })
}
