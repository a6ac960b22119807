import type { WalletLoginInfo, WalletStatus } from './core/loginResult'

/** What a wallet may be found to be when its holder signs in. */
export enum UserStatus {
  error = -1,
  normal,
  /** After too many wrong PINs. */
  blocked,
  /** Until the registration is completed in a shop. */
  suspended,
  /** After a long time without use. */
  freezed,
  underReview,
}

const has = (text: unknown, word: string) => String(text).toLowerCase().includes(word)

/** Only `normal` may be let in. */
export function getWalletStatus(login?: WalletLoginInfo) {
  const { profile, walletStatus, rudazaUserTokenEntity } = login?.data ?? {}
  if (has(profile, 'freez')) return UserStatus.freezed
  if (has(login?.msg, 'suspended')) return UserStatus.suspended
  if (has(login?.msg, 'blocked')) return UserStatus.blocked
  if (walletStatus?.stopAppFlag === '1' && walletStatus.id === '7') return UserStatus.underReview
  return rudazaUserTokenEntity?.userTokeField ? UserStatus.normal : UserStatus.error
}

/** What the wallet platform wants of the holder, by the codes that it gives for it. */
const isOneOf =
  (...codes: string[]) =>
  (status?: Pick<WalletStatus, 'id'> | null) =>
    codes.includes(String(status?.id))

/** The holder's personal data must be brought up to date. */
export const getWalletNeedUpdate = isOneOf('0', '4', '5', '6', '10')
/** The same, because the customer's record asks for it. */
export const getWalletNeedUpdateForKYC = isOneOf('4')
/** The same, and the wallet is closed until then. */
export const getWalletCloseForUpdate = isOneOf('5', '6', '10')
/** It was, and somebody looks at it. */
export const getWalletIsUnderReview = isOneOf('3', '7')

/** Stopped is also a wallet of which nothing says that it isn't. */
export const isWalletStopped = (status?: Pick<WalletStatus, 'stopAppFlag'> | null) =>
  String(status?.stopAppFlag) !== '0'

/** The holder may do nothing else before the data is up to date. */
export const isUpdateForced = (status?: Pick<WalletStatus, 'id' | 'stopAppFlag'> | null) =>
  getWalletNeedUpdate(status) && isWalletStopped(status)
