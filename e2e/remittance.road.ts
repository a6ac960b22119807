import type { Page } from '@playwright/test'
import { pay } from './pay'
import { expect, road, shot } from './road'
import type { Sandbox } from './sandbox'
import { home, signIn } from './signIn'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
/** Presses rows by their exact names, since some names contain others. */
const choose = async (page: Page, ...rows: string[]) => {
  for (const name of rows) await page.getByRole('button', { name, exact: true }).click()
}
const pick = async (page: Page, field: RegExp, row: string) => {
  await button(page, field).click()
  await choose(page, row)
}
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })

async function start(page: Page, sandbox: Sandbox) {
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await page.evaluate(() => phone.open('zivozezov://western'))
  await expect(page.getByText('Mona Abdelrahman')).toBeVisible()
}

/** Fills in the receiver and the purpose, and pays. */
async function sendTo(page: Page, [firstName, lastName]: [string, string], nationality: string) {
  await field(page, 'First Name').fill(firstName)
  await field(page, 'Last Name').fill(lastName)
  await pick(page, /^Recipient Nationality/, nationality)
  await shot(page, 'receiver')
  await button(page, 'Next').click()
  await pick(page, /^Relationship with recipient/, 'Friend')
  await pick(page, /^Purpose of remittance/, 'Gift')
  for (const name of [/favorite/i, /^I have read/, /fraud/])
    await page.getByRole('checkbox', { name }).click()
  await shot(page, 'relationship')
  await button(page, 'Submit').click()
  await expect(page.getByText(`${firstName} ${lastName}`)).toBeVisible()
  await shot(page, 'summary')
  await (await pay(page)).getByRole('button', { name: 'Done' }).click()
  await expect(page.getByText('your receiver will need')).toBeVisible()
}

road('money goes to a country with states', async ({ open, sandbox }) => {
  const page = await open()
  await start(page, sandbox)
  await shot(page, 'home')
  await button(page, 'Send').click()
  await shot(page, 'countries')
  const Data = [{ Code: '', Description: 'Old Peso' }]
  await sandbox.rule({ name: 'VQ_IR_GetCountrycurrencies', reply: { Response: 1, Data } })
  await choose(page, 'Mexico', 'Jalisco', 'Zapopan', 'Old Peso')
  await expect(page.getByRole('dialog', { name: 'error' })).toContainText('error while operation')
  await choose(page, 'Done')
  await page.evaluate(() => phone.open('zivozezov://western'))
  await button(page, 'Send').click()
  await choose(page, 'Mexico', 'Jalisco', 'Zapopan', 'Mexican Peso', 'Cash in minutes')
  await field(page, 'You Send').fill('100')
  await expect(field(page, 'Recipient Gets')).toHaveValue('2820.00')
  await shot(page, 'amount')
  await button(page, 'Next').click()
  await sendTo(page, ['Ana', 'Lopez'], 'Mexico')
  await shot(page, 'receipt')
})

road('money goes to a bank account, for a typed amount to receive', async ({ open, sandbox }) => {
  const page = await open()
  await start(page, sandbox)
  await button(page, 'Send').click()
  await choose(page, 'Egypt', 'Egyptian Pound', 'To a bank account')
  await button(page, 'Next').click()
  await expect(page.getByText('Please enter Account number')).toBeVisible()
  await pick(page, /^Bank/, 'Delta Bank')
  await field(page, 'Account number').fill('12-34 56')
  await shot(page, 'template')
  await button(page, 'Next').click()

  const sent = field(page, 'You Send')
  await field(page, 'Recipient Gets').fill('8000')
  await expect(sent).toHaveValue('117.830')
  // A newly typed amount has no price yet, and must not be sent at the old price.
  await field(page, 'Recipient Gets').fill('900000')
  await expect(button(page, 'Next')).toBeDisabled()
  await expect(page.getByText('Insufficient funds with total amount')).toBeVisible()
  await shot(page, 'too-much')
  await sent.fill('0.0')
  await expect(page.getByText('Amount Cant be zero')).toBeVisible()
  await sent.fill('20')
  await expect(field(page, 'Recipient Gets')).toHaveValue('1358.00')
  await button(page, 'Next').click()
  await sendTo(page, ['Huda', 'Salem'], 'Egypt')

  const [checked] = await sandbox.requests('VQ_IR_ValidateTRX')
  const { RecieverData, Send_Amount } = checked!.params as Record<string, string>
  const answers = (JSON.parse(RecieverData!) as Record<string, string>[]).map(({ Value }) => Value)
  expect([Send_Amount, ...answers]).toEqual(['20.000', 'DELT', '123456'])
  await button(page, 'Done').click()
  await page.evaluate(() => phone.open('zivozezov://western'))
  await expect(page.getByText('Huda Salem')).toBeVisible()
})

