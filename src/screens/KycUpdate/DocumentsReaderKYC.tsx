import { t, type TextKey } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { rowText } from '../../shared/components/lists/rowText'
import { useAnswer } from '../../shared/useAnswer'
import { useDraft } from '../../shared/useDraft'
import { fillUpdateKycFlowForm, type UpdateKycFlowForm } from '../../store/kycUpdate'
import { lookups, type LookupOption } from '../../store/RegistrationLookupsAPI'
import { DocumentPhotos } from '../../shared/capture/documents/DocumentPhotos'
import type { Side } from '../Registration/papersPhotos'
import { screenAfterPhotos, sidesOf, withPhoto } from './captures'
import { heldKind, idTypeText, documentQuery } from './documentKinds'
import { held } from './inquiry'
import type { KycUpdateStackRoutes } from './routes'

function promptOf(side: Side, update: UpdateKycFlowForm, additional?: LookupOption | null) {
  const of = (key: string, paper: string) =>
    `${t(`UpdateKYCNew.${key}` as TextKey).trim()} ${paper}`
  if (side === 'additionalDocfrontIdImage') {
    // Without the list of kinds, the record may still have the name of this one.
    const kind = additional ? rowText(additional, 'name') : held(update, 'OtherDoc_IMGBK_PATH')
    return /\D/.test(kind)
      ? of('Capture document of', kind)
      : t('NewRegistration.JoAdditionalDocument')
  }
  const from = side === 'frontIdImage' ? 'front' : 'back'
  return of(`Please take a photo for the ${from} side of the passport`, idTypeText(update))
}

/** Takes the photos of documents that the camera doesn't read. */
export function DocumentsReaderKYC({
  navigation,
}: ScreenProps<'DocumentsReaderKYC', KycUpdateStackRoutes>) {
  const { values, now, change } = useDraft(fillUpdateKycFlowForm)
  const sides = sidesOf(values)
  const kinds = useAnswer(lookups.additionalDocuments, documentQuery(values), {
    isReady: !values.additionalDocs && sides.includes('additionalDocfrontIdImage'),
  })
  const additional = values.additionalDocs ?? heldKind(values, kinds.data)
  const photos = sides.flatMap((side) => (values[side] ? [[side, values[side]]] : []))
  return (
    <DocumentPhotos<Side>
      shots={sides.map((side) => ({ name: side, prompt: promptOf(side, values, additional) }))}
      held={Object.fromEntries(photos)}
      onTaken={(side, photo) => change(withPhoto(side, photo))}
      onDone={() => navigation.replace(screenAfterPhotos(now()))}
      onLeave={navigation.goBack}
    />
  )
}
