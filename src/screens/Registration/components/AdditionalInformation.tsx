import { useEffect, useEffectEvent, useState } from 'react'
import { t } from '../../../i18n'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { GeneralConfirmPopUp } from '../../../shared/components/popups/GeneralConfirmPopUp'
import { useAnswer } from '../../../shared/useAnswer'
import { lookups } from '../../../store/RegistrationLookupsAPI'
import { NO, YES } from '../../../store/registration'
import { useStepPage } from '../useStepPage'
import { useWalletOpening } from '../useWalletOpening'
import { StepForm } from './StepForm'

/** The last form. Submitting it sends the registration and opens the wallet. */
export function AdditionalInformation() {
  const [isAsking, setAsking] = useState(false)
  const page = useStepPage('AdditionalInformation', (answers) => void openWallet(answers))
  const openWallet = useWalletOpening(page.next)
  // Only shops open wallets for other people. Say so before the other fields are checked.
  const isForAnother = page.values.additionalInfo.isRealBeneficiary === NO

  // The civil registry gives the country of birth as an id.
  const { data: countries } = useAnswer(lookups.countries)
  const fill = useEffectEvent(() =>
    page.change(({ placeOfBirth, cspdInfo }) => ({
      placeOfBirth:
        placeOfBirth ?? countries?.find(({ id }) => id === cspdInfo?.PlaceOfBirth) ?? null,
    })),
  )
  useEffect(() => fill(), [countries])

  return (
    <StepForm
      heading={t('NewRegistration.MoreAboutYou')}
      button={t('NewRegistration.Next')}
      onPress={isForAnother ? () => setAsking(true) : page.submit}
    >
      <FormFields asked={page.asked} form={page} />
      <GeneralConfirmPopUp
        visible={isAsking}
        Massage={t('NewRegistration.RealBeneficiaryError')}
        isVisitConfirmBTN
        confirmBtnTitle={t('NewRegistration.Confirm')}
        Confirm={() => page.navigation.navigate('OnBoarding')}
        isVisitCencelBTN
        cancelBtnTitle={t('General.Cancel')}
        onClose={() => {
          setAsking(false)
          page.set({ 'additionalInfo.isRealBeneficiary': YES })
        }}
      />
    </StepForm>
  )
}
