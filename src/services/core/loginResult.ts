import {
  flag,
  flagCode,
  mapped,
  number,
  or,
  record,
  optionalText,
  text,
  type ReadBy,
  type Read,
} from './read'

const upgrade = {
  availableUpgrade: optionalText,
  isUpgrade: optionalText,
  upgradeStatus: optionalText,
  profileLevel: optionalText,
}

/** A boolean as "true" or "false": the server sends it as a text or as a boolean. */
const flagText = or(mapped(flag, String), '')
/** An empty text and false mean no, any other value means yes. */
const isSet: Read<boolean> = (value) => !!value && !/^false$/i.test(String(value))

const walletStatus = record({
  id: optionalText,
  /** "1": the wallet may do nothing until its holder has done what `id` asks for. */
  stopAppFlag: flagCode,
  message: optionalText,
  walletAccountId: optionalText,
})

const holder = record({
  nationalID: optionalText,
  fullNameAr: optionalText,
  fullNameEn: optionalText,
  /** The wallet's profile, such as "Basic Wallet" or "TempBasic". */
  profile: optionalText,
  walletStatus: or(walletStatus, undefined),
  rudazaUserTokenEntity: or(
    record({ userTokeField: optionalText, mSISDNField: optionalText }),
    undefined,
  ),
  basicWallet: or(
    record({
      basicWallActiveDate: optionalText,
      rejectObj: or(
        record({ isBasicRejected: or(flag, false), rejectReason: optionalText }),
        undefined,
      ),
    }),
    undefined,
  ),
  cliqServiceInfo: or(
    record({
      notificationShowType: optionalText,
      isCliqRegistered: flagText,
      isCliqTCApproved: flagText,
      isLinked: isSet,
      isFirstCliqRegistered: or(flag, false),
    }),
    undefined,
  ),
  age: optionalText,
  nationality: optionalText,
  balance: optionalText,
  ...upgrade,
})

/** The wallet platform's answer to a login. It has a status of its own for wallets that can't be used. */
const rudazaLogin = record({
  response: or(number, 0),
  msg: optionalText,
  ...upgrade,
  // A refusal has no data.
  data: (value) => holder(value ?? {}),
})

const sentText = or(text, undefined)
const sentFlag = or(flag, undefined)

/** The holder's profile on the client's own server. Undefined for what wasn't sent, so that the last value is kept. */
const coreLogin = record({
  fullName: sentText,
  email: sentText,
  mainImage: sentText,
  firstNameEn: sentText,
  secNameEn: sentText,
  theridNameEn: sentText,
  lastNameEn: sentText,
  lastLogin: sentText,
  isUpdateTermConfirmed: sentFlag,
  isSlience: sentFlag,
  isAllowToSend: sentFlag,
})

const reply = record({
  /** Empty where the wallet platform refuses. */
  token: optionalText,
  rudazaLogin: or(rudazaLogin, undefined),
  coreLogin,
})
type Reply = { userData?: object; coreLogin?: object } | null

/** The reply to a sign-in and to a token renewal, which may have parts of the profile in `userData`. */
export const loginResult: Read<ReadBy<typeof reply>> = (value) => {
  const sent = value as Reply
  return reply(sent && { ...sent, coreLogin: { ...sent.userData, ...sent.coreLogin } })
}

export type LoginResult = ReadBy<typeof loginResult>
export type WalletLoginInfo = ReadBy<typeof rudazaLogin>
export type WalletStatus = ReadBy<typeof walletStatus>
