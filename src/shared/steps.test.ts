import { beforeAll, expect, test, vi } from 'vitest'
import { loadAllTexts } from '../i18n'
import { done, refused, unknown, type Answer } from '../services/core/answer'
import { changes, onChange, type Topic } from '../services/core/changes'
import { fillUserSettings } from '../store/accountSlices'
import { store } from '../store/store'
import { stepsOf } from './steps'

beforeAll(loadAllTexts)

/**
 * Simulates a form whose overlay can be cancelled as long as it has a "Cancel" button. The page below
 * lists the cards.
 */
function openPage() {
  const waits: ((() => void) | undefined)[] = []
  const say = vi.fn()
  const follow = vi.fn()
  const startWaiting = (leave?: () => void) => {
    waits.push(leave)
    return () => void waits.splice(waits.indexOf(leave), 1)
  }
  const openList = vi.fn()
  const listPageOf = (topics: readonly Topic[]) =>
    topics.includes('cards') ? { isInSight: false, open: openList } : undefined
  const steps = stepsOf({ say, startWaiting, setBusy: () => {}, follow, listPageOf })
  return { ...steps, waits, say, follow, openList }
}

function lateChange() {
  let answer!: (answer: Answer) => void
  const call = changes(['cards'], () => new Promise<Answer>((resolve) => (answer = resolve)))
  return { call, answer: (given: Answer) => answer(given) }
}

test.each([
  ['done, and told by the page', done('', 'Said'), 'told', { text: 'Frozen' }],
  ['done, and told by nobody', done('', 'Success'), '', { text: 'Your cards were changed.' }],
  ['refused', refused('Not today'), '', { text: 'Not today' }],
  ['lost', unknown, '', { text: expect.stringContaining('may have been done') }],
  ['refused, as the page itself shows', refused('Not today'), 'shown', { text: 'Not today' }],
])(
  'the outcome of a change is shown, also after its page was left: %s',
  async (_, outcome, how, message) => {
    const isTold = how === 'told'
    const isShown = how === 'shown'
    for (const isLeft of [false, true]) {
      const page = openPage()
      const list = vi.fn()
      const forget = onChange(list)
      const { call, answer } = lateChange()
      const goBack = vi.fn()
      const step = page.run(async ({ ask, wait, tell }) => {
        await (isShown ? wait : ask)(call())
        if (isTold) tell({ icon: 'success', text: 'Frozen', onPress: goBack })
        return () => {}
      })
      expect(page.waits).toEqual([undefined])
      if (isLeft) page.leave()
      expect(page.waits).toHaveLength(1)
      answer(outcome)
      await step
      forget()

      expect(page.waits).toEqual([])
      expect(list).toHaveBeenCalledWith(['cards'], outcome.outcome === 'refused')
      const isDone = outcome.outcome === 'done' || isShown
      const isSilent = !isLeft && isDone && !isTold
      if (isSilent) expect(page.say).not.toHaveBeenCalled()
      else expect(page.say).toHaveBeenCalledExactlyOnceWith(expect.objectContaining(message))
      // On another page the button of the message must not navigate.
      page.say.mock.lastCall?.[0].onPress?.()
      expect(goBack).toHaveBeenCalledTimes(isTold && !isLeft ? 1 : 0)
      // After a change without an answer, the button opens the list that shows the outcome.
      expect(page.openList).toHaveBeenCalledTimes(outcome.outcome === 'unknown' && !isLeft ? 1 : 0)
      expect(page.follow).toHaveBeenCalledTimes(!isLeft && isDone ? 1 : 0)
    }
  },
)

test('a request can be cancelled, and a change that would follow it is not sent', async () => {
  const page = openPage()
  const change = vi.fn(async () => done(''))
  let answer!: (answer: Answer) => void
  void page.run(async ({ ask }) => {
    await ask(new Promise<Answer>((resolve) => (answer = resolve)))
    await ask(changes(['cards'], change)())
  })
  page.waits[0]!()
  answer(unknown)
  await new Promise((resolve) => setTimeout(resolve))
  expect(page.waits).toEqual([])
  expect(change).not.toHaveBeenCalled()
  expect(page.say).not.toHaveBeenCalled()
})

test('a second press joins the step that still runs, if it is about the same', async () => {
  const page = openPage()
  const begun: string[] = []
  let answer!: (answer: Answer) => void
  const start = (about: string) =>
    page.run(
      async ({ ask }) => {
        begun.push(about)
        await ask(new Promise<Answer>((resolve) => (answer = resolve)))
        return () => {}
      },
      { patience: 1, about },
    )
  const covered = (times: number) => vi.waitFor(() => expect(page.waits).toHaveLength(times))
  const steps = [start('wrong')]
  await covered(0)
  for (let presses = 0; presses < 3; presses++) {
    steps.push(start('right'))
    await covered(1)
    await covered(0)
  }
  answer(done(''))
  await steps[1]
  expect(begun).toEqual(['wrong', 'right'])
  expect(page.follow).toHaveBeenCalledOnce()
  void start('right')
  expect(begun).toHaveLength(3)
})

test('a change that is answered after the holder has changed does nothing more', async () => {
  const signIn = (walletId: string) => store.dispatch(fillUserSettings({ walletId }))
  signIn('0790000001')
  const page = openPage()
  const { call, answer } = lateChange()
  const keep = vi.fn()
  void page.run(async ({ ask }) => keep(await ask(call())))
  signIn('0790000002')
  answer(done('picture.jpg'))
  await vi.waitFor(() => expect(page.waits).toEqual([]))
  expect(keep).not.toHaveBeenCalled()
  expect(page.say).not.toHaveBeenCalled()
})
