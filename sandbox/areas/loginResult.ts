import { dinars } from '../money'
import type { Wallet } from '../state'
import type { Language } from '../texts'
import { issueToken } from '../tokens'
import { favouritesOf } from './favourites'

const ageOf = (birthDate: string) =>
  Math.floor((Date.now() - Date.parse(birthDate)) / (365.25 * 86_400_000))

/** The first and the last of a person's names. */
const shortName = (fullName: string) => {
  const names = fullName.split(' ')
  return [...new Set([names[0], names.at(-1)])].join(' ')
}

const refusals: Partial<Record<Wallet['status'], string>> = {
  blocked: 'Your wallet is blocked',
  suspended: 'Your wallet is suspended',
}

/**
 * The answer to a sign-in or a renewal. It is successful even if the wallet can't be used: the client reads the
 * reason from the wallet's state. A renewal has some values in other places than a sign-in.
 */
export function loginResult(wallet: Wallet, language: Language, { isRenewal = false } = {}) {
  const { number, fullName, status, cliq } = wallet
  const names = fullName.english.split(' ')
  const isUsable = status === 'active'
  const token = issueToken('private', number)
  const person = {
    fullName: shortName(fullName[language]),
    email: wallet.email,
    mainImage: wallet.mainImage,
  }
  const upgrade = {
    availableUpgrade: wallet.limits.level === '4' ? '0' : '1',
    isUpgrade: wallet.limits.upgradeStatus ? '1' : '0',
    upgradeStatus: wallet.limits.upgradeStatus,
    profileLevel: wallet.limits.level,
  }
  return {
    token,
    rudazaLogin: {
      response: isUsable ? 1 : 0,
      msg: refusals[status] ?? 'Success',
      ...(isRenewal && upgrade),
      data: {
        nationalID: wallet.nationalId,
        fullNameAr: fullName.arabic,
        fullNameEn: fullName.english,
        profile: status === 'frozen' ? 'Freezed' : wallet.profile,
        walletStatus: {
          id: status === 'underReview' ? '7' : wallet.statusId,
          stopAppFlag: status === 'underReview' || wallet.isStopped ? '1' : '0',
          message: '',
          walletAccountId: `W${number.slice(1)}`,
        },
        rudazaUserTokenEntity: { userTokeField: isUsable ? `U${number}` : '', mSISDNField: number },
        basicWallet: {
          basicWallActiveDate: wallet.openedAt,
          rejectObj: {
            isBasicRejected: wallet.rejectReason !== '',
            rejectReason: wallet.rejectReason,
          },
        },
        cliqServiceInfo: {
          notificationShowType: '1',
          isCliqRegistered: String(cliq.isRegistered),
          isCliqTCApproved: String(cliq.isAgreed),
          isLinked: cliq.isLinked,
          isFirstCliqRegistered: cliq.isDue,
        },
        age: String(ageOf(wallet.birthDate)),
        nationality: wallet.nationality,
        balance: dinars(wallet.balance),
        ...(!isRenewal && upgrade),
      },
    },
    coreLogin: {
      ...(!isRenewal && person),
      firstNameEn: names[0],
      secNameEn: names.length > 2 ? names[1] : '',
      theridNameEn: names.slice(2, -1).join(' '),
      lastNameEn: names.length > 1 ? names.at(-1) : '',
      lastLogin: wallet.lastLogin,
      isUpdateTermConfirmed: wallet.hasAcceptedTerms,
      isSlience: wallet.isSilent,
      isAllowToSend: wallet.isAllowedToSend,
    },
    ...(isRenewal && {
      userData: { token, ...person, favorite: favouritesOf(wallet, language) },
    }),
  }
}
