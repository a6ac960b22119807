import { useState } from 'react'
import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { PermissionPopup } from '../../../shared/components/popups/PermissionPopup'
import { permissionType } from '../../../shared/permissions'
import { useDraftPage } from '../../../shared/useDraftPage'
import type { RequestRoutes } from '../routes'
import { CardPage } from './CardPage'
import { cardsFor } from './cards'
import { questionnaire } from './pages'

/** Cards for the applicant's salary. Asks for the camera permission, which later pages need for photos. */
export function CardTypes({ navigation }: ScreenProps<'CardTypes', RequestRoutes>) {
  const [isCameraOpen, setCameraOpen] = useState(false)
  const [isAsking, setAsking] = useState(false)
  const page = useDraftPage(questionnaire, 'CardTypes', {
    onSubmit: (_, next) => (isCameraOpen ? next() : setAsking(true)),
  })
  const { length } = cardsFor(page.values.monthlySalary)
  const sentences = [
    t('CreditCards.eligibleS'),
    t('CreditCards.eligibleM'),
    t('CreditCards.eligibleAll'),
  ]
  return (
    <>
      {length ? (
        <CardPage
          onBack={navigation.goBack}
          heading={t('CreditCards.Congrats')}
          text={sentences[length - 1]}
          button={t('General.Next')}
          onPress={page.submit}
        >
          <FormFields asked={page.asked} form={page} />
        </CardPage>
      ) : (
        <CardPage
          onBack={navigation.goBack}
          heading={t('CreditCards.Sorry')}
          text={t('CreditCards.NotEligible')}
          button={t('CreditCards.Back')}
          onPress={navigation.goBack}
        />
      )}
      <PermissionPopup
        visible={isAsking}
        permissionTypeValue={permissionType.CAMERA}
        onRefresh={(isGranted) => {
          setCameraOpen(isGranted)
          setAsking(!isGranted)
        }}
        onDismiss={() => setAsking(false)}
      />
    </>
  )
}
