import { useContext, useEffect, useEffectEvent } from 'react'
import { t } from '../../i18n'
import type { Navigation, ScreenProps } from '../../navigation/routes'
import type { CodeItem } from '../../services/remittances'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { SearchPickerList } from '../../shared/components/lists/SearchPickerList'
import { SearchPickerWithFlag } from '../../shared/components/lists/SearchPickerWithFlag'
import { plainError } from '../../shared/messages'
import { useAnswer } from '../../shared/useAnswer'
import { useFetched } from '../../shared/useFetched'
import {
  fetchCountryCurrencies,
  fetchDeliveryService,
  fetchDestCountry,
  fetchMexicoCityStates,
  fetchUSAStates,
} from '../../store/remittanceSlices'
import { store, useAppDispatch } from '../../store/store'
import { specialCase } from './draftFor'
import type { RemittanceStackRoutes } from './routes'
import { useDraft } from './useDraft'

// Where the money goes, one question after the other. An answer forgets those that hung on an earlier
// one: a state of America must not go along to Egypt.

type Props = { navigation: Navigation<RemittanceStackRoutes> }

/** The partner can't do it, though it was offered. */
function useDeadEnd(navigation: Props['navigation']) {
  const { setMessage } = useContext(MessageContext)
  return () =>
    setMessage({
      ...plainError(t('IRFlow.OperationError')),
      onButtonPress: () => navigation.navigate('HomeScreen'),
    })
}

export function IRCountries({ navigation }: Props) {
  const { add } = useDraft()
  const answer = useFetched(fetchDestCountry)
  const tell = useDeadEnd(navigation)
  const leave = useEffectEvent(() => {
    if (store.getState().destCountry.DestCountry.length < 2) tell()
  })
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation])

  const onItemSelectedCountryValue = async (Country: CodeItem) => {
    const SpecialCaseData = specialCase(Country.Code)
    await add({ Country, SpecialCaseData, State: undefined, City: undefined })
    navigation.navigate(Object.keys(SpecialCaseData).length ? 'IRStates' : 'IRCurrencies')
  }
  return (
    <BaseScreen>
      <SearchPickerWithFlag
        isIR
        title={t('IRFlow.DestinationCountry')}
        answer={answer}
        nameProp="Description"
        onItemSelected={onItemSelectedCountryValue}
      />
    </BaseScreen>
  )
}

export function IRStates({ navigation }: Props) {
  const { draft } = useDraft()
  return (
    <BaseScreen>
      {draft.SpecialCaseData?.isMexico ? (
        <MexicanStates navigation={navigation} />
      ) : (
        <AmericanStates navigation={navigation} />
      )}
    </BaseScreen>
  )
}

function AmericanStates({ navigation }: Props) {
  const { add } = useDraft()
  return (
    <SearchPickerList
      title={t('IRFlow.SelectState')}
      answer={useFetched(fetchUSAStates)}
      nameProp="Description"
      onItemSelected={async (State) => {
        await add({ State, City: undefined })
        navigation.navigate('IRCurrencies')
      }}
    />
  )
}

function MexicanStates({ navigation }: Props) {
  const { add } = useDraft()
  return (
    <SearchPickerList
      title={t('IRFlow.SelectState')}
      answer={useFetched(fetchMexicoCityStates)}
      nameProp="StateDescription"
      onItemSelected={async ({ CityData, ...State }) => {
        await add({ State, City: undefined })
        navigation.navigate('IRCities', { CityData })
      }}
    />
  )
}

export function IRCities({ navigation, route }: ScreenProps<'IRCities', RemittanceStackRoutes>) {
  const { add } = useDraft()
  return (
    <BaseScreen>
      <SearchPickerList
        title={t('IRFlow.SelectCity')}
        itemsData={route.params.CityData}
        nameProp="CityDescription"
        onItemSelected={async (City) => {
          await add({ City })
          navigation.navigate('IRCurrencies')
        }}
      />
    </BaseScreen>
  )
}

export function IRCurrencies({ navigation }: Props) {
  const dispatch = useAppDispatch()
  const { draft, add } = useDraft()
  // A city names the place whose currencies count.
  const CountryCode = (draft.City ?? draft.Country)?.Code ?? ''
  const answer = useAnswer([CountryCode], () => dispatch(fetchCountryCurrencies({ CountryCode })))
  return (
    <BaseScreen>
      <SearchPickerList
        title={t('IRFlow.SelectCurrency')}
        answer={answer}
        nameProp="Description"
        onItemSelected={async (Currency) => {
          await add({ Currency })
          navigation.navigate('IRDeliveryService')
        }}
      />
    </BaseScreen>
  )
}

/** Delivery options whose receiver needs no more than a name. */
const withoutTemplate = ['0000', '3400']

export function IRDeliveryService({ navigation }: Props) {
  const dispatch = useAppDispatch()
  const { draft, add } = useDraft()
  const tell = useDeadEnd(navigation)
  const place = {
    CountryCode: draft.Country?.Code ?? '',
    CurrencyCode: draft.Currency?.Code ?? '',
  }
  const answer = useAnswer(Object.values(place), () => dispatch(fetchDeliveryService(place)))
  return (
    <BaseScreen>
      <SearchPickerList
        title={t('IRFlow.DeliveryOption')}
        answer={answer}
        nameProp="Description"
        onItemSelected={async (DeliveryService) => {
          const { TemplateID } = DeliveryService
          if (!TemplateID) return tell()
          await add({ DeliveryService, ExtraData: [] })
          navigation.navigate(
            withoutTemplate.includes(TemplateID) ? 'Amount' : 'IRDeliveryTemplate',
          )
        }}
      />
    </BaseScreen>
  )
}
