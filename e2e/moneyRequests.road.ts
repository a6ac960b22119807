import type { Page } from '@playwright/test'
import { pay } from './pay'
import { expect, road, shot } from './road'
import type { Sandbox } from './sandbox'
import { home, signIn } from './signIn'

const LEILA = '0790000001'
const KHALED = '0790000002'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const finish = (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name: 'Done' }).click()

async function openRequests(page: Page) {
  await expect(home(page)).toBeVisible()
  await page.evaluate(() => phone.navigate('TransferRequestStackScreen'))
}

async function openPayMeLinks(page: Page) {
  await expect(home(page)).toBeVisible()
  await page.evaluate(() => phone.navigate('AllServices'))
  await button(page, 'Send Pay Me Link').click()
}

async function balances(sandbox: Sandbox, ...numbers: string[]) {
  const { wallets } = await sandbox.state()
  return numbers.map((number) => wallets[number]!.balance)
}

road('a money request is paid by its receiver', async ({ open, sandbox }) => {
  // Removes Khaled's registered phone, so that this browser becomes his first device.
  await sandbox.patch({ wallets: { [KHALED]: { devices: [] } } })
  const [leila, khaled] = await Promise.all([
    open('en', { expected: [/ERR_EMPTY_RESPONSE/] }),
    open(),
  ])
  await Promise.all([signIn(leila, sandbox), signIn(khaled, sandbox, KHALED)])

  await openRequests(leila)
  await shot(leila, 'sent')
  await button(leila, 'Send Request').click()
  await leila.getByLabel('Wallet ID').fill(KHALED)
  await leila.getByRole('textbox', { name: 'Amount' }).fill('12.5')
  await leila.getByLabel('Note').fill('Concert tickets')
  await shot(leila, 'form')
  await button(leila, 'Next').click()
  await shot(leila, 'summary')
  // The request gets lost. The list of requests doesn't have it, and the form is still filled in.
  await sandbox.rule({ name: 'VQ_TR_Create', drop: 'before' })
  await button(leila, 'Send').click()
  await finish(leila)
  await button(leila, 'Send Request').click()
  await button(leila, 'Next').click()
  await button(leila, 'Send').click()
  await finish(leila)

  // A new device shows the announcements first.
  await khaled.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
  await openRequests(khaled)
  await khaled.getByRole('tab', { name: 'Received' }).click()
  await button(khaled, /^0790000001/)
    .first()
    .click()
  await expect(khaled.getByText('Concert tickets')).toBeVisible()
  await shot(khaled, 'details')
  await button(khaled, 'Accept').click()
  await pay(khaled)
  expect(await balances(sandbox, LEILA, KHALED)).toEqual([1_263_250, 137_500])
})

road('a monthly group request is sent, and its members change', async ({ open, sandbox }) => {
  const contacts = [
    { name: 'Rania Khoury', numbers: ['+962 79 000 0003'] },
    { name: 'Tariq Zoubi', numbers: ['0790000004'] },
    { name: 'Cousin in Dubai', numbers: ['+971 50 123 4567'] },
    { name: 'Salma', numbers: ['0790000007'] },
  ]
  const page = await open('en', { phone: { contacts } })
  await signIn(page, sandbox)
  await openRequests(page)
  await button(page, 'Send Request').click()
  await button(page, 'Group money request').click()
  const person = (name: string) => page.getByRole('checkbox', { name })
  await person('Rania').click()
  await person('Cousin').click()
  await button(page, 'Next').click()
  await expect(page.getByText('No Jordanian mobile number: Cousin in Dubai')).toBeVisible()
  await finish(page)
  await person('Cousin').click()
  await person('Tariq').click()
  await button(page, 'Next').click()

  await button(page, /^Occasion Type/).click()
  await page.getByText('Birthday').click()
  await page.getByLabel('Group Name').fill('Office coffee')
  await page.getByRole('textbox', { name: 'Amount' }).fill('9')
  await shot(page, 'group')
  await button(page, 'Next').click()
  await page.getByRole('radio', { name: 'Frequent' }).click()
  await button(page, /^Frequency/).click()
  await button(page, 'Monthly').click()
  await button(page, /^Number of recurrences/).click()
  await button(page, '12').click()
  await button(page, /^Start Date/).click()
  await finish(page)
  await shot(page, 'repetition')
  await button(page, 'Next').click()
  await shot(page, 'summary')
  await button(page, 'Send').click()
  await finish(page)

  await openRequests(page)
  await button(page, 'Menu, Office coffee').click()
  await button(page, 'Members').click()
  await button(page, 'Edit Group Members').click()
  await shot(page, 'members')
  await button(page, 'Remove Tariq Zoubi').click()
  await finish(page)
  await openRequests(page)
  await button(page, /^Office coffee/).click()
  await button(page, /^Members/).click()
  await button(page, 'Edit Group Members').click()
  await button(page, 'Select contact').click()
  await person('Salma').click()
  await button(page, 'Next').click()
  await finish(page)

  const [request] = (await sandbox.state()).moneyRequests
  expect(request).toMatchObject({ times: '12', repetition: '2' })
  expect(request!.members.map(({ number, status }) => [number, status])).toEqual([
    ['0790000003', 'Pending'],
    ['0790000004', 'Deleted'],
    ['0790000007', 'Pending'],
  ])
})

