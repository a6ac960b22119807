import type { WalletLoginInfo, WalletStatus } from './core/loginResult'

/** The status of a wallet at sign-in. */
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

/** Derives the status from a login result. Only `normal` allows a sign-in. */
export function getWalletStatus(login?: WalletLoginInfo) {
  const { profile, walletStatus, rudazaUserTokenEntity } = login?.data ?? {}
  if (has(profile, 'freez')) return UserStatus.freezed
  if (has(login?.msg, 'suspended')) return UserStatus.suspended
  if (has(login?.msg, 'blocked')) return UserStatus.blocked
  if (walletStatus?.stopAppFlag === '1' && walletStatus.id === '7') return UserStatus.underReview
  return rudazaUserTokenEntity?.userTokeField ? UserStatus.normal : UserStatus.error
}

/** Checks the `id` of a wallet status, which says what the platform requires of the holder. */
const isOneOf =
  (...codes: string[]) =>
  (status?: Pick<WalletStatus, 'id'> | null) =>
    codes.includes(String(status?.id))

/** The holder's personal data must be brought up to date. */
export const getWalletNeedUpdate = isOneOf('0', '4', '5', '6', '10')
/** The data must be updated because the KYC record asks for it. */
export const getWalletNeedUpdateForKYC = isOneOf('4')
/** The data must be updated, and the wallet is closed until then. */
export const getWalletCloseForUpdate = isOneOf('5', '6', '10')
/** The data was updated and is under review. */
export const getWalletIsUnderReview = isOneOf('3', '7')

/** A wallet without a known status counts as stopped. */
export const isWalletStopped = (status?: Pick<WalletStatus, 'stopAppFlag'> | null) =>
  String(status?.stopAppFlag) !== '0'

/** The wallet is stopped until the holder has updated the data. */
export const isUpdateForced = (status?: Pick<WalletStatus, 'id' | 'stopAppFlag'> | null) =>
  getWalletNeedUpdate(status) && isWalletStopped(status)
