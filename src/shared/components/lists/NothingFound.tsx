import { t } from '../../../i18n'
import { ink } from '../../theme'
import { Announced } from '../content/Announced'
import { AppText } from '../content/AppText'

/** Shown when no row matches a search or filter. */
export const NothingFound = ({ searchText }: { searchText: string }) => (
  <Announced typed={searchText}>
    <AppText size="body" textAlign="center" color={ink.soft} mt={60} mh={20}>
      {searchText ? t('General.NoDataFound', { searchText }) : t('General.NoMatches')}
    </AppText>
  </Announced>
)
