import { useState } from 'react'
import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { PermissionPopup } from '../../../shared/components/popups/PermissionPopup'
import { cameraPermission, permissionType } from '../../../shared/permissions'
import { useDraftPage } from '../../../shared/useDraftPage'
import type { RequestRoutes } from '../routes'
import { CardPage } from './CardPage'
import { cardsFor } from './cards'
import { questionnaire } from './pages'

/** Cards for the applicant's salary. Asks for the camera permission, which later pages need for photos. */
export function CardTypes({ navigation }: ScreenProps<'CardTypes', RequestRoutes>) {
  const [isRefused, setRefused] = useState(false)
  const page = useDraftPage(questionnaire, 'CardTypes', {
    onSubmit: async (_, next) => ((await cameraPermission()) ? next() : setRefused(true)),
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
        visible={isRefused}
        permissionTypeValue={permissionType.CAMERA}
        onRefresh={(isGranted) => setRefused(!isGranted)}
        onDismiss={() => setRefused(false)}
      />
    </>
  )
}
