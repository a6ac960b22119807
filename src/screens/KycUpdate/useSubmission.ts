import { useNavigation } from '@react-navigation/core'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { done } from '../../services/core/answer'
import { goBackButton } from '../../session/goBackButton'
import { sendRecord } from '../../session/sendRecord'
import type { Ask } from '../../shared/steps'
import { useStep } from '../../shared/useStep'
import type { UpdateKycFlowForm } from '../../store/kycUpdate'
import { lookups } from '../../store/RegistrationLookupsAPI'
import { store } from '../../store/store'
import { heldKind, documentQuery } from './documentKinds'
import { held } from './inquiry'
import { requestOf } from './request'
import type { KycUpdateStackRoutes } from './routes'

/** The kind of the additional document: the chosen one, or the one in the holder's record. */
async function documentKind(update: UpdateKycFlowForm, ask: Ask) {
  const { additionalDocs, nationality } = update
  if (additionalDocs || !held(update, 'OtherDoc_IMGBK_PATH') || !nationality) return additionalDocs
  const kinds = await ask(
    store
      .dispatch(lookups.additionalDocuments(documentQuery(update)))
      // Without the list the update is sent without a kind.
      .then((answer) => (answer.outcome === 'refused' ? done([]) : answer)),
  )
  return heldKind(update, kinds) ?? null
}

/** Submits the update. The draft is kept after a refusal or a lost response. */
export function useSubmission() {
  const { run } = useStep()
  const navigation = useNavigation<Navigation<KycUpdateStackRoutes>>()
  return (update: UpdateKycFlowForm) =>
    run(async ({ ask, wait, tell }) => {
      const additionalDocs = await documentKind(update, ask)
      await sendRecord({ ask, wait }, requestOf({ ...update, additionalDocs }), {
        // After a lost response, the reloaded record on the first page shows whether the update arrived.
        onRead: (outcome) => outcome === 'unknown' && navigation.navigate('PersonalInformationV1'),
      })
      tell({
        icon: 'success',
        title: t('UpdateKYCNew.Success'),
        text: t('UpdateKYCNew.Operation done successfully'),
        onPress: () => goBackButton({ isGoHome: true, notice: t('UpdateKYC.LogInAgain') }),
      })
    })
}
