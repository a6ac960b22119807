import { t } from '../../../i18n'
import { ink } from '../../theme'
import { AnnouncedText } from '../content/Announced'

/** Shown when no row matches a search or filter. */
export const NothingFound = ({ searchText }: { searchText: string }) => (
  <AnnouncedText size="body" textAlign="center" color={ink.soft} mt={60} mh={20}>
    {searchText ? t('General.NoDataFound', { searchText }) : t('General.NoMatches')}
  </AnnouncedText>
)
