import { t } from '../../i18n'
import { done } from '../../services/core/answer'
import { goBackButton } from '../../session/goBackButton'
import { sendRecord } from '../../session/sendRecord'
import type { Ask } from '../../shared/steps'
import { useStep } from '../../shared/useStep'
import type { UpdateKycFlowForm } from '../../store/kycUpdate'
import { lookups } from '../../store/RegistrationLookupsAPI'
import { store } from '../../store/store'
import { held } from './inquiry'
import { requestOf } from './request'

/** The kind of the additional document: as chosen, or the one that the server has by its name. */
async function documentKind(update: UpdateKycFlowForm, ask: Ask) {
  const { additionalDocs, nationality, isResidance: isResident, idType } = update
  const kind = held(update, 'OtherDoc_IMGBK_PATH')
  if (additionalDocs || !kind || !nationality) return additionalDocs
  const person = { NationalityCode: nationality.id, isResident, iDTypeID: idType?.id ?? '' }
  const kinds = await ask(
    store
      .dispatch(lookups.additionalDocuments(person))
      // Who has no list to choose from can still send everything else.
      .then((answer) => (answer.outcome === 'refused' ? done([]) : answer)),
  )
  return kinds.find(({ id, name, nameAr }) => [id, name, nameAr].includes(kind)) ?? null
}

/**
 * Sends the update. After a refusal or a lost answer all that was answered is still there, to be sent
 * again: the server knows the request by its number.
 */
export function useSubmission() {
  const { run } = useStep()
  return (update: UpdateKycFlowForm) =>
    run(async ({ ask, wait, tell }) => {
      const additionalDocs = await documentKind(update, ask)
      await sendRecord({ ask, wait }, requestOf({ ...update, additionalDocs }))
      tell({
        icon: 'success',
        title: t('UpdateKYCNew.Success'),
        text: t('UpdateKYCNew.Operation done successfully'),
        onPress: () => goBackButton({ isGoHome: true }),
      })
    })
}
