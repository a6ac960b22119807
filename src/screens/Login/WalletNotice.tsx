import type { ReactNode } from 'react'
import { t } from '../../i18n'
import { logOut } from '../../session/logOut'
import { NoticeScreen } from '../../shared/components/NoticeScreen'

type Props = { art: ReactNode; children: string }

/** Tells why a wallet can't be used. The only way on is to sign out. */
export function WalletNotice(notice: Props) {
  return <NoticeScreen {...notice} button={t('General.done')} onPress={() => void logOut()} />
}
