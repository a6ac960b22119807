import type { WalletLoginInfo, WalletStatus } from '../services/core/loginResult'
import type { FavoriteRecord } from '../services/favouriteRecord'
import { fillSlice } from './slices'

/** The settings of the signed-in holder. After a logout the record has no members. */
export type UserSettings = Partial<{
  NationalID: string
  FullNameAr: string
  FullNameEn: string
  Age: string
  nationality: string
  /** Both tokens are held in memory only. Requests read theirs from the secure store. */
  privateToken: string
  publicToken: string
  userLanguage: string
  mainImage: string
  /** 07XXXXXXXX */
  walletId: string
  email: string
  balance: string | number
  fullName: string
  firstNameEng: string
  secondNameEng: string
  thirdNameEng: string
  lastNameEng: string
  favoriteList: FavoriteRecord[]
  isLoggedIn: boolean
  /** The record was changed at the server, and wasn't read again since: it still loads, or couldn't be read. */
  isOutdated: 'loading' | 'lost' | false
  /** False while the wallet is under review or documents are missing. */
  IsActive: boolean
  showBalance: boolean
  appLanguage: string
  enableSmartLogin: boolean
  attemptCount: number
  registrationDate: string
  loginAttemptCount: number
  walletStatus: Omit<WalletStatus, 'walletAccountId'>
  isUpdateTermConfirmed: boolean
  isSlience: boolean
  isAllowToSend: boolean
  notificationShowType: string
  IsCliqRegistered: string
  IsCliqTCApproved: string
  isLinked: boolean
  IsFirstCliqRegistered: boolean | string
  AvailableUpgrade: string
  IsUpgrade: string
  UpgradeStatus: string
  ProfileLevel: string
  externalUserId: string
  IsResidence: string
  lastLogin: string
  basicWallet: WalletLoginInfo['data']['basicWallet']
  Profile: string
  /** The latest receivers for whom the holder began a transfer, newest first. */
  recentReceivers: string[]
}>

const initialUserSettings: UserSettings = {
  NationalID: '',
  FullNameAr: '',
  FullNameEn: '',
  Age: '',
  nationality: '',
  privateToken: '',
  publicToken: '',
  userLanguage: '',
  mainImage: '',
  walletId: '',
  email: '',
  balance: '',
  fullName: '',
  firstNameEng: '',
  secondNameEng: '',
  thirdNameEng: '',
  lastNameEng: '',
  favoriteList: [],
  isLoggedIn: false,
  IsActive: false,
  showBalance: true,
  appLanguage: 'en',
  enableSmartLogin: true,
  attemptCount: 0,
  registrationDate: '',
  loginAttemptCount: 0,
  walletStatus: { stopAppFlag: '', message: '', id: '' },
  isUpdateTermConfirmed: true,
  isSlience: false,
  isAllowToSend: false,
  notificationShowType: '',
  IsCliqRegistered: '',
  IsCliqTCApproved: '',
  isLinked: false,
  IsFirstCliqRegistered: false,
  AvailableUpgrade: '',
  IsUpgrade: '',
  UpgradeStatus: '',
  ProfileLevel: '',
  externalUserId: '',
  IsResidence: '1',
}

export const fillUserSettings = fillSlice(
  'userSettings',
  'userSettings/fillUserSettings',
  'UserSettings',
  initialUserSettings,
  {},
)

/** The language and the style values that mirror a layout with it. */
export type AppSettings = {
  language: 'en' | 'ar'
  dir: 'ltr' | 'rtl'
  deg: '0deg' | '180deg'
  align: 'left' | 'right'
  xAlign: 'left' | 'right'
  flexDirection: 'row' | 'row-reverse'
  /** A language switch is not complete: stored lists are still in the previous language. */
  isSwitching?: boolean
}

export const fillAppSettings = fillSlice(
  'appSettings',
  'appSettings/fillAppSettings',
  'AppSettings',
  {
    language: 'en',
    dir: 'ltr',
    deg: '0deg',
    align: 'left',
    xAlign: 'right',
    flexDirection: 'row',
  } as AppSettings,
)

export const fillMessage = fillSlice('message', 'userSettings/fillMessage', 'message', {
  show: false,
  messageHeader: 'The Transaction was Successful!',
  messageDescription: 'No enough amount in your wallet',
  hasButton: true,
  iconType: 'success',
})
