import type { UserSettings } from '../store/accountSlices'
import { isActive, type SignIn } from './nextStep'

/** The settings that a sign-in updates. All others stay as they are. */
export function settingsOf(
  { rudazaLogin: { data }, coreLogin: core }: SignIn,
  walletID: string,
): UserSettings {
  const { cliqServiceInfo: cliq } = data
  return {
    NationalID: data.nationalID,
    FullNameAr: data.fullNameAr,
    FullNameEn: data.fullNameEn,
    Age: data.age,
    nationality: data.nationality,
    balance: data.balance,
    userLanguage: '1',
    walletId: walletID || data.rudazaUserTokenEntity?.mSISDNField || '',
    mainImage: core?.mainImage ?? '',
    email: core?.email ?? '',
    fullName: core?.fullName ?? '',
    firstNameEng: core?.firstNameEn,
    secondNameEng: core?.secNameEn,
    thirdNameEng: core?.theridNameEn,
    lastNameEng: core?.lastNameEn,
    lastLogin: core?.lastLogin,
    isUpdateTermConfirmed: core?.isUpdateTermConfirmed,
    isSlience: core?.isSlience,
    isAllowToSend: core?.isAllowToSend,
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
    AvailableUpgrade: data.availableUpgrade,
    IsUpgrade: data.isUpgrade,
    UpgradeStatus: data.upgradeStatus,
    ProfileLevel: data.profileLevel,
  }
}
