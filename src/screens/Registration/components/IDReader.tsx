import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { useDraft } from '../../../shared/useDraft'
import { CardScan } from '../../../shared/capture/card/CardScan'
import { gazaStripCard, nationalIdCard } from '../../../shared/capture/card/cardKinds'
import { idTypes } from '../../../utils/idTypes'
import { stepIndex, registration } from '../pages'
import type { RegistrationStackRoutes } from '../routes'
import { useRegistry } from '../useRegistry'

/** Scans an ID card. The applicant goes on while the civil registry looks it up. */
export function IDReader({ navigation }: ScreenProps<'IDReader', RegistrationStackRoutes>) {
  const { values, change } = useDraft(registration.draft)
  const identify = useRegistry()
  const isOfGaza = values.idType?.id === idTypes.gazaStrip
  return (
    <CardScan<unknown, { birthOfDate: string; CardIdNumber: string; NationalNumber: string }>
      kind={isOfGaza ? gazaStripCard : nationalIdCard}
      name={t(isOfGaza ? 'NewRegistration.SonsOfGazaStip' : 'NewRegistration.NationalID')}
      onRead={({ front, back }) => {
        change(({ backIdText }) => ({
          frontIdImage: front.picture,
          backIdImage: back.picture,
          backIdText: back.text,
          cspdInfo: undefined,
          isRegistryDown: false,
          // Drops what belongs to the owner of another card that was scanned before.
          ...(backIdText?.NationalNumber !== back.text.NationalNumber && {
            personalInfo: registration.draft.empty.personalInfo,
            placeOfBirth: null,
          }),
        }))
        void identify()
        navigation.navigate(
          values.additionalDocs ? 'DocumentsReader' : 'FaceCameraRegisitrtionCamera',
        )
      }}
      onGiveUp={() => navigation.navigate('FailedPopup')}
      onLeave={() =>
        navigation.navigate('Registration', { customIndex: stepIndex('NationalityInfo') })
      }
    />
  )
}
