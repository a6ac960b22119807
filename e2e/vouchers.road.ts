import type { Page } from '@playwright/test'
import { authorise, pay } from './pay'
import { expect, road, shot } from './road'
import type { Sandbox } from './sandbox'
import { home, signIn } from './signIn'

const MAIN = '0790000001'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

async function openVouchers(page: Page, sandbox: Sandbox) {
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await page.evaluate(() => phone.open('zivozezov://digitalvouchers'))
}

/** Finds a voucher among those of its provider, and opens the sheet to buy it. */
async function choose(page: Page, name: string) {
  await page.getByRole('group', { name }).getByRole('button', { name: 'Buy' }).click()
  return page.getByRole('dialog', { name })
}

const openBought = async (page: Page, name: string) => {
  await page.evaluate(() => phone.navigate('MainDigitalVouchers'))
  await button(page, 'E-Vouchers History').click()
  await button(page, new RegExp(name)).first().click()
}

road('a voucher is bought, and its code copied', async ({ open, sandbox }) => {
  const page = await open()
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await openVouchers(page, sandbox)
  await button(page, /Tunely 5 JOD/).click()
  const sheet = await choose(page, 'Tunely 5 JOD')
  await button(page, 'Buy').click()
  await expect(sheet.getByText('Please enter correct email')).toBeVisible()
  await sheet.getByLabel('Email').fill('leila+shop@example.com')
  await expect(sheet.getByText('Only letters, digits')).toBeVisible()
  await shot(page, 'refused-address')
  await sheet.getByLabel('Email').fill('\u200Eleila@example.com\u200B')
  await sheet.getByLabel('Email').press('Enter')
  await (await pay(page)).getByRole('button', { name: 'E-Vouchers History' }).click()

  const { code } = (await sandbox.state()).wallets[MAIN]!.vouchers[0]!
  await button(page, /Tunely 5 JOD/)
    .first()
    .click()
  await expect(page.getByText(code)).toBeHidden()
  await button(page, 'Copy Activation Code').click()
  await expect(page.getByText('Copied')).toBeVisible()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(code)
  await button(page, 'Show the code').click()
  await expect(page.getByText(code)).toBeVisible()
  await button(page, 'Done').click()
  await expect(home(page)).toBeVisible()
})

road('a gift is in the history when the answer was lost', async ({ open, sandbox }) => {
  const page = await open('en', {
    phone: {
      contacts: [{ name: 'Lina Haddad', numbers: ['+962 79 123 4501'] }],
      permissions: { contacts: 'granted' },
    },
    expected: [/MWBridge|ERR_/],
  })
  await openVouchers(page, sandbox)
  await button(page, 'Search').click()
  await page.getByRole('textbox', { name: 'Search' }).fill('بلايورا 25')
  await button(page, /Playora 25 JOD/).click()
  const sheet = await choose(page, 'Playora 25 JOD')
  await sheet.getByRole('checkbox', { name: 'Send It as A Gift' }).click()
  await sheet.getByLabel('Recipient Name').fill('Lina')
  await sheet.getByLabel('Mobile number').fill('079')
  await sheet.getByLabel('Recipient Email').fill('lina@example.com')
  await sheet.getByLabel('Email', { exact: true }).fill('leila@example.com')
  await button(page, 'Buy').click()
  await expect(sheet.getByText('Please enter a correct mobile number')).toBeVisible()
  await sheet.getByRole('button', { name: 'Clear' }).click()
  await sheet.getByRole('button', { name: 'Select Contact' }).click()
  await button(page, /Lina Haddad/).click()
  await button(page, 'Buy').click()

  await button(page, 'Back').last().click()
  await choose(page, 'Playora 25 JOD')
  await expect(sheet.getByLabel('Recipient Name')).toHaveValue('Lina')
  await button(page, 'Buy').click()

  await sandbox.rule({ name: 'VQ_MRPurchaseWithPromo', drop: 'after' })
  await button(page, 'Pay').click()
  await authorise(page)
  await expect(page.getByText('We don’t know yet if this was paid')).toBeVisible()
  await openBought(page, 'Playora 25 JOD')
  await expect(page.getByText('0791234501')).toBeVisible()
  await shot(page, 'gift')
})

road('a voucher that is sold out is not paid', async ({ open, sandbox }) => {
  const page = await open()
  await openVouchers(page, sandbox)
  await page.getByRole('link', { name: 'View all: Music and films' }).click()
  await expect(button(page, 'Tunely')).toBeVisible()
  await button(page, 'UAE').click()
  await expect(button(page, 'Tunely')).toBeHidden()
  await button(page, 'Streamly').click()
  const sheet = await choose(page, 'Streamly 20 JOD')
  await sheet.getByLabel('Email').fill('leila@example.com')
  await button(page, 'Buy').click()
  const { digitalVouchers, wallets } = await sandbox.state()
  const vouchers = digitalVouchers.vouchers.map((voucher) => ({ ...voucher, isAvailable: false }))
  await sandbox.patch({ digitalVouchers: { vouchers } })
  await button(page, 'Pay').click()
  await authorise(page)
  await expect(page.getByText('This voucher is out of stock.')).toBeVisible()
  expect((await sandbox.state()).wallets[MAIN]!.balance).toBe(wallets[MAIN]!.balance)

  await page.getByRole('dialog').getByRole('button', { name: 'Done' }).click()
  await page.evaluate(() => phone.navigate('MainDigitalVouchers'))
  await button(page, /Streamly 20 JOD/).click()
  const card = page.getByRole('group', { name: 'Streamly 20 JOD' })
  await expect(card.getByRole('button', { name: 'Out Of Stock' })).toBeDisabled()
})