road(
  'going back keeps the answers, and changing one empties those that depend on it',
  async ({ open, sandbox }) => {
    const page = await open()
    await start(page, sandbox)
    const back = () => button(page, 'Back').click()
    await button(page, 'Send').click()
    await choose(page, 'Egypt', 'Egyptian Pound', 'To a bank account')
    await pick(page, /^Bank/, 'Delta Bank')
    await field(page, 'Account number').fill('123456')
    await button(page, 'Next').click()
    await field(page, 'You Send').fill('20')
    await expect(field(page, 'Recipient Gets')).toHaveValue('1358.00')
    await button(page, 'Next').click()
    await field(page, 'First Name').fill('Huda')

    await back()
    await expect(field(page, 'You Send')).toHaveValue('20')
    await back()
    await expect(field(page, 'Account number')).toHaveValue('123456')
    await back()
    await choose(page, 'To a bank account')
    await expect(button(page, /^Bank, Delta Bank/)).toBeVisible()
    await back()
    await choose(page, 'Cash in minutes')
    await expect(field(page, 'Recipient Gets')).toHaveValue('1358.00')
    await button(page, 'Next').click()
    await expect(field(page, 'First Name')).toHaveValue('Huda')
    for (let pages = 0; pages < 4; pages++) await back()
    await choose(page, 'Egypt', 'Egyptian Pound', 'To a bank account')
    await expect(field(page, 'Account number')).toHaveValue('')

    // Leaving the flow empties the draft.
    await page.evaluate(() => phone.navigate('HomeScreen'))
    await page.evaluate(() => phone.open('zivozezov://western'))
    await button(page, 'Send').click()
    await choose(page, 'Egypt', 'Egyptian Pound', 'Cash in minutes')
    await expect(field(page, 'You Send')).toHaveValue('')
  },
)

road(
  'a saved receiver is paid and renamed, and the remittance cancelled',
  async ({ open, sandbox }) => {
    const page = await open()
    await start(page, sandbox)
    await button(page, /^Mona Abdelrahman/).click()
    await field(page, 'You Send').fill('50')
    await button(page, 'Next').click()
    await (await pay(page)).getByRole('button', { name: 'Done' }).click()
    const [receipt] = await Promise.all([page.waitForEvent('popup'), button(page, 'Share').click()])
    await receipt.close()
    await button(page, 'Done').click()

    await page.evaluate(() => phone.open('zivozezov://western'))
    await button(page, 'My transactions').click()
    await shot(page, 'history')
    await button(page, /^Mona Abdelrahman/)
      .first()
      .click()
    await shot(page, 'details')
    await button(page, 'Edit Name').click()
    await field(page, 'Last Name').fill('Abdel-Rahim 2')
    await shot(page, 'name')
    await button(page, 'Save').click()
    await button(page, 'Confirm').click()
    await button(page, 'Done').click()

    await button(page, /^Mona AbdelRahim/).click()
    await button(page, 'Cancel Transfer').click()
    await choose(page, 'No longer needed')
    await expect(page.getByText('You will be refunded full amount with fees')).toBeVisible()
    await shot(page, 'cancel')
    await button(page, 'Yes').click()
    await button(page, 'Done').click()
    await expect(button(page, /^Mona AbdelRahim\s*Canceled/)).toBeVisible()
    const { wallets } = await sandbox.state()
    expect(wallets['0790000001']!.balance).toBe(1_250_750)
  },
)

road('a wallet must be up to date before money goes abroad', async ({ open, sandbox }) => {
  const page = await open('en', { expected: [/ERR_EMPTY_RESPONSE/] })
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  // The list of receivers, which also says whether the wallet is up to date, gets lost twice.
  await sandbox.rule({ name: 'VQ_IR_GetRemittancerecipient', times: 2, drop: 'before' })
  await page.evaluate(() => phone.open('zivozezov://western'))
  await expect(button(page, 'Retry')).toBeVisible()
  await button(page, 'Send').click()
  await expect(button(page, 'Egypt')).toBeVisible()

  const setStatus = (statusId: string) => sandbox.patch({ wallets: { '0790000001': { statusId } } })
  await setStatus('3')
  await page.evaluate(() => phone.open('zivozezov://western'))
  await button(page, /^Mona Abdelrahman/).click()
  await expect(page.getByText('while your information is under review')).toBeVisible()
  await button(page, 'Done').click()
  await button(page, 'Back').click()

  await setStatus('4')
  await page.evaluate(() => phone.open('zivozezov://western'))
  await expect(page.getByText('No international transfer')).toBeVisible()
  await shot(page, 'nobody')
  await button(page, 'Send').click()
  await expect(button(page, 'Update Now')).toBeVisible()
})
