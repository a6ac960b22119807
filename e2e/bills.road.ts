import type { Page } from '@playwright/test'
import { authorise, pay } from './pay'
import { expect, holdCall, road, shot } from './road'
import type { Sandbox } from './sandbox'
import { home, signIn, unlock } from './signIn'

const MAIN = '0790000001'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const popup = (page: Page, name: string) => page.getByRole('dialog', { name })

const billWithoutAmount = Object.entries({
  dueDate: '',
  lower: '0',
  upper: '90',
  allowPart: 'false',
}).map(([key, value]) => ({ key, value }))

/** Signs in and opens the bills. */
async function start(open: (language?: 'en' | 'ar') => Promise<Page>, sandbox: Sandbox) {
  const page = await open()
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await openBills(page)
  return page
}
async function openBills(page: Page) {
  await page.evaluate(() => phone.open('zivozezov://paybills'))
  await expect(page.getByRole('heading', { name: 'My Bills' })).toBeVisible()
}

/** Pays, closes the receipt if there is one, and goes home. */
async function payAndLeave(page: Page) {
  await (await pay(page)).getByRole('button', { name: 'Done' }).click()
  await button(page, 'Done').or(home(page)).first().waitFor()
  if (await button(page, 'Done').isVisible()) await button(page, 'Done').click()
  await expect(home(page)).toBeVisible()
}

/** The amount in fils and the number of the latest payment. */
async function lastPayment(sandbox: Sandbox) {
  const { amount, party } = (await sandbox.state()).wallets[MAIN]!.transactions[0]!
  return [amount, party]
}

road('a bill is found by its biller and paid, once', async ({ open, sandbox }) => {
  const page = await start(open, sandbox)
  await shot(page, 'menu')
  await button(page, 'E-fawateercom').click()
  await shot(page, 'categories')
  await button(page, 'Phone and internet').click()
  await button(page, 'Barq Fibre').click()
  await shot(page, 'services')
  await button(page, 'Fibre subscription').click()
  await page.getByLabel('Billing number').fill('12')
  await button(page, 'Inquiry').click()
  await expect(popup(page, 'Inquiry Error')).toContainText('not known to the biller')
  await popup(page, 'Inquiry Error').getByRole('button', { name: 'Done' }).click()
  await page.getByLabel('Billing number').fill('064651230')
  await shot(page, 'inquiry')
  // A reply without an amount: it has to show as unknown, not as zero.
  const reply = { Response: 1, Data: billWithoutAmount }
  await sandbox.rule({ name: 'eFawateercomBillInquiry', reply })
  await button(page, 'Inquiry').click()
  await expect(page.getByText('Due Amount').locator('..')).toContainText('—')
  await shot(page, 'no amount')
  await button(page, 'Back').click()
  await button(page, 'Inquiry').click()
  await expect(button(page, 'Pay')).toBeVisible()
  await shot(page, 'summary')
  await payAndLeave(page)
  expect(await lastPayment(sandbox)).toEqual([expect.any(Number), '064651230'])

  await openBills(page)
  await button(page, 'Search').click()
  const search = page.getByRole('textbox', { name: 'Search' })
  await search.fill('كهربا اربد')
  await expect(button(page, 'Irbid Electricity')).toBeVisible()
  await search.fill('FIBRE')
  await shot(page, 'search')
  await button(page, 'Fibre subscription').click()
  await page.getByLabel('Billing number').fill('064651230')
  await button(page, 'Inquiry').click()
  await expect(popup(page, 'Inquiry Error')).toContainText('Nothing is due')
})

road('services are paid by amount and option, a bill in part', async ({ open, sandbox }) => {
  const page = await open()
  const options = holdCall(page, 'ServiceOptions/Get')
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await openBills(page)
  const find = async (search: string, ...names: (string | RegExp)[]) => {
    await button(page, 'Search').click()
    await page.getByRole('textbox', { name: 'Search' }).fill(search)
    for (const name of names) await button(page, name).first().click()
  }
  await find('streamly', 'Streamly', 'Monthly subscription')
  // Until the fixed prices have come, no amount can be typed in their place.
  await (
    await options
  )()
  await button(page, '7.99 JOD').click()
  await page.getByLabel('Billing number').fill('lina88')
  await button(page, 'Inquiry').click()
  await payAndLeave(page)
  expect(await lastPayment(sandbox)).toEqual([-7990, 'lina88'])

  await openBills(page)
  await find('top-up', 'Top-up of any amount')
  await expect(button(page, 'Inquiry')).toBeDisabled()
  await page.getByLabel('Billing number').fill('0781234567')
  await page.getByLabel('Amount').fill('7.5')
  await shot(page, 'amount')
  await button(page, 'Inquiry').click()
  await payAndLeave(page)
  expect(await lastPayment(sandbox)).toEqual([-7500, '0781234567'])

  await openBills(page)
  await find('amman elec', 'Amman Electricity', 'Electricity bill')
  await page.getByLabel('Billing number').fill('0104482193')
  await button(page, 'Inquiry').click()
  await button(page, 'Change the amount').click()
  const amount = page.getByLabel('Amount', { exact: true })
  await amount.fill('4.999')
  await button(page, 'Pay').click()
  const refusal = popup(page, 'Please enter an amount between')
  await refusal.getByRole('button', { name: 'Done' }).click()
  await amount.fill('5')
  await payAndLeave(page)
  expect(await lastPayment(sandbox)).toEqual([-5000, '0104482193'])
})

