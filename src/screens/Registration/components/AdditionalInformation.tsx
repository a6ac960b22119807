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

/** The last questions. Their answers go to the server with all that was asked before. */
export function AdditionalInformation() {
  const [isAsking, setAsking] = useState(false)
  const page = useStepPage('AdditionalInformation', (answers) => void openWallet(answers))
  const openWallet = useWalletOpening(page.next)
  // A wallet for somebody else is opened in a shop, whatever else is still to be answered.
  const isForAnother = page.values.additionalInfo.isRealBeneficiary === NO

  // The civil registry knows where somebody was born, by the id of the country.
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
        isModalVisible={isAsking}
        Massage={t('NewRegistration.RealBeneficiaryError')}
        isVisitConfirmBTN
        confirmBtnTitle={t('NewRegistration.Confirm')}
        Confirm={() => page.navigation.navigate('OnBoarding')}
        isVisitCencelBTN
        cancelBtnTitle={t('General.Cancel')}
        Cancel={() => {
          setAsking(false)
          page.set({ 'additionalInfo.isRealBeneficiary': YES })
        }}
      />
    </StepForm>
  )
}
