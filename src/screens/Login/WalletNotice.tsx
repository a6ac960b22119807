import type { ReactNode } from 'react'
import { t } from '../../i18n'
import { logOut, type SessionNavigation } from '../../services/loginSession'
import { NoticeScreen } from '../../shared/components/NoticeScreen'
import { useAppDispatch } from '../../store/store'

type Props = { navigation: SessionNavigation; art: ReactNode; children: string }

/** Tells why a wallet can't be used. The only way on is to sign out. */
export function WalletNotice({ navigation, ...notice }: Props) {
  const dispatch = useAppDispatch()
  return (
    <NoticeScreen
      {...notice}
      button={t('General.done')}
      onPress={() => logOut(dispatch, undefined, navigation)}
    />
  )
}
