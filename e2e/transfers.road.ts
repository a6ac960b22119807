import type { Page } from '@playwright/test'
import { everywhere, onPhones } from './everywhere'
import { pay, payAndLeave } from './pay'
import { expect, road, shot } from './road'
import type { Sandbox } from './sandbox'
import { signIn } from './signIn'

const MAIN = '0790000001'
const FRIEND = '0790000002'
const COMPANY = '0790000040'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const pick = async (page: Page, field: RegExp, row: string) => {
  await button(page, field).click()
  await page.getByRole('button', { name: row, exact: true }).click()
}

async function balances(sandbox: Sandbox, ...numbers: string[]) {
  const { wallets } = await sandbox.state()
  return numbers.map((number) => wallets[number]!.balance)
}

everywhere('a favourite is sent money from the home page', async ({ start, sandbox }) => {
  const holder = await start()
  await signIn(holder, sandbox)
  await holder.tap('Khaled')
  await expect.poll(() => holder.read('Alias')).toBe(FRIEND)
  await holder.type('Amount', '10.250')
  await holder.choose('Transfer purpose', 'Gift')
  await holder.shot('form')
  await holder.tap('Next')
  await holder.see('Khaled Sami Fares Nasser')
  await holder.shot('summary')
  await payAndLeave(holder, /^10.250.JOD to Khaled Sami Fares Nasser$/)
  await holder.see('Home')
  expect(await balances(sandbox, MAIN, FRIEND)).toEqual([1_240_500, 160_250])
})

road(
  'a company is paid by its alias, and a transfer to oneself is refused',
  async ({ open, sandbox }) => {
    const page = await open()
    await signIn(page, sandbox)
    await button(page, 'CliQ Transfer').click()
    await button(page, 'Khaled').click()
    await button(page, 'Clear').click()
    await expect(button(page, 'Khaled')).toHaveAttribute('aria-pressed', 'false')
    const receiver = page.getByRole('textbox', { name: 'Alias' })
    await receiver.fill('NOBODY')
    await expect(page.getByText('Beneficiary not found')).toBeVisible()

    await receiver.fill(MAIN)
    await page.getByLabel('Amount').fill('5')
    await button(page, 'Next').click()
    await expect(page.getByText('Transferring to your own wallet is not allowed')).toBeVisible()

    await receiver.fill('RAINBOWCO')
    await pick(page, /^Transfer purpose/, 'Goods')
    await button(page, 'Next').click()
    await pay(page)
    expect(await balances(sandbox, MAIN, COMPANY)).toEqual([1_245_750, 155_000])
  },
)

road('bank accounts are paid and saved as favourites', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await button(page, 'CliQ Transfer').click()
  await page.getByRole('tab', { name: 'IBAN' }).click()
  const iban = page.getByRole('textbox', { name: 'IBAN' })
  await iban.fill('JO22ARAB1010000000000131000302')
  // Fills in the owner and the address, too.
  await button(page, 'Rent').click()
  await expect(iban).toHaveValue('JO22ARAB1010000000000131000302')
  await expect(page.getByText('Arab Bank')).toBeVisible()
  await page.getByLabel('Amount').fill('20')
  await pick(page, /^Transfer purpose/, 'Rent')
  await shot(page, 'account')
  await button(page, 'Next').click()
  await (await pay(page)).getByRole('button', { name: 'Done' }).click()

  await button(page, 'CliQ Transfer').click()
  await page.getByRole('tab', { name: 'IBAN' }).click()
  await button(page, 'Add').click()
  await page.getByRole('textbox', { name: 'IBAN' }).fill('JO94 CAAB 0010 0000 0000 0131 0003 02')
  await page.getByLabel('Nickname').fill('Brother')
  await page.getByLabel('Beneficiary full name in English').fill('Sami Omar Yousef Haddad')
  await page.getByLabel('Address').fill('Zarqa')
  await button(page, 'Save').click()
  await page.getByRole('dialog').getByRole('button', { name: 'Done' }).click()
  await button(page, 'Brother').click()
  await expect(page.getByText('Cairo Amman Bank')).toBeVisible()
  expect(await balances(sandbox, MAIN)).toEqual([1_230_500])
})

onPhones('neither the keyboard nor the phone’s bar covers a form', async ({ start, sandbox }) => {
  const holder = await start({ phone: { width: 360, hasButtons: true } })
  await signIn(holder, sandbox)
  await holder.tap('CliQ Transfer')
  const { phone } = holder
  const { size, insets } = phone.surface
  expect(await holder.bottomOf('Next')).toBeLessThan(size.height - insets.bottom)

  await phone.settle()
  await holder.type('Enter note', 'Lunch')
  const isAbove = (part: string) =>
    expect.poll(() => holder.bottomOf(part)).toBeLessThan(phone.surface.keyboardTop)
  await isAbove('Enter note')
  await isAbove('Next')

  await sandbox.rule({ name: 'Billers/Get', drop: 'before', times: 0 })
  await holder.open('BillersStackScreen', { screen: 'BillersSearch' })
  await isAbove('Retry')
  await holder.shot('lost-search')
})
