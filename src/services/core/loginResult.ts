import { flag, mapped, number, or, record, word, type ReadBy, type Read } from './read'

const upgrade = {
  availableUpgrade: word,
  isUpgrade: word,
  upgradeStatus: word,
  profileLevel: word,
}

/** "true" or "false", however the server writes it. */
const flagText = or(mapped(flag, String), '')
/** The server says no with an empty text or false, and yes with anything else. */
const isSet: Read<boolean> = (value) => !!value && value !== 'false'

const walletStatus = record({
  id: word,
  /** "1": the wallet may do nothing until its holder has done what `id` asks for. */
  stopAppFlag: word,
  message: word,
  walletAccountId: word,
})

const holder = record({
  nationalID: word,
  fullNameAr: word,
  fullNameEn: word,
  /** The wallet's profile, such as "Basic Wallet" or "TempBasic". */
  profile: word,
  walletStatus: or(walletStatus, undefined),
  rudazaUserTokenEntity: or(record({ userTokeField: word, mSISDNField: word }), undefined),
  basicWallet: or(
    record({
      basicWallActiveDate: word,
      rejectObj: or(record({ isBasicRejected: or(flag, false), rejectReason: word }), undefined),
    }),
    undefined,
  ),
  cliqServiceInfo: or(
    record({
      notificationShowType: word,
      isCliqRegistered: flagText,
      isCliqTCApproved: flagText,
      isLinked: isSet,
      isFirstCliqRegistered: or(flag, false),
    }),
    undefined,
  ),
  age: word,
  nationality: word,
  balance: word,
  ...upgrade,
})

/** The wallet platform's answer to a login. It has a status of its own for wallets that can't be used. */
const rudazaLogin = record({
  response: or(number, 0),
  msg: word,
  ...upgrade,
  // A refusal says nothing of the holder.
  data: (value) => holder(value ?? {}),
})

/** The holder's profile on the client's own server. */
const coreLogin = record({
  fullName: word,
  email: word,
  mainImage: word,
  firstNameEn: word,
  secNameEn: word,
  theridNameEn: word,
  lastNameEn: word,
  lastLogin: word,
  isUpdateTermConfirmed: or(flag, false),
  isSlience: or(flag, false),
  isAllowToSend: or(flag, false),
})

/** What a sign-in and a renewal of the token tell of the holder. */
export const loginResult = record({
  /** Empty where the wallet platform refuses. */
  token: word,
  rudazaLogin: or(rudazaLogin, undefined),
  coreLogin: or(coreLogin, undefined),
})

export type LoginResult = ReadBy<typeof loginResult>
export type WalletLoginInfo = ReadBy<typeof rudazaLogin>
export type WalletStatus = ReadBy<typeof walletStatus>
