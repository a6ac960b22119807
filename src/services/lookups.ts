import { isRTL } from '../i18n'
import { jordanFirst, sortRows } from '../utils/sortRows'
import { dataOf, mapAnswer, type Answer } from './core/answer'
import { publicService } from './core/defineService'
import { nonEmptyText, mapped, record, required, rows, type ReadBy } from './core/read'

/** One row of a lookup list: its code and the text to show. */
export const lookupItem = record({ Value: nonEmptyText, Txt: nonEmptyText })
export type LookupItem = ReadBy<typeof lookupItem>
/** A list that always has rows: a reply without it is unreadable, not an empty list. */
export const lookupItems = required(rows(lookupItem))

export const cityItem = record({ CityID: nonEmptyText, CityDesc: nonEmptyText })
export type CityItem = ReadBy<typeof cityItem>

/**
 * A row of the registration lists. The server expects the English text back, while holders read
 * their own language.
 */
export const translatedItem = record({
  Value: nonEmptyText,
  Txt: nonEmptyText,
  TxtAr: nonEmptyText,
})
type TranslatedItem = ReadBy<typeof translatedItem>

type Order = (items: TranslatedItem[], member: 'Txt' | 'TxtAr') => TranslatedItem[]
const unsorted: Order = (items) => items

async function translated(
  ask: (LanguageID: string) => Promise<Answer<LookupItem[]>>,
  order: Order,
): Promise<Answer<TranslatedItem[]>> {
  const isArabic = isRTL()
  const english = ask('1')
  const localized = isArabic ? await ask('2') : await english
  // Fail as a whole: a list with English texts only would be cached for a day.
  if (localized.outcome === 'unknown') return localized
  const texts = new Map(dataOf(localized)?.map(({ Value, Txt }) => [Value, Txt]))
  return mapAnswer(await english, (items) =>
    order(
      items.map((item) => ({ ...item, TxtAr: texts.get(item.Value) ?? item.Txt })),
      isArabic ? 'TxtAr' : 'Txt',
    ),
  )
}

/** A list that the registration needs before the sign-in. */
const lookup = (apiName: string, order = unsorted) => {
  const ask = publicService(apiName, ['LanguageID'], lookupItems, { success: 'data' })
  return () => translated((LanguageID) => ask({ LanguageID }), order)
}

export const getCountries = lookup('VQ_GetAllCountries', jordanFirst)
export const getNationalities = lookup('VQ_GetNationality', jordanFirst)
export const getPlacesOfResidency = lookup('VQ_GetPlace_of_Residency', jordanFirst)
export const getResidencyReasons = lookup('VQ_GetResidancyReason')
export const getWalletPurposes = lookup('VQ_GetWalletpurpose')
export const getWorkNatures = lookup('VQ_GetWorkNature')
export const getPoliticalPositions = lookup('VQ_GetPEPLIST')
export const getAllIDTypes = lookup('VQ_GetIDTypeByNationality')

const idTypesOf = publicService(
  'VQ_GetIDTypeByNationality',
  ['LanguageID', 'NationalityCode'],
  lookupItems,
  { success: 'data' },
)
export const getIDTypes = ({ NationalityCode }: { NationalityCode?: string }) =>
  translated((LanguageID) => idTypesOf({ LanguageID, NationalityCode }), sortRows)

/** The cities, in the current language. */
export const getCities = publicService(
  'VQ_GetCities',
  ['LanguageID'],
  mapped(required(rows(cityItem)), (cities) => sortRows(cities, 'CityDesc')),
  { success: 'data' },
)
