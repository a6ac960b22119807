import { filled, or, record, rows, word, type ReadBy } from './core/read'
import { CrudService } from './core/rest'

export const banner = record({
  requestId: filled,
  /** The page that it belongs to. */
  categoryRQid: word,
  mainImage: filled,
  /** The further places that show it. */
  selectorBannerShownIns: or(rows(record({ value: filled })), []),
})
export type Banner = ReadBy<typeof banner>

export const getBanners = () => CrudService.Get('Banners', banner, {}, 0, 10)
