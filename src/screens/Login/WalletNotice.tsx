import type { ReactNode } from 'react'
import type { SessionNavigation } from '../../services/loginSession'
import { logOut } from '../../services/loginSession'
import { NoticeScreen } from '../../shared/components/NoticeScreen'
import { useAppDispatch } from '../../store/store'

type Props = { navigation: SessionNavigation; art: ReactNode; button: string; children: string }

/** Tells why a wallet can't be used. The only way on is to sign out. */
export function WalletNotice({ navigation, ...notice }: Props) {
  const dispatch = useAppDispatch()
  return <NoticeScreen {...notice} onPress={() => logOut(dispatch, undefined, navigation)} />
}
