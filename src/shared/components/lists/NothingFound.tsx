import { t } from '../../../i18n'
import { ink } from '../../theme'
import { AppText } from '../content/AppText'

/** Stands where a search or a filter has left no row. */
export const NothingFound = ({ searchText }: { searchText: string }) => (
  <AppText size="body" textAlign="center" color={ink.soft} role="status" mt={60} mh={20}>
    {searchText ? t('General.NoDataFound', { searchText }) : t('General.NoMatches')}
  </AppText>
)
