import type { MessageIcon } from '../../assets/svg/messageArt'
import type { TextKey } from '../../i18n'
import type { OpenRoutes } from '../../navigation/routes'
import { getWalletNeedUpdate } from '../../services/walletStatus'
import type { UserSettings } from '../../store/accountSlices'

/** What a button does: opens a screen, or tells the server how the holder has decided. */
export type LimitAction = { opens: keyof OpenRoutes } | { answers: '2' | '4' | '5' }
type Button = { title: TextKey; action: LimitAction }

export type LimitPopup = {
  header: TextKey
  description: TextKey
  iconType: MessageIcon
  main: Button
  second?: Button
  /** False: a tap beside it counts as its main button. */
  isForce: boolean
}

const upgrade: Button = {
  title: 'ZUZLimitProfile.UpgradeLimitProfile',
  action: { opens: 'ZUZProfiles' },
}
const keep = (answers: '2' | '5'): Button => ({
  title: 'ZUZLimitProfile.KeepAsCurrent',
  action: { answers },
})
const takeNote: Button = { title: 'General.done', action: { answers: '4' } }

/** What is going on about the holder's limits, by `UpgradeStatus`. */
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
    main: upgrade,
    second: keep('2'),
    isForce: true,
  },
  '6': {
    header: 'ZUZLimitProfile.Attention',
    description: 'ZUZLimitProfile.YouHAveeReachedYourTransactionLimit',
    iconType: 'error',
    main: upgrade,
    second: keep('2'),
    isForce: true,
  },
  '-1': {
    header: 'ZUZLimitProfile.Attention',
    description: 'ZUZLimitProfile.YouAccountIsCurrentlySet',
    iconType: 'setting',
    main: takeNote,
    isForce: true,
  },
  '1': {
    header: 'ZUZLimitProfile.Congratulations',
    description: 'ZUZLimitProfile.YourRequestApproved',
    iconType: 'success',
    main: takeNote,
    isForce: false,
  },
  '2': {
    header: 'ZUZLimitProfile.Sorry',
    description: 'ZUZLimitProfile.YourRequestRejected',
    iconType: 'reject',
    main: takeNote,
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
    second: keep('5'),
    isForce: true,
  },
}

export type StatePopup = LimitPopup | 'cliq' | 'kyc'

/** The one thing that a holder is told of when the home page opens. */
export function statePopupOf(settings: UserSettings): StatePopup | undefined {
  const { UpgradeStatus, IsFirstCliqRegistered, IsActive, isLoggedIn, walletStatus } = settings
  const limit = limitPopups[String(UpgradeStatus)]
  if (limit) return limit
  // Whatever text the server writes there counts as set.
  if (IsFirstCliqRegistered && IsActive) return 'cliq'
  if (isLoggedIn && getWalletNeedUpdate(walletStatus)) return 'kyc'
}
