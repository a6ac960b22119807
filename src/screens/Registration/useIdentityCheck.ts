import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import { IsCustomerRegistered } from '../../services/preLoginServices'
import { GetCSPDInfo } from '../../services/registration'
import { useStep } from '../../shared/useStep'
import type { RegistrationFlowForm } from '../../store/registration'
import { isAdultThisYear } from '../../utils/adults'
import { countryDialCodes } from '../../utils/countryDialCodes'
import { idTypes } from '../../utils/idTypes'
import { identityOf } from './registrationObject'

/** The civil registry's message when no person matches the data. */
const NO_MATCH = 'The NID Details provided are not correct'

const toLogin = () => navigate('LoginStackScreen', { screen: 'WalletNumber' })

/** `IsCustomerRegistered` takes a three-letter country code, where other services take the id. */
const countryCodeOf = (id?: string) =>
  countryDialCodes.find((country) => country.id === id)?.code ?? ''

/** Checks whether an applicant may open a wallet. Leads on with `next`, or shows why not. */
export function useIdentityCheck() {
  const { run } = useStep()
  return (form: RegistrationFlowForm, next: () => void) =>
    run(async ({ ask, tell }) => {
      const { wallet_number: MSISDN, cspdInfo, idType, nationality, personalInfo } = form
      const isNational = idType?.id === idTypes.nationalId
      const { BirthDate, IdValue } = identityOf(form)
      if (!isAdultThisYear(cspdInfo?.DateOfBirth ?? BirthDate))
        return tell({
          icon: 'error',
          title: t('NewRegistration.Sorry'),
          text: t('NewRegistration.AgentRegister'),
          onPress: toLogin,
        })

      if (!cspdInfo && isNational) {
        const typed = { MSISDN, BirthDate, DocID: personalInfo.documentNumber, NID: IdValue }
        await ask(GetCSPDInfo(typed), {
          onRefused: ({ message }) =>
            tell({
              icon: 'error',
              title: t('cards.PleaseTryAgain'),
              text: t(
                message === NO_MATCH
                  ? 'NewRegistration.PleaseCheckTheInformationEntered'
                  : 'NewRegistration.pleaseTryAgain',
              ),
            }),
        })
      }
      const Nationality = countryCodeOf(nationality?.id)
      const { IsRegistered } = await ask(
        IsCustomerRegistered({ IDType: idType?.id, IDValue: IdValue, Nationality, MSISDN }),
      )
      if (!IsRegistered) return next
      tell({
        icon: 'error',
        title: t('NewRegistration.UnableToRegister'),
        text: t('NewRegistration.NotEligible'),
        onPress: toLogin,
      })
    })
}
