import { t } from '../../../i18n'
import { ink } from '../../theme'
import { AppText } from '../content/AppText'

/** Shown when no row matches a search or filter. */
export const NothingFound = ({ searchText }: { searchText: string }) => (
  <AppText size="body" textAlign="center" color={ink.soft} role="status" mt={60} mh={20}>
    {searchText ? t('General.NoDataFound', { searchText }) : t('General.NoMatches')}
  </AppText>
)
