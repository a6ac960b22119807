import { t } from '../../../i18n'
import { SearchableList, type SearchableListProps } from './SearchableList'
import { TobNavBar } from '../pages/TobNavBar'

export type SearchPickerListProps<Row> = SearchableListProps<Row> & {
  isShowNavbar?: boolean
  title?: string
  /** Taken by the back arrow in place of going back. */
  onBack?: () => void
  isUnique?: boolean
}

/** A searchable list inside a screen, which decides what follows a pick. */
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
