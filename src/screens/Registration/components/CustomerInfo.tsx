import { useContext } from 'react'
import { t } from '../../../i18n'
import { TextLink } from '../../../shared/components/buttons/TextLink'
import { VQButton } from '../../../shared/components/buttons/VQButton'
import { Panel } from '../../../shared/components/content/Panel'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { AnswerView } from '../../../shared/components/lists/AnswerView'
import { rowText } from '../../../shared/components/lists/rowText'
import { ValueRow } from '../../../shared/components/lists/ValueRow'
import { MessageContext } from '../../../shared/components/popups/MessageProvider'
import { genderText } from '../../../shared/genders'
import { space } from '../../../shared/theme'
import { useAnswer } from '../../../shared/useAnswer'
import type { RegistrationFlowForm } from '../../../store/registration'
import { isCardRead } from '../asked/papers'
import { useIdentityCheck } from '../useIdentityCheck'
import { useRegistry } from '../useRegistry'
import { useStepPage } from '../useStepPage'
import { StepForm } from './StepForm'

const joined = (...names: string[]) => names.filter(Boolean).join(' ')

/** The known data of the applicant, by their labels. */
function knownOf({ nationality, idType, cspdInfo: person, backIdText }: RegistrationFlowForm) {
  const papers = {
    [t('NewRegistration.NationalityData')]: nationality && rowText(nationality, 'name'),
    [t('NewRegistration.IDTypeData')]: idType && rowText(idType, 'name'),
  }
  if (!person) return papers
  return {
    [t('NewRegistration.FullNameENCSPD')]: joined(
      ...[person.FirstNameEn, person.SecondNameEn, person.ThirdNameEn, person.FamilyNameEn],
    ),
    [t('NewRegistration.FullNameARCSPD')]: joined(
      ...[person.FirstNameAr, person.SecondNameAr, person.ThirdNameAr, person.FamilyNameAr],
    ),
    [t('NewRegistration.Gender')]: genderText(person.Gender),
    [t('NewRegistration.DateOfBirth')]: person.DateOfBirth,
    [t('NewRegistration.MotherName')]: person.MotherName,
    ...papers,
    [t('NewRegistration.NationalNumber')]: backIdText?.NationalNumber,
    [t('NewRegistration.DocumentNumber')]: person.IDNumber,
    [t('NewRegistration.DocumentExpiry')]: person.IDExpiryDate,
  }
}

/** Shows the civil registry's record to confirm, or asks for the data on the documents. */
export function CustomerInfo() {
  const { confirm } = useContext(MessageContext)
  const check = useIdentityCheck()
  const page = useStepPage('CustomerInfo', check)
  const { cspdInfo } = page.values
  const isAwaited = isCardRead(page.values) && cspdInfo === undefined
  const registry = useAnswer(useRegistry(), undefined, { isReady: isAwaited })

  // This step has no back button, so a lost response needs another way out.
  const leave = () =>
    confirm({
      icon: 'waiting',
      title: t('NewRegistration.LeaveQuestion'),
      text: t('NewRegistration.LeaveText'),
      button: t('NewRegistration.Leave'),
      onPress: () => page.navigation.navigate('OnBoarding'),
    })

  if (isAwaited)
    return (
      <AnswerView
        answer={registry}
        alternatives={
          <VQButton type="outline" title={t('NewRegistration.Leave')} onPress={leave} />
        }
      >
        {() => null}
      </AnswerView>
    )
  return (
    <StepForm
      heading={t(cspdInfo ? 'NewRegistration.ConfirmData' : 'NewRegistration.FillBlanks')}
      button={t(cspdInfo ? 'NewRegistration.Confirm' : 'NewRegistration.Update')}
      onPress={page.submit}
    >
      <Panel style={{ marginBottom: space.l }}>
        {Object.entries(knownOf(page.values)).map(
          ([label, value]) => !!value && <ValueRow key={label} label={label} value={value} />,
        )}
      </Panel>
      <TextLink mb={space.l} onPress={() => page.navigation.navigate('ScreenRegistationCamera')}>
        {t('NewRegistration.ScanAgain')}
      </TextLink>
      <FormFields asked={page.asked} form={page} />
    </StepForm>
  )
}