road('a request is declined, and its sender blocked for a while', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await openRequests(page)
  const reply = { Response: 0, Msg: 'Try later' }
  await sandbox.rule({ name: 'VQ_TR_GetMyReceivedList', params: { isHistory: '1' }, reply })
  await button(page, 'Money Request History').click()
  await expect(button(page, /^Rania Khoury.*Confirmed/)).toBeVisible()
  await page.getByRole('link', { name: 'Retry' }).click()
  await expect(button(page, /^Khaled Nasser.*Confirmed/)).toBeVisible()

  await page.evaluate(() => phone.navigate('HomeScreen'))
  await openRequests(page)
  await page.getByRole('tab', { name: 'Received' }).click()
  await shot(page, 'received')
  await button(page, /^Rania Khoury/).click()
  await button(page, 'Reject').click()
  await finish(page)

  await openRequests(page)
  await page.getByRole('tab', { name: 'Received' }).click()
  await button(page, 'Menu, Tariq Zoubi').click()
  await shot(page, 'actions')
  await button(page, 'Block').last().click()
  await finish(page)
  await openRequests(page)
  await button(page, 'Block List').click()
  await shot(page, 'blocked')
  await button(page, /^Tariq Zoubi/).click()
  await button(page, 'Unblock').click()
  await finish(page)

  const { blockedRequesters, moneyRequests } = await sandbox.state()
  expect(blockedRequesters[LEILA]!.map(({ number }) => number)).toEqual(['0790000007'])
  const answers = moneyRequests.flatMap(({ members }) => members.filter((m) => m.number === LEILA))
  expect(answers.slice(0, 3).map(({ status }) => status)).toEqual(['Decline', 'Pending', 'Block'])

  await openRequests(page)
  await button(page, 'Money Request History').click()
  await expect(button(page, /^Rania Khoury.*Declined/)).toBeVisible()
  await shot(page, 'history')
  await button(page, 'Filter').click()
  await page.getByRole('checkbox', { name: 'Confirmed' }).click()
  await button(page, 'Save').click()
  await expect(page.getByRole('button', { name: 'Filter', pressed: true })).toBeVisible()
})

road('a payment link for a card payment is created', async ({ open, sandbox }) => {
  const page = await open()
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await signIn(page, sandbox)
  await openPayMeLinks(page)
  await page.getByLabel('Mobile number').fill('0785550144')
  await page.getByRole('textbox', { name: 'Amount' }).fill('15')
  await button(page, 'Send').click()
  await button(page, /^Copy/).click()
  await expect(page.getByText('Copied')).toBeVisible()
  await shot(page, 'link')
  const link = await page.evaluate(() => navigator.clipboard.readText())
  await finish(page)
  await openPayMeLinks(page)
  await button(page, 'Sent links').click()
  await shot(page, 'history')
  await button(page, /0785550144/).click()
  await expect(page.getByText(link.split('/').at(-1)!)).toBeVisible()
})
