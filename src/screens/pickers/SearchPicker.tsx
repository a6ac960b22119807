import type { ReactNode } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { useNow, type Live } from '../../shared/live'
import type { Choices } from '../../shared/useAnswer'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { SearchPickerList } from '../../shared/components/lists/SearchPickerList'

/** The functions are declared as methods, so that callers may use their own row type. */
export type SearchPickerParams = {
  /** Receives the picked row before the screen closes. */
  onItemSelected(row: object): void
  itemsData: Live<Choices<object>>
  /** The member that is shown and searched: a text, or one in both languages. */
  nameProp: string
  /** Drawn before a row's text. */
  image?(row: object): ReactNode
  title?: string
}

/** Picks one of the rows that the calling screen passes. */
export default function SearchPicker({ navigation, route }: ScreenProps<'SearchPicker'>) {
  const { title, itemsData, onItemSelected, ...list } = route.params
  return (
    <BaseScreen>
      <SearchPickerList
        {...list}
        title={title || t('General.SelectOption')}
        rows={useNow(itemsData)}
        onItemSelected={(row) => {
          // A second tap while the page closes would close another one.
          if (!navigation.isFocused()) return
          onItemSelected(row)
          navigation.goBack()
        }}
      />
    </BaseScreen>
  )
}
