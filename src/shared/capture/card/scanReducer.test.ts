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
  ['still reads a side after its timeout', nationalIdCard, 'expired read', 'front confirming'],
  ['allows one rescan', nationalIdCard, 'expired rescan read confirmed', 'back scanning'],
  [
    'fails at the second rescan, whichever the side',
    nationalIdCard,
    'expired rescan read confirmed expired rescan',
    'back failed',
  ],
  [
    'allows a second timeout of the front',
    nationalIdCard,
    'expired rescan expired',
    'front expired',
  ],
  ['fails at it in an update', renewedCard, 'expired rescan expired', 'front failed'],
  [
    'allows it for the back in an update',
    renewedCard,
    'expired rescan read confirmed expired',
    'back expired',
  ],
  [
    'ignores the second tap of a double tap',
    nationalIdCard,
    'expired rescan rescan read confirmed confirmed',
    'back scanning',
  ],
  [
    'doesn’t count retakes',
    nationalIdCard,
    'read retaken read retaken read retaken',
    'front scanning',
  ],
  ['reads the back again', nationalIdCard, 'read confirmed read confirmed lost', 'back scanning'],
  ['announces the next side of the classic card', classicCard, 'begun read', 'front shown'],
  ['starts again after a refusal', classicCard, 'begun read begun read refused', 'back shown'],
])('a scan %s', (_, kind, steps, expected) => {
  const { place, phase } = run(kind, steps)
  expect(`${kind.order[place]} ${phase}`).toBe(expected)
})

test('a photo that arrives after a state change is ignored', () => {
  const during = startOf(nationalIdCard)
  const later = scanReducer(during, { type: 'expired' }, nationalIdCard)
  expect(scanReducer(later, { type: 'read', reading, during }, nationalIdCard)).toBe(later)
})
