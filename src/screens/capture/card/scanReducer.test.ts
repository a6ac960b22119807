import { expect, test } from 'vitest'
import { classicCard, nationalIdCard, renewedCard, type CardKind } from './cardKinds'
import { scanReducer, startOf, type ScanEvent } from './scanReducer'

const reading = { text: {}, picture: { uri: 'file:///card.jpg', width: 3, height: 2 } }

const run = (kind: CardKind, steps: string) =>
  steps.split(' ').reduce((state, type) => {
    const event = type === 'read' ? { type, reading, during: state } : { type }
    return scanReducer(state, event as ScanEvent, kind)
  }, startOf(kind))

test.each<[string, CardKind, string, string]>([
  ['asks for each side', nationalIdCard, 'read confirmed read confirmed', 'back done'],
  ['reads a side whose time is over', nationalIdCard, 'expired read', 'front confirming'],
  ['allows one rescan', nationalIdCard, 'expired rescan read confirmed', 'back scanning'],
  [
    'ends with the second, whatever the side',
    nationalIdCard,
    'expired rescan read confirmed expired rescan',
    'back failed',
  ],
  ['allows the front a second time-out', nationalIdCard, 'expired rescan expired', 'front expired'],
  ['ends with it in the update', renewedCard, 'expired rescan expired', 'front failed'],
  ['but not for the back', renewedCard, 'expired rescan read confirmed expired', 'back expired'],
  [
    'hears a double tap once',
    nationalIdCard,
    'expired rescan rescan read confirmed confirmed',
    'back scanning',
  ],
  ['counts no retake', nationalIdCard, 'read retaken read retaken read retaken', 'front scanning'],
  ['reads the back again', nationalIdCard, 'read confirmed read confirmed lost', 'back scanning'],
  ['shows the classic card first', classicCard, 'begun read', 'front shown'],
  ['begins anew after a refusal', classicCard, 'begun read begun read refused', 'back shown'],
])('a scan %s', (_, kind, steps, expected) => {
  const { place, phase } = run(kind, steps)
  expect(`${kind.order[place]} ${phase}`).toBe(expected)
})

test('a photo that comes after its step is for nothing', () => {
  const during = startOf(nationalIdCard)
  const later = scanReducer(during, { type: 'expired' }, nationalIdCard)
  expect(scanReducer(later, { type: 'read', reading, during }, nationalIdCard)).toBe(later)
})
