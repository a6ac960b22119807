import { jordanFirst, sortRows } from '../utils/sortRows'
import { publicService } from './core/defineService'
import { filled, mapped, record, rows, type ReadBy } from './core/read'

/** One row of a lookup list: its code and the text to show. */
export const lookupItem = record({ Value: filled, Txt: filled })
export type LookupItem = ReadBy<typeof lookupItem>

export const cityItem = record({ CityID: filled, CityDesc: filled })
export type CityItem = ReadBy<typeof cityItem>

/** A list that registration asks for before the sign-in, always in English. */
const lookup = (apiName: string, order = (items: LookupItem[]) => items) => {
  const ask = publicService(apiName, ['LanguageID'], mapped(rows(lookupItem), order))
  return () => ask({ LanguageID: '1' })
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
  mapped(rows(lookupItem), (items) => sortRows(items, 'Txt')),
)
export const getIDTypes = ({ NationalityCode }: { NationalityCode?: string }) =>
  idTypesOf({ LanguageID: '1', NationalityCode })

/** In the client's language. */
export const getCities = publicService(
  'VQ_GetCities',
  ['LanguageID'],
  mapped(rows(cityItem), (cities) => sortRows(cities, 'CityDesc')),
)
