import type { ReactElement } from 'react'
import { expect, test, vi } from 'vitest'
import { MessagePopup, type MessagePopupProps } from './MessagePopup'
import type { ModalCardProps } from './ModalCard'

// Drawing it takes a screen.
vi.mock('./ModalCard', () => ({ ModalCard: 'card' }))

const ways = {
  x: 'onCloseIconPress',
  beside: 'onBackdropPress',
  back: 'onClose',
} as const

type Case = [Omit<MessagePopupProps, 'toggleModal'>, Record<keyof typeof ways, string>]

const question = { iconType: 'error' as const, hasButton: true, isViewXButton: true }

test.each<Case>([
  // Leaving a question does not answer it.
  [question, { x: 'close', beside: '', back: 'close' }],
  [
    { ...question, isPressButtonOnToggle: true },
    { x: 'act', beside: '', back: 'act' },
  ],
  [
    { ...question, typepopupTaptopay: 'CliqReq' },
    { x: 'own', beside: 'own', back: 'own' },
  ],
  // A result is left by its button, which may lead on.
  [
    { iconType: 'success', hasButton: true },
    { x: 'act', beside: '', back: '' },
  ],
  [
    { hasButton: true, hasCancel: true },
    { x: 'close', beside: '', back: 'close' },
  ],
  // A message without a button can be closed all the same.
  [{ iconType: 'error' }, { x: 'close', beside: 'close', back: 'close' }],
  [{ iconType: 'success' }, { x: 'act', beside: 'close act', back: 'close act' }],
  [
    { iconType: 'success', isForce: false },
    { x: 'act', beside: 'act', back: 'act' },
  ],
  [
    { iconType: 'success', isForce: true },
    { x: 'act', beside: '', back: '' },
  ],
])('%o is left by %o', (props, expected) => {
  const leave = (way: keyof typeof ways) => {
    const calls: string[] = []
    const call = (name: string) => () => void calls.push(name)
    const card = MessagePopup({
      ...props,
      toggleModal: call('close'),
      onButtonPress: call('act'),
      togglemodalxClose: call('own'),
    }) as ReactElement<ModalCardProps>
    card.props[ways[way]]?.()
    return calls.join(' ')
  }
  expect({ x: leave('x'), beside: leave('beside'), back: leave('back') }).toEqual(expected)
})
