import type { MessageIcon } from '../../assets/svg/messageArt'
import type { TextKey } from '../../i18n'
import type { OpenRoutes } from '../../navigation/routes'
import { getWalletNeedUpdate } from '../../services/walletStatus'
import type { UserSettings } from '../../store/accountSlices'

/** A button opens a screen, or sends the holder's decision to the server. */
export type LimitAction = { opens: keyof OpenRoutes } | { answers: '2' | '4' | '5' }
type Button = { title: TextKey; action: LimitAction }

export type LimitPopup = {
  header: TextKey
  description: TextKey
  iconType: MessageIcon
  main: Button
  second?: Button
  /** If false, a tap on the backdrop does the same as the main button. */
  isForce: boolean
}

const upgradeButton: Button = {
  title: 'ZUZLimitProfile.UpgradeLimitProfile',
  action: { opens: 'ZUZProfiles' },
}
const declineButton = (answers: '2' | '5'): Button => ({
  title: 'ZUZLimitProfile.KeepAsCurrent',
  action: { answers },
})
const doneButton: Button = { title: 'General.done', action: { answers: '4' } }

/** Pop-ups about the holder's limit profile, by `UpgradeStatus`. */
export const limitPopups: Record<string, LimitPopup> = {
  '7': {
    header: 'ZUZLimitProfile.UpgradeProfileLimitTitle',
    description: 'ZUZLimitProfile.UpgradeProfileLimit',
    iconType: 'setting',
    main: {
      title: 'ZUZLimitProfile.UpgradeProfile',
      action: { opens: 'UpgradeLimitProfile' },
    },
    isForce: true,
  },
  '5': {
    header: 'ZUZLimitProfile.Attention',
    description: 'ZUZLimitProfile.YouAreNearingYourTransactionLimit',
    iconType: 'error',
    main: upgradeButton,
    second: declineButton('2'),
    isForce: true,
  },
  '6': {
    header: 'ZUZLimitProfile.Attention',
    description: 'ZUZLimitProfile.YouHAveeReachedYourTransactionLimit',
    iconType: 'error',
    main: upgradeButton,
    second: declineButton('2'),
    isForce: true,
  },
  '-1': {
    header: 'ZUZLimitProfile.Attention',
    description: 'ZUZLimitProfile.YouAccountIsCurrentlySet',
    iconType: 'setting',
    main: doneButton,
    isForce: true,
  },
  '1': {
    header: 'ZUZLimitProfile.Congratulations',
    description: 'ZUZLimitProfile.YourRequestApproved',
    iconType: 'success',
    main: doneButton,
    isForce: false,
  },
  '2': {
    header: 'ZUZLimitProfile.Sorry',
    description: 'ZUZLimitProfile.YourRequestRejected',
    iconType: 'reject',
    main: doneButton,
    isForce: true,
  },
  '3': {
    header: 'ZUZLimitProfile.UpgradeProfileLimitTitle',
    description: 'ZUZLimitProfile.PleaseUploadYourDocument',
    iconType: 'underReview',
    main: {
      title: 'ZUZLimitProfile.UploadDocuments',
      action: { opens: 'UplodeSupportDocument' },
    },
    second: declineButton('5'),
    isForce: true,
  },
}

export type StatePopup = LimitPopup | 'cliq' | 'kyc'

/** Chooses the one pop-up that is shown when the home page opens. */
export function statePopupOf(settings: UserSettings): StatePopup | undefined {
  const { UpgradeStatus, IsFirstCliqRegistered, IsActive, isLoggedIn, walletStatus } = settings
  const limit = limitPopups[String(UpgradeStatus)]
  if (limit) return limit
  // Any text in this member counts as true.
  if (IsFirstCliqRegistered && IsActive) return 'cliq'
  if (isLoggedIn && getWalletNeedUpdate(walletStatus)) return 'kyc'
}
