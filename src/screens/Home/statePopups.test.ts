import { expect, test } from 'vitest'
import type { UserSettings } from '../../store/accountSlices'
import { limitPopups, statePopupOf, type StatePopup } from './statePopups'

const due = { walletStatus: { id: '4', stopAppFlag: '0', message: '' } }

test.each<[string, UserSettings, StatePopup | undefined]>([
  ['nothing to tell', { walletStatus: { ...due.walletStatus, id: '1' } }, undefined],
  ['a limit and old data', { UpgradeStatus: '5', ...due }, limitPopups['5']],
  ['a limit and CliQ', { UpgradeStatus: '-1', IsFirstCliqRegistered: true }, limitPopups['-1']],
  ['CliQ and old data', { IsFirstCliqRegistered: 'true', ...due }, 'cliq'],
  ['CliQ before its review', { IsFirstCliqRegistered: true, IsActive: false, ...due }, 'kyc'],
  ['old data', due, 'kyc'],
])('a wallet with %s', (_, settings, popup) =>
  expect(statePopupOf({ isLoggedIn: true, IsActive: true, ...settings })).toBe(popup),
)
