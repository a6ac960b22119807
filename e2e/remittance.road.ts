import type { Page } from '@playwright/test'
import { pay } from './pay'
import { expect, road, shot } from './road'
import type { Sandbox } from './sandbox'
import { home, signIn } from './signIn'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
/** Rows, whose names are those of others in part. */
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

/** Says who receives the money and why, and pays it. */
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
  await choose(page, 'Mexico', 'Jalisco', 'Zapopan', 'Mexican Peso', 'Cash in minutes')
  await field(page, 'You Send').fill('100')
  await expect(field(page, 'Recipient Gets')).toHaveValue('2820')
  await shot(page, 'amount')
  await button(page, 'Next').click()
  await sendTo(page, ['Ana', 'Lopez'], 'Mexico')
  await shot(page, 'receipt')
})