road('phone lines, riders’ dues and engineers’ bills are paid', async ({ open, sandbox }) => {
  const page = await start(open, sandbox)
  const bills = [
    ['Voza Bills', 'Subscription number', '0790000002'],
    ['Mada Bills', 'Subscription number', '301234567'],
    ['Talabat', 'Rider ID', '70412'],
  ] as const
  for (const [tile, field, number] of bills) {
    await button(page, tile).click()
    await page.getByLabel(field, { exact: true }).fill(number)
    await shot(page, tile)
    await button(page, 'Inquiry').click()
    await payAndLeave(page)
    expect(await lastPayment(sandbox)).toEqual([expect.any(Number), number])
    await openBills(page)
  }

  await button(page, 'Agricultural Engineers').click()
  await button(page, 'Membership Services').click()
  const number = page.getByLabel('Bill Number')
  const amount = page.getByLabel('Amount To Pay')
  await number.fill('12')
  await button(page, 'Inquiry').click()
  await expect(page.getByText('Invalid Bill Number')).toBeVisible()
  await number.fill('20114')
  await button(page, 'Inquiry').click()
  await amount.fill('10')
  await amount.fill('900')
  await expect(page.getByText('Exceeds allowed amount')).toBeVisible()
  await expect(amount).toHaveValue('10')
  await shot(page, 'engineer')
  // A change of the number removes the bill that was found.
  await number.fill('20115')
  await expect(amount).toBeHidden()
  await button(page, 'Inquiry').click()
  await amount.fill('10')
  await button(page, 'Confirm').click()
  await payAndLeave(page)
  expect(await lastPayment(sandbox)).toEqual([-10_000, '20115'])
})

road('a bill is saved, renamed, paid from home and removed', async ({ open, sandbox }) => {
  const page = await start(open, sandbox)
  const openKept = () => button(page, 'Favorite Bills').click()
  await openKept()
  await expect(page.getByText(/JOD/).first()).toBeVisible()
  await shot(page, 'kept')
  await button(page, 'Add favorite').click()
  await button(page, 'Aqaba Water').click()
  await button(page, 'Water bill').click()
  await page.getByLabel('Billing number').fill('77120045')
  await button(page, 'Inquiry').click()
  await expect(page.getByText('Please enter bill name')).toBeVisible()
  await page.getByLabel('Bill name').fill('Sea flat')
  await button(page, 'Inquiry').click()
  await button(page, 'Add favorite').click()

  await openKept()
  await page.getByRole('link', { name: 'Edit Bills' }).click()
  await button(page, 'Sea flat').click()
  await page.getByLabel('Bill name').fill('Beach house')
  await shot(page, 'edit')
  await button(page, 'Save').click()
  await expect(button(page, 'Beach house')).toBeVisible()

  await page.evaluate(() => phone.navigate('HomeScreen'))
  await button(page, 'Beach house').click()
  await button(page, 'Inquiry').click()
  await payAndLeave(page)
  expect(await lastPayment(sandbox)).toEqual([expect.any(Number), '77120045'])

  await openBills(page)
  await openKept()
  await page.getByRole('link', { name: 'Edit Bills' }).click()
  await button(page, 'Beach house').click()
  await button(page, 'Delete').click()
  await expect(page.getByRole('heading', { name: 'Favorite bills' })).toBeVisible()
  await expect(button(page, 'Beach house')).toBeHidden()
})

