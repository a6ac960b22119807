import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { rowText } from '../../../shared/components/lists/rowText'
import { useDraft } from '../../../shared/useDraft'
import type { RegistrationFlowForm } from '../../../store/registration'
import { idTypes } from '../../../utils/idTypes'
import { DocumentPhotos } from '../../../shared/capture/documents/DocumentPhotos'
import { paperNames } from '../asked/papers'
import { stepIndex, registration } from '../pages'
import { shotsOf, type Side } from '../papersPhotos'
import type { RegistrationStackRoutes } from '../routes'

const names: typeof paperNames = {
  ...paperNames,
  [idTypes.passport]: 'NewRegistration.PassportNumber',
}

function promptOf(side: Side, { idType, additionalDocs }: RegistrationFlowForm) {
  const name = names[idType?.id ?? '']
  const paper =
    side === 'additionalDocfrontIdImage'
      ? additionalDocs && rowText(additionalDocs, 'name')
      : name && t(name)
  const from = side === 'backIdImage' ? 'FromBackSide' : 'FromFrontSide'
  return [t('NewRegistration.PleaseTakePhotoOf'), paper, t(`NewRegistration.${from}`)]
    .map((part) => part?.trim())
    .join(' ')
}

/** Takes the photos of documents that the camera doesn't read. */
export function DocumentsReader({
  navigation,
}: ScreenProps<'DocumentsReader', RegistrationStackRoutes>) {
  const { values, change } = useDraft(registration.draft)
  const held = shotsOf(values).flatMap((side) => {
    const photo = values[side]
    return photo ? [[side, photo] as const] : []
  })
  return (
    <DocumentPhotos<Side>
      shots={shotsOf(values).map((side) => ({
        name: side,
        prompt: promptOf(side, values),
        isUnconfirmed: side === 'additionalDocfrontIdImage',
      }))}
      held={Object.fromEntries(held)}
      onTaken={(side, photo) => change({ [side]: photo })}
      onDone={() => navigation.navigate('FaceCameraRegisitrtionCamera')}
      onLeave={() =>
        navigation.navigate('Registration', { customIndex: stepIndex('NationalityInfo') })
      }
    />
  )
}
