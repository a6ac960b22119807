import { expect, test } from 'vitest'
import { setServerClock } from '../utils/serverClock'
import { isKnownDevice, findDeviceSlot, findRegistration } from './deviceRegistry'

type Phone = [deviceID: string, lastLogin?: string, isDeleted?: number]
const rowsOf = (phones: Phone[]) =>
  phones.map(([deviceID, deviceLastLoginDate = '', isDeleted = 0], index) => ({
    requestId: String(index),
    deviceID,
    deviceLastLoginDate,
    isDeleted,
  }))

test.each<[string, Phone[], ReturnType<typeof findDeviceSlot>]>([
  ['its first phone', [], 'free'],
  ['a third phone', [['a'], ['b']], 'free'],
  ['one of its three', [['a', '2024-01-01'], ['own'], ['b']], 'taken'],
  [
    'a fourth, the oldest twice',
    [
      ['a', '2024-03-01T10:00:00+03:00'],
      ['b', '2024-01-01T10:00:00+03:00'],
      ['c', '2024-01-01T07:00:00Z'],
    ],
    { insteadOf: '1' },
  ],
  [
    'a fifth',
    [
      ['a', '2024-02-01'],
      ['b', ''],
      ['c', '2024-01-01'],
      ['d', 'yesterday'],
    ],
    { insteadOf: '2' },
  ],
  ['a fourth, no date known', [['a'], ['b'], ['c', '2999-01-01']], 'none'],
])('a wallet is signed in on %s', (_, phones, place) => {
  expect(findDeviceSlot('own', rowsOf(phones))).toEqual(place)
})

test.each<[Phone[], boolean]>([
  [[], true],
  [[['other'], ['own']], true],
  [[['other']], false],
  [[['own', '', 1]], false],
])('of the phones %j this one is known: %s', (phones, isKnown) => {
  expect(isKnownDevice(rowsOf(phones), 'own')).toBe(isKnown)
})

test.each<[Phone[], unknown]>([
  [[], 'unregistered'],
  [[['other']], 'unregistered'],
  [[['own', '', 1], ['other']], 'removed'],
  [[['own', '', 1], ['own'], ['other']], expect.objectContaining({ requestId: '1' })],
])('with the registered phones %j this one is %j', (phones, standing) => {
  expect(findRegistration('own', rowsOf(phones))).toEqual(standing)
})

test('a phone whose clock is slow replaces one that was used today', () => {
  const phones = rowsOf([['a'], ['b'], ['c', '2999-01-01']])
  setServerClock('2999-01-02')
  expect(findDeviceSlot('own', phones)).toEqual({ insteadOf: '2' })
})
