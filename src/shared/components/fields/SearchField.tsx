import type { StyleProp, ViewStyle } from 'react-native'
import { MixpanelLog } from '../../../services/analytics'
import { useAppSelector } from '../../../store/store'
import { SearchBox } from './SearchBox'

type Props = {
  searchText: string
  setSearchText: (text: string) => void
  /** The name of the search in analytics. Without it nothing is reported, since people's names are searched too. */
  event?: string
  autoFocus?: boolean
  style?: StyleProp<ViewStyle>
}

/** The search field of a list. The screen keeps the text and filters. */
export function SearchField({ searchText, setSearchText, event, autoFocus, style }: Props) {
  const walletId = useAppSelector((state) => state.userSettings.UserSettings.walletId)
  const report = (text: string) => {
    if (event && text.length > 3)
      MixpanelLog(event, {
        SearchKey: text,
        WalletNumber: walletId || 'Cant get wallet id',
      })
  }
  return (
    <SearchBox
      value={searchText}
      onChange={setSearchText}
      onDone={report}
      autoFocus={autoFocus}
      style={[{ marginTop: 15 }, style]}
    />
  )
}
