import type { ReactElement } from 'react'
import { expect, test, vi } from 'vitest'
import { MessagePopup, type MessagePopupProps } from './MessagePopup'
import type { ModalCardProps } from './ModalCard'

// `ModalCard` can't render without a screen.
vi.mock('./ModalCard', () => ({ ModalCard: 'card' }))

const ways = {
  x: 'onCloseIconPress',
  beside: 'onBackdropPress',
  back: 'onClose',
} as const

type Case = [Partial<MessagePopupProps>, Record<keyof typeof ways, string>]

test.each<Case>([
  // Closing a question doesn't agree to it.
  [{ isQuestion: true }, { x: 'close', beside: '', back: 'close' }],
  [
    { icon: 'success', isQuestion: true, hasCross: true },
    { x: 'close', beside: 'close', back: 'close' },
  ],
  // A result with a next page closes by its button only.
  [{ icon: 'success' }, { x: 'close act', beside: '', back: '' }],
  [
    { icon: 'success', hasCross: true },
    { x: 'close act', beside: 'close act', back: 'close act' },
  ],
  [
    { icon: 'success', isLeftBeside: true },
    { x: 'close act', beside: 'close act', back: 'close act' },
  ],
  // A message without a next page closes in any way.
  [{ onPress: undefined }, { x: 'close', beside: '', back: 'close' }],
])('%o is left by %o', (props, expected) => {
  const leave = (way: keyof typeof ways) => {
    const calls: string[] = []
    const call = (name: string) => () => void calls.push(name)
    const card = MessagePopup({
      icon: 'error',
      onPress: call('act'),
      ...props,
      visible: true,
      onClose: call('close'),
    }) as ReactElement<ModalCardProps>
    card.props[ways[way]]?.()
    return calls.join(' ')
  }
  expect({ x: leave('x'), beside: leave('beside'), back: leave('back') }).toEqual(expected)
})

test('a refusal without a word says so', () => {
  const card = MessagePopup({ icon: 'error', title: '', text: '', visible: true, onClose() {} })
  expect((card as ReactElement<ModalCardProps>).props.label).toContain('could not be done')
})
