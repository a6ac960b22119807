import type { Page } from '@playwright/test'
import { expect, road } from './road'

/** What screen readers say by themselves is recorded in the page. */
const listen = (page: Page) =>
  page.evaluate(() => {
    const heard: string[] = []
    Object.assign(globalThis, { heard })
    const regions = '[role=alert], [role=status]'
    new MutationObserver((changes) => {
      for (const { target, addedNodes } of changes) {
        const around = target instanceof Element ? target : target.parentElement
        const added = [...addedNodes].filter((node) => node instanceof Element)
        const born = added.flatMap((node) => [node, ...node.querySelectorAll('[role=alert]')])
        const alerts = born.filter((node) => node.matches('[role=alert]'))
        for (const region of [around?.closest(regions), ...alerts]) {
          const text = region?.textContent?.trim()
          // Nothing is said of what a pop-up covers.
          if (text && !region?.closest('[inert]') && heard.at(-1) !== text) heard.push(text)
        }
      }
    }).observe(document.body, { subtree: true, childList: true, characterData: true })
  })

const hears = (page: Page, text: string) =>
  expect
    .poll(() => page.evaluate(() => (globalThis as unknown as { heard: string[] }).heard.join()))
    .toContain(text)

/** Name and role of the focused element, or of the page. Empty when nothing has the focus: then nothing is said. */
const focused = (page: Page) =>
  page.evaluate(() => {
    const { activeElement, body } = document
    if (!(activeElement instanceof HTMLElement) || activeElement === body) return ''
    const name = activeElement.ariaLabel || activeElement.innerText
    return `${name.trim()}, ${activeElement.role ?? activeElement.localName}`
  })

const isAt = (page: Page, name: RegExp) => expect.poll(() => focused(page)).toMatch(name)

/** Presses Tab until a control has the focus. */
async function reach(page: Page, name: RegExp) {
  for (let presses = 0, lost = 0; presses < 60; presses++) {
    const now = await focused(page)
    if (name.test(now)) return
    // Nothing has the focus for a moment when a page changes, and for one press after its last control.
    lost = now ? 0 : lost + 1
    expect(lost, 'presses without a focused control').toBeLessThan(2)
    if (lost) await page.waitForTimeout(300)
    await page.keyboard.press('Tab')
  }
  throw new Error(`Tab doesn't lead to ${name}`)
}

async function enter(page: Page, name: RegExp, text = '') {
  await reach(page, name)
  if (text) await page.keyboard.type(text, { delay: 20 })
  else await page.keyboard.press('Enter')
}

road('money is sent without seeing the page', async ({ open, sandbox }) => {
  const page = await open('en', { expected: [/MWBridge/] })
  await listen(page)
  const submit = async (name: RegExp, text: string) => {
    await isAt(page, name)
    await page.keyboard.type(text, { delay: 20 })
    await page.keyboard.press('Enter')
  }
  await isAt(page, /^Top-up In Less/)
  await enter(page, /^Already have an account/)
  await submit(/^Wallet ID/, '0790000001')
  await submit(/^Password/, 'Rudaza@123')
  await isAt(page, /^Code, 5 digits/)
  await expect.poll(async () => (await sandbox.state()).codes['0790000001']).toBeTruthy()
  await page.keyboard.type((await sandbox.state()).codes['0790000001']!)
  await isAt(page, /^Code, 4 digits/)
  await page.keyboard.type('2580', { delay: 20 })

  await isAt(page, /^Good .*, Leila/)
  await enter(page, /^CliQ Transfer, button/)
  await isAt(page, /^CliQ Transfer/)
  await enter(page, /^Alias, input/, '0790000002')
  await hears(page, 'Khaled Nasser')
  await enter(page, /^Amount, input/, '3')
  await enter(page, /^Transfer purpose/)
  await isAt(page, /^Transfer purpose/)
  await enter(page, /^Gift/)
  await enter(page, /^Next/)
  await isAt(page, /^Payment Summary/)
  await enter(page, /^Pay, button/)
  await enter(page, /^PIN Code/)
  await page.keyboard.type('1111', { delay: 50 })
  await hears(page, '2 of 4')
  await isAt(page, /^Invalid pin code/)
  await enter(page, /^Done/)
  await enter(page, /^Pay, button/)
  await enter(page, /^PIN Code/)
  await hears(page, 'Wrong Pin')
  await sandbox.rule({ name: 'RudazaGenericTransfer', drop: 'after' })
  await page.keyboard.type('2580', { delay: 50 })
  await hears(page, 'No answer came, but the payment may have gone through.')
  await reach(page, /^Try again/)
})
