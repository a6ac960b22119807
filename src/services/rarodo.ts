import { privateService } from './core/defineService'
import {
  inJson,
  nonEmptyText,
  number,
  or,
  record,
  rows,
  optionalText,
  type ReadBy,
} from './core/read'

const named = { nameEn: optionalText, nameAr: optionalText }

const merchant = record({
  ...named,
  /** A complete URL. */
  image: optionalText,
  /** In percent. */
  cashback: optionalText,
  category: or(record({ nameEn: nonEmptyText, nameAr: optionalText }), undefined),
  phone: optionalText,
  branches: or(
    rows(record({ ...named, address: record({ latitude: number, longitude: number }) })),
    [],
  ),
})
export type RarodoMerchant = ReadBy<typeof merchant>

/** The merchants that offer cashback. */
export const RarodoList = privateService(
  'VQ_Rarodo_GetMerchantsList',
  'TL',
  [],
  inJson(rows(merchant)),
  { success: 'data' },
)
