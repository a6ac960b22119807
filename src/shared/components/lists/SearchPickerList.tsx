import { t } from '../../../i18n'
import { SearchableList, type SearchableListProps } from './SearchableList'
import { TobNavBar } from '../pages/TobNavBar'

export type SearchPickerListProps<Row> = SearchableListProps<Row> & {
  isShowNavbar?: boolean
  title?: string
  /** Called by the back arrow instead of going back. */
  onBack?: () => void
  isUnique?: boolean
}

/** A searchable list as a page. The screen decides what happens after a pick. */
export function SearchPickerList<Row extends object>({
  isShowNavbar = true,
  title = t('RechargeFlow.SelectOption'),
  onBack,
  ...list
}: SearchPickerListProps<Row>) {
  return (
    <>
      {isShowNavbar && <TobNavBar title={title} onBack={onBack} />}
      <SearchableList {...list} pause={100} />
    </>
  )
}
