import type { TextKey } from '../../i18n'
import type { DigitalVoucherProvider, DigitalVoucherRegion } from '../../services/digitalVouchers'

export type Region = {
  /** The region's code at the server. */
  id: string
  name: TextKey
  /** The two-letter country code. The global region has none. */
  country?: string
}

export const JORDAN = '10'

/** The regions in display order. */
export const dataLookup: Region[] = [
  { id: '7', name: 'DigitalVoucher.GlobalVoucher' },
  { id: '2', name: 'DigitalVoucher.GreatBritish', country: 'GB' },
  { id: '5', name: 'DigitalVoucher.SaudiArabia', country: 'SA' },
  { id: '4', name: 'DigitalVoucher.Lebanon', country: 'LB' },
  { id: '3', name: 'DigitalVoucher.UAE', country: 'AE' },
  { id: '1', name: 'DigitalVoucher.USA', country: 'US' },
  { id: '6', name: 'DigitalVoucher.Kuwait', country: 'KW' },
  { id: JORDAN, name: 'DigitalVoucher.Jordan', country: 'JO' },
]

/** Whether a provider has a region that isn't in the list. */
export const hasOthers = (providers: DigitalVoucherProvider[], regions: DigitalVoucherRegion[]) =>
  providers.some(
    ({ digitalVoucherRegionRQid }) =>
      !regions.some(({ requestId }) => requestId === digitalVoucherRegionRQid),
  )

/** Groups providers by region, without empty regions. */
export function byRegion(providers: DigitalVoucherProvider[], regions: DigitalVoucherRegion[]) {
  const codes = new Map(regions.map(({ requestId, code }) => [requestId, code]))
  return dataLookup
    .map((region) => ({
      ...region,
      providers: providers.filter((own) => codes.get(own.digitalVoucherRegionRQid) === region.id),
    }))
    .filter((region) => region.providers.length)
}
