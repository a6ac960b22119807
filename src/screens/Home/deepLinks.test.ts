import { expect, test } from 'vitest'
import { targetOfLink } from './deepLinks'
import linkPaths from './linkPaths.json'
import { links } from './serviceTable'

test.each([
  ['zivozezov://paybills?from=sms', 'BillersStackScreen'],
  ['https://rudaza.example/offers', 'offers'],
  ['zivozezov://moneyrequests', 'TransferRequestStackScreen'],
  ['zivozezov://PayBills', undefined],
  ['zivozezov://paybills/', undefined],
  ['zivozezov://?x=paybills', undefined],
  ['zivozezov://constructor', undefined],
  ['http://rudaza.example/offers', undefined],
  ['https://rudaza.example.evil.example/offers', undefined],
  ['https://evil.example/?next=zivozezov://cashout', undefined],
])('%s opens %s', (link, route) => expect(targetOfLink(link, 'rudaza.example')?.route).toBe(route))

test('without a web host in the settings, web links open nothing', () =>
  expect(targetOfLink('https:///offers', '')).toBeUndefined())

test('the phone builds register the path of every web link', () =>
  expect(linkPaths.toSorted()).toEqual([...links.keys()].sort()))
