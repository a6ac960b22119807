import { useContext, useEffect, useEffectEvent } from 'react'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import type { CodeItem } from '../../services/remittances'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { SearchPickerList } from '../../shared/components/lists/SearchPickerList'
import { SearchPickerWithFlag } from '../../shared/components/lists/SearchPickerWithFlag'
import { plainError } from '../../shared/messages'
import { useAnswer } from '../../shared/useAnswer'
import {
  fetchCountryCurrencies,
  fetchDeliveryService,
  fetchDestCountry,
  fetchMexicoCityStates,
  fetchUSAStates,
} from '../../store/remittanceSlices'
import { useDraftPage } from '../../shared/useDraftPage'
import { specialCase } from './draftFor'
import { remittance } from './pages'
import type { RemittanceStackRoutes } from './routes'

// The pages that ask for the destination: country, state, city, currency and delivery option.

type Props = { navigation: Navigation<RemittanceStackRoutes> }

/** Shows an error and leads home, for an option that the partner offers but can't serve. */
function useUnavailable(navigation: Props['navigation']) {
  const { say } = useContext(MessageContext)
  return () =>
    say({
      ...plainError(t('IRFlow.OperationError')),
      onPress: () => navigation.navigate('HomeScreen'),
    })
}

export function IRCountries({ navigation }: Props) {
  const { change, next } = useDraftPage(remittance, 'IRCountries')
  const answer = useAnswer(fetchDestCountry)
  const tell = useUnavailable(navigation)
  const leave = useEffectEvent(() => {
    if (answer.data && answer.data.length < 2) tell()
  })
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation])
  return (
    <BaseScreen>
      <SearchPickerWithFlag
        isIR
        title={t('IRFlow.DestinationCountry')}
        rows={answer}
        nameProp="Description"
        onItemSelected={(Country: CodeItem) => {
          change({ Country, SpecialCaseData: specialCase(Country.Code) })
          next()
        }}
      />
    </BaseScreen>
  )
}

export function IRStates() {
  const { answers } = useDraftPage(remittance, 'IRStates')
  return (
    <BaseScreen>
      {answers.SpecialCaseData?.isMexico ? <MexicanStates /> : <AmericanStates />}
    </BaseScreen>
  )
}

function AmericanStates() {
  const { change, next } = useDraftPage(remittance, 'IRStates')
  return (
    <SearchPickerList
      title={t('IRFlow.SelectState')}
      rows={useAnswer(fetchUSAStates)}
      nameProp="Description"
      onItemSelected={(State) => {
        change({ State })
        next()
      }}
    />
  )
}

function MexicanStates() {
  const { change, next } = useDraftPage(remittance, 'IRStates')
  return (
    <SearchPickerList
      title={t('IRFlow.SelectState')}
      rows={useAnswer(fetchMexicoCityStates)}
      nameProp="StateDescription"
      onItemSelected={({ CityData: _, ...State }) => {
        change({ State })
        next()
      }}
    />
  )
}

export function IRCities() {
  const { answers, change, next } = useDraftPage(remittance, 'IRCities')
  const { data, ...states } = useAnswer(fetchMexicoCityStates)
  const chosen = data?.find(({ StateCode }) => StateCode === answers.State?.StateCode)
  return (
    <BaseScreen>
      <SearchPickerList
        title={t('IRFlow.SelectCity')}
        rows={{ ...states, data: data && (chosen?.CityData ?? []) }}
        nameProp="CityDescription"
        onItemSelected={(City) => {
          change({ City })
          next()
        }}
      />
    </BaseScreen>
  )
}

export function IRCurrencies({ navigation }: Props) {
  const { answers, change, next } = useDraftPage(remittance, 'IRCurrencies')
  // If a city was chosen, the currencies depend on the city.
  const CountryCode = (answers.City ?? answers.Country)?.Code ?? ''
  const answer = useAnswer(fetchCountryCurrencies, { CountryCode })
  const tell = useUnavailable(navigation)
  return (
    <BaseScreen>
      <SearchPickerList
        title={t('IRFlow.SelectCurrency')}
        rows={answer}
        nameProp="Description"
        onItemSelected={(Currency) => {
          if (!Currency.Code) return tell()
          change({ Currency })
          next()
        }}
      />
    </BaseScreen>
  )
}

export function IRDeliveryService({ navigation }: Props) {
  const { answers, change, next } = useDraftPage(remittance, 'IRDeliveryService')
  const tell = useUnavailable(navigation)
  const place = {
    CountryCode: answers.Country?.Code ?? '',
    CurrencyCode: answers.Currency?.Code ?? '',
  }
  const answer = useAnswer(fetchDeliveryService, place)
  return (
    <BaseScreen>
      <SearchPickerList
        title={t('IRFlow.DeliveryOption')}
        rows={answer}
        nameProp="Description"
        onItemSelected={(DeliveryService) => {
          if (!DeliveryService.TemplateID) return tell()
          change({ DeliveryService })
          next()
        }}
      />
    </BaseScreen>
  )
}
