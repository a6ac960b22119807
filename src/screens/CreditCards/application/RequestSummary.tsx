import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { isRTL, t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { VQButton } from '../../../shared/components/buttons/VQButton'
import { VQ_CC_SubmitCCRequestV1 } from '../../../services/creditCardServices'
import { DetailsCard } from '../../../shared/components/lists/DetailsCard'
import { FormScreen } from '../../../shared/components/pages/FormScreen'
import { space } from '../../../shared/theme'
import { useDraftPage } from '../../../shared/useDraftPage'
import { fillCreditCardApplication, type CreditCardApplicationForm } from '../../../store/flowForms'
import { figure, plainDinars, withCurrency } from '../../../utils/amounts'
import { jordanNow } from '../../../utils/dates'
import type { ApplicationRoutes } from '../routes'
import { useSubmission } from '../useSubmission'
import { classByCode } from './cardClasses'
import { ChosenCard } from './ChosenCard'
import { application } from './pages'
import { requestOf } from './request'

const short = (name = '') => (name.length > 25 ? `${name.slice(0, 25)}...` : name)

const statusText = (status: string) =>
  ({
    1: t('CreditCardRequest.Employee'),
    2: t('CreditCardRequest.Retired'),
    3: t('CreditCardRequest.Business Owner'),
    4: t('CreditCardRequest.Doctors'),
    5: t('CreditCardRequest.Student'),
  })[status]

/** Questions that weren't asked have no value, and their rows are left out. */
const workRows = (form: CreditCardApplicationForm) => [
  { label: t('CreditCardRequest.employment status'), value: statusText(form.employmentStatus) },
  { label: t('CreditCardRequest.companyName'), value: short(form.companyName?.Txt) },
  {
    label: t('CreditCardRequest.companyEstablishmentDate'),
    value: form.companyEstablishmentDate,
  },
  {
    label: t('CreditCardRequest.monthlySalary'),
    value: form.monthlySalary && withCurrency(form.monthlySalary),
  },
  { label: t('CreditCardRequest.doctorType'), value: form.doctorTypeData?.Txt },
  { label: t('CreditCardRequest.professionalLicenseDate'), value: form.licenseDoctorData },
  { label: t('CreditCardRequest.University name'), value: short(form.universityNameData?.Txt) },
  { label: t('CreditCardRequest.Academic year'), value: form.academicYearData?.Txt },
]

function referralRows(form: CreditCardApplicationForm) {
  const isPerson = form.ReferralTypeIDField === '2'
  const choice = t(
    isPerson ? 'CreditCardRequest.recommendedByNumber' : 'CreditCardRequest.Social media channel',
  )
  const value = isPerson ? form.ReferralMobileNumberField : form.ReferralCodeField?.Txt
  return value
    ? [
        { label: t('CreditCardRequest.hear about credit card'), value: choice },
        { label: choice, value },
      ]
    : []
}

/** Shows all answers for review, and sends the application. */
export function RequestSummary({ navigation }: ScreenProps<'RequestSummary', ApplicationRoutes>) {
  const { answers } = useDraftPage(application, 'RequestSummary')
  const goHome = () => navigation.navigate('HomeScreen')
  const submit = useSubmission(fillCreditCardApplication, {
    event: 'SubmitCreditCardRequest',
    receivedTitle: t('UpdateKYCNew.Success'),
    refusedTitle: t('cards.Failed'),
    onRefused: goHome,
    onReceived(status) {
      if (!status) return goHome()
      // Reset the stack, so that Back doesn't return to the application that was sent.
      const params = { creditCardRequestStatus: status }
      navigation.reset({ index: 0, routes: [{ name: 'CreditCardStatus', params }] })
    },
  })
  const send = () =>
    submit(async () => {
      const request = await requestOf(answers)
      return () => VQ_CC_SubmitCCRequestV1(request)
    })
  const [requestedAt] = useState(() => jordanNow().locale('en').format('DD MMM YYYY - HH:mm:ss'))
  const { city } = answers
  const referral = referralRows(answers)
  return (
    <FormScreen
      title={t('CreditCardRequest.RequestSummary')}
      footer={
        <VQButton type="solid" title={t('CreditCardRequest.submit')} onPress={() => void send()} />
      }
    >
      <View style={styles.boxes}>
        <ChosenCard
          cardClass={classByCode(answers.eligibleCard)}
          limit={plainDinars(answers.cardLimit)}
        />
        <DetailsCard title={t('CreditCardRequest.work details')} rows={workRows(answers)} />
        <DetailsCard
          title={t('CreditCardRequest.Delivery addressSummary')}
          rows={[
            {
              label: t('CreditCardRequest.city'),
              value: isRTL() ? city?.nameAr || city?.name : city?.name,
            },
            { label: t('CreditCardRequest.area'), value: answers.area },
            { label: t('CreditCardRequest.Street'), value: answers.street },
          ]}
        />
        {!!referral.length && (
          <DetailsCard title={t('CreditCardRequest.hear about credit card')} rows={referral} />
        )}
        <DetailsCard
          title={t('CreditCardRequest.Date and Time')}
          rows={[{ label: t('CreditCardRequest.Request Date'), value: figure(requestedAt) }]}
        />
      </View>
    </FormScreen>
  )
}

const styles = StyleSheet.create({ boxes: { gap: space.m } })
