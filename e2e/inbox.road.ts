import type { Page } from '@playwright/test'
import type { Notice } from '../sandbox/areas/notifications'
import { expect, road, shot } from './road'
import type { Sandbox } from './sandbox'
import { signIn } from './signIn'
import { swipe } from './swipe'

const MAIN = '0790000001'
const HOUR = 3_600_000

const notice = (number: number): Notice => ({
  reqId: `n${number}`,
  kind: (['1', '2', '3'] as const)[number % 3]!,
  at: new Date(Date.now() - number * HOUR).toISOString(),
  title: { english: `Notice ${number}`, arabic: `إشعار ${number}` },
  description: { english: `You paid ${number}.500 JOD.`, arabic: `دفعت ${number}.500 دينار.` },
  isRead: number > 2,
})

const openInbox = async (page: Page, sandbox: Sandbox, count: number) => {
  const notifications = Array.from({ length: count }, (_, index) => notice(index))
  await sandbox.patch({ wallets: { [MAIN]: { notifications } } })
  await signIn(page, sandbox)
  await page.getByRole('button', { name: /^Notifications/ }).click()
}

const rows = (page: Page) => page.getByRole('listitem')
const title = (page: Page, number: number) => page.getByText(`Notice ${number}`, { exact: true })
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

const lastFilter = async (sandbox: Sandbox) =>
  (await sandbox.requests('Notifications/GetNotificationsWithFilter')).at(-1)!.params

road('the inbox is filtered by kind, date and text', async ({ open, sandbox }) => {
  const page = await open()
  await openInbox(page, sandbox, 240)
  await expect(title(page, 0)).toBeVisible()
  await shot(page, 'inbox')

  await page.getByRole('tab', { name: 'Offers' }).click()
  await expect(title(page, 0)).toBeHidden()
  await expect(title(page, 2)).toBeVisible()

  await button(page, 'Filter').click()
  await page.getByRole('radio', { name: 'Day' }).click()
  await page.getByRole('radio', { name: 'Ascending' }).click()
  await button(page, 'Apply').click()
  await expect(rows(page)).toHaveCount(8)
  await expect(rows(page).first()).toContainText('Notice 23')

  // The filter applies once: the next list has all days again, newest first.
  await page.getByRole('tab', { name: 'All' }).click()
  await expect(rows(page).first()).toContainText('Notice 0')

  await button(page, 'Filter').click()
  await page.getByRole('radio', { name: 'Custom' }).click()
  await button(page, 'From').click()
  await button(page, 'Confirm').click()
  await button(page, 'Apply').click()
  await expect(page.getByText('Please select an end date')).toBeVisible()
  await page.getByRole('button', { name: 'To' }).click()
  await button(page, 'Confirm').click()
  await button(page, 'Apply').click()
  const day = expect.stringMatching(/^\d{4}-\d\d-\d\d$/)
  await expect
    .poll(() => lastFilter(sandbox))
    .toMatchObject({ FilterofOptions: 4, startDate: day, endDate: day, Sort: 'Descedning' })

  await page.getByRole('tab', { name: 'All' }).click()
  await expect(title(page, 5)).toBeVisible()
  await page.getByRole('textbox').fill('PAID 239')
  await expect(rows(page)).toHaveCount(1)
})

road('notifications are marked and deleted, one or several', async ({ open, sandbox }) => {
  const page = await open()
  await openInbox(page, sandbox, 6)
  const inbox = async () => (await sandbox.state()).wallets[MAIN]!.notifications

  await button(page, 'Menu, Notice 1').click()
  await button(page, 'Mark as read').click()
  await expect.poll(async () => (await inbox())[1]!.isRead).toBe(true)
  await button(page, 'Menu, Notice 1').click()
  await expect(button(page, 'Mark as read')).toBeHidden()
  await button(page, 'Delete Notification').click()
  await expect(title(page, 1)).toBeHidden()

  await title(page, 4).click({ delay: 700 })
  await button(page, 'Menu').click()
  for (const action of ['Mark all as read', 'Delete Notifications'])
    await expect(button(page, action)).toBeDisabled()
  await button(page, 'Cancel').click()
  await expect(page.getByRole('checkbox')).toHaveCount(0)

  await title(page, 4).click({ delay: 700 })
  await title(page, 4).dblclick()
  await page.getByRole('checkbox', { name: 'Notice 5' }).click()
  await shot(page, 'ticked')
  const refusal = { succeeded: false, msg: 'Try later' }
  await sandbox.rule({ name: 'Notifications/DeleteNotificationsNew', reply: refusal })
  await button(page, 'Menu').click()
  await button(page, 'Delete Notifications').click()
  await button(page, 'Done').click()
  // Both are still ticked.
  await button(page, 'Menu').click()
  await button(page, 'Delete Notifications').click()
  await expect(title(page, 5)).toBeHidden()
  expect((await inbox()).map(({ reqId }) => reqId)).toEqual(['n0', 'n2', 'n3'])
})

road(
  'an inbox with thousands of notifications renders only the visible ones',
  async ({ open, sandbox }) => {
    const page = await open('en', { expected: [/500/] })
    await sandbox.rule({ name: 'Notifications/GetNotificationsWithFilter', http: 500 })
    await openInbox(page, sandbox, 2000)
    await sandbox.rule({ name: 'Notifications/GetNotificationsWithFilter', delayMs: 2000 })
    // A list that failed to load is not shown as empty.
    await button(page, 'Retry').click()
    // A finger pulls the placeholder of a row, and lets go after the rows have replaced it.
    const from = { x: 195, y: 300 }
    await swipe(page, from, { x: 195, y: 500 }, () => expect(title(page, 0)).toBeVisible())
    await expect(page.getByRole('progressbar')).toBeHidden()
    await page.mouse.move(195, 500)
    for (let turns = 0; turns < 30; turns++) await page.mouse.wheel(0, 2000)
    await expect(title(page, 0)).not.toBeInViewport()
    expect(await rows(page).count()).toBeLessThan(120)
  },
)
