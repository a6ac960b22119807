import { privateService } from './core/defineService'
import { inJson, filled, number, or, record, rows, word, type ReadBy } from './core/read'

const named = { nameEn: word, nameAr: word }

const merchant = record({
  ...named,
  /** A whole address. */
  image: word,
  /** In percent. */
  cashback: word,
  category: or(record({ nameEn: filled, nameAr: word }), undefined),
  phone: word,
  branches: or(
    rows(record({ ...named, address: record({ latitude: number, longitude: number }) })),
    [],
  ),
})
export type RarodoMerchant = ReadBy<typeof merchant>

/** The merchants that give cashback. */
export const RarodoList = privateService(
  'VQ_Rarodo_GetMerchantsList',
  'TL',
  [],
  inJson(rows(merchant)),
)
