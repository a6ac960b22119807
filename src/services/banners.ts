import { nonEmptyText, or, record, rows, optionalText, type ReadBy } from './core/read'
import { CrudService } from './core/rest'

export const banner = record({
  requestId: nonEmptyText,
  /** The page that shows the banner. */
  categoryRQid: optionalText,
  mainImage: nonEmptyText,
  /** Further pages that show the banner. */
  selectorBannerShownIns: or(rows(record({ value: nonEmptyText })), []),
})
export type Banner = ReadBy<typeof banner>

export const getBanners = () => CrudService.Get('Banners', banner, {}, 0, 10)
