import type { ReactNode } from 'react'
import { t } from '../../i18n'
import { links } from '../../platform/links'
import { logOut } from '../../session/logOut'
import { settings } from '../../settings'
import { NoticeScreen } from '../../shared/components/pages/NoticeScreen'
import { VQButton } from '../../shared/components/buttons/VQButton'

type Props = { art: ReactNode; heading: string; children: string }

/** Explains why a wallet can't be used, with buttons to call the customer care and to sign out. */
export function WalletNotice(notice: Props) {
  const care = settings.CustomerCareNumber
  return (
    <NoticeScreen
      {...notice}
      button={t('General.done')}
      onPress={() => void logOut()}
      second={
        <VQButton
          type="outline"
          title={`${t('Login.ContactUs')} ${care}`}
          onPress={() => void links.dial(care).catch(() => {})}
        />
      }
    />
  )
}