road('saved bills are paid together, each once', async ({ open, sandbox }) => {
  const { favourites } = (await sandbox.state()).wallets[MAIN]!
  const twin = { ...favourites.find(({ billerId }) => billerId === '101')!, requestId: 'twin' }
  const untold = { ...twin, requestId: 'untold', billName: 'Farm', billerNumber: '0104482194' }
  await sandbox.patch({ wallets: { [MAIN]: { favourites: [...favourites, twin, untold] } } })
  await sandbox.rule({
    name: 'eFawateercomBillInquiry',
    times: 0,
    params: { BillingNo: untold.billerNumber },
    reply: { Response: 1, Data: billWithoutAmount },
  })
  const page = await open('en', { expected: [/MWBridge|ERR_/] })
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  const saved = ['Amman Electricity', 'Amman Water', 'Barq Fibre', 'Playora', 'Farm']
  const mark = async (names = saved) => {
    await openBills(page)
    await button(page, 'Favorite Bills').click()
    await page.getByRole('link', { name: 'Select to pay' }).click()
    for (const name of names) await page.getByRole('checkbox', { name }).first().click()
    await button(page, 'Inquiry').click()
    await expect(page.getByRole('heading', { name: 'Favorite bills' })).toBeVisible()
  }
  await mark()
  // The bill that was saved twice has one row.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(4)

  const name = 'eFawateercomPostpaidPayment'
  const reply = { Response: 2, Msg: 'The biller is closed.' }
  await sandbox.rule({ name, params: { BillerCode: '111' }, reply })
  await sandbox.rule({ name, params: { BillerCode: '201' }, drop: 'after' })
  await sandbox.rule({ name: 'eFawateercomPrepaidPayment', drop: 'before' })
  await shot(page, 'due')
  await button(page, 'Pay All').click()
  await shot(page, 'sure')
  await button(page, 'Yes').click()
  await authorise(page, undefined, '4 bills: 86.690 JOD')
  // Said to screen readers.
  await expect(
    page.getByRole('status').filter({ hasText: 'Our flat 42.560 JOD: It was paid' }),
  ).toBeAttached()
  await expect(page.getByText('It was paid')).toHaveCount(1)
  await expect(page.getByText('It was not paid. The biller is closed.')).toHaveCount(1)
  await expect(page.getByText('We don’t know yet if this was paid')).toHaveCount(2)
  await expect(page.getByText('Due amount: —')).toBeVisible()
  await shot(page, 'outcomes')
  expect(await sandbox.requests(name)).toHaveLength(3)
  await button(page, 'Done').click()

  // Bills that may already have been paid aren't selected unless the holder does that.
  await mark()
  await expect(page.getByRole('checkbox', { name: 'Playora', checked: false })).toContainText(
    'may have gone through',
  )
  await shot(page, 'again')

  // The page also tells of unanswered payments that aren't among its bills.
  await mark(['Playora'])
  await expect(page.getByText(/Barq Fibre: no answer has come yet/)).toBeVisible()
  await expect(page.getByText(/Playora: no answer has come yet/)).toBeHidden()
})

road('a restart during a bulk payment pays no bill twice', async ({ open, sandbox }) => {
  // The first bill is paid before the others are sent, so the quick one comes first.
  const { favourites } = (await sandbox.state()).wallets[MAIN]!
  await sandbox.patch({ wallets: { [MAIN]: { favourites: favourites.toReversed() } } })
  const page = await open('en', { expected: [/MWBridge|ERR_/] })
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  const mark = async () => {
    await openBills(page)
    await button(page, 'Favorite Bills').click()
    await page.getByRole('link', { name: 'Select to pay' }).click()
    for (const name of ['Amman Water', 'Playora'])
      await page.getByRole('checkbox', { name }).first().click()
    await button(page, 'Inquiry').click()
  }
  const payAll = async () => {
    await button(page, 'Pay All').click()
    await button(page, 'Yes').click()
    await authorise(page)
  }
  const payments = async () =>
    (await sandbox.state()).wallets[MAIN]!.transactions.map(({ party }) => party)
  const before = (await payments()).length

  // The prepaid service can be bought again at once. The other bill's payment is still running.
  await mark()
  await sandbox.rule({ name: 'eFawateercomPostpaidPayment', delayMs: 60_000 })
  await payAll()
  await expect.poll(async () => (await payments()).length).toBe(before + 2)
  await page.reload()
  await unlock(page)
  await expect(page.getByText('it was paid')).toBeVisible()
  await shot(page, 'home')

  await mark()
  await expect(page.getByRole('checkbox', { name: 'Playora', checked: false })).toContainText(
    'Paid on',
  )
  await expect(page.getByText('Nothing is due on this bill.')).toBeVisible()
  await shot(page, 'again')
  await button(page, 'Pay All').click()
  await popup(page, 'Please select Bills').getByRole('button', { name: 'Done' }).click()

  // Each bill continues as a payment of its own.
  for (const payee of ['Playora', 'Amman Water']) {
    await page.evaluate(() => phone.navigate('HomeScreen'))
    const panel = page.getByRole('alert').filter({ hasText: payee })
    await panel.getByRole('link', { name: 'See the payment' }).click()
    if (payee === 'Amman Water') {
      await button(page, 'Try again').click()
      await authorise(page)
    }
    const outcome = payee === 'Amman Water' ? 'Success' : 'You have already paid this'
    await popup(page, outcome).getByRole('button', { name: 'Done' }).click()
    await button(page, 'Done').click()
    await expect(home(page)).toBeVisible()
  }
  await expect(page.getByRole('link', { name: 'See the payment' })).toBeHidden()
  expect(await payments()).toHaveLength(before + 2)
})
