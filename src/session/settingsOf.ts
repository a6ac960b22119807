import type { UserSettings } from '../store/accountSlices'
import { isActive, type SignIn } from './nextStep'

/** The settings of the holder's profile. What the reply left out stays as it is. */
function profileOf({ coreLogin: core }: SignIn): UserSettings {
  const settings = {
    mainImage: core.mainImage,
    email: core.email,
    fullName: core.fullName,
    firstNameEng: core.firstNameEn,
    secondNameEng: core.secNameEn,
    thirdNameEng: core.theridNameEn,
    lastNameEng: core.lastNameEn,
    lastLogin: core.lastLogin,
    isUpdateTermConfirmed: core.isUpdateTermConfirmed,
    isSlience: core.isSlience,
    isAllowToSend: core.isAllowToSend,
  }
  return Object.fromEntries(Object.entries(settings).filter(([, value]) => value !== undefined))
}

/** The settings that a sign-in updates. All others stay as they are. */
export function settingsOf(login: SignIn, walletID: string): UserSettings {
  const { data, ...wallet } = login.rudazaLogin
  const { cliqServiceInfo: cliq } = data
  return {
    ...profileOf(login),
    NationalID: data.nationalID,
    FullNameAr: data.fullNameAr,
    FullNameEn: data.fullNameEn,
    Age: data.age,
    nationality: data.nationality,
    balance: data.balance,
    userLanguage: '1',
    walletId: walletID || data.rudazaUserTokenEntity?.mSISDNField || '',
    isLoggedIn: true,
    isOutdated: false,
    loginAttemptCount: 0,
    IsActive: isActive(data.profile),
    Profile: data.profile,
    walletStatus: data.walletStatus,
    externalUserId: data.walletStatus?.walletAccountId ?? '',
    basicWallet: data.basicWallet,
    registrationDate: data.basicWallet?.basicWallActiveDate,
    notificationShowType: cliq?.notificationShowType,
    IsCliqRegistered: cliq?.isCliqRegistered ?? '',
    IsCliqTCApproved: cliq?.isCliqTCApproved ?? '',
    isLinked: cliq?.isLinked ?? false,
    IsFirstCliqRegistered: cliq?.isFirstCliqRegistered ?? '',
    // The reply has these in either place.
    AvailableUpgrade: data.availableUpgrade || wallet.availableUpgrade,
    IsUpgrade: data.isUpgrade || wallet.isUpgrade,
    UpgradeStatus: data.upgradeStatus || wallet.upgradeStatus,
    ProfileLevel: data.profileLevel || wallet.profileLevel,
  }
}
