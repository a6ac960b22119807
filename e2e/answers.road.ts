import { expect, road, shot } from './road'
import { home, signIn } from './signIn'

// Texts that a list shows after a lost answer, and the names of the fields.
const texts = {
  en: {
    lost: 'No answer came',
    retry: 'Retry',
    noVouchers: "You didn't buy E-Vouchers yet",
    purpose: /^Transfer purpose/,
    rent: 'Rent',
  },
  ar: {
    lost: 'لم يصل أي رد',
    retry: 'إعادة المحاولة',
    noVouchers: 'لم تشترِ أي قسائم إلكترونية بعد',
    purpose: /^الغرض من التحويل/,
    rent: 'إيجار',
  },
} as const

road('data that can’t be read again stays under one message', async ({ open, sandbox }) => {
  const page = await open('en', { expected: [/ERR_EMPTY_RESPONSE|Failed to load/] })
  await signIn(page, sandbox)
  await home(page).waitFor()
  const lost = page.getByText('No answer came')
  const retry = async () => {
    await expect(lost).toHaveCount(1)
    await page.getByRole('link', { name: 'Retry' }).click()
    await expect(lost).toBeHidden()
  }

  const history = ['InternationalRemittancesSlackScreen', { screen: 'HistoryTransaction' }] as const
  await page.evaluate((route) => phone.navigate(...route), history)
  const received = page.getByText('Mona Abdelrahman').first()
  await expect(received).toBeVisible()
  await page.evaluate(() => phone.back())
  await sandbox.rule({ name: 'VQ_IR_GetRemittanceHistory', drop: 'before' })
  await page.evaluate((route) => phone.navigate(...route), history)
  await expect(received).toBeVisible()
  await retry()

  await sandbox.rule({ name: 'eFawateercomBillInquiry', drop: 'before', times: 3 })
  await page.evaluate(() => phone.navigate('BillersStackScreen', { screen: 'Favorite' }))
  await retry()
  await expect(page.getByText('42.560')).toBeVisible()

  for (const name of ['VQ_GetCardSpendHistory', 'VQ_GetCardRiskLimit', 'VQ_GetContactlessLimit'])
    await sandbox.rule({ name, drop: 'before' })
  await page.evaluate(() => phone.navigate('EmptyCards'))
  await retry()
  await expect(page.getByText('125.825')).toBeVisible()
})

road('a lost list says so and comes with another try', async ({ open, sandbox }) => {
  const page = await open('en', { expected: [/ERR_EMPTY_RESPONSE|Failed to load/] })
  await signIn(page, sandbox)
  await home(page).waitFor()
  const button = (name: string | RegExp) => page.getByRole('button', { name })

  for (const language of ['en', 'ar'] as const) {
    const { lost, retry, noVouchers, purpose, rent } = texts[language]
    if (language === 'ar') {
      await page.evaluate(() => phone.navigate('MyProfileStackScreen', { screen: 'Settings' }))
      await button('Language').click()
      await page.getByRole('radio', { name: 'Arabic' }).click()
      await button('Confirm').click()
      await expect(page.getByRole('heading', { name: 'الإعدادات' })).toBeVisible()
    }
    await sandbox.rule({ name: 'VQ_GetOperationPurposes', drop: 'before' })
    await page.evaluate(() => phone.navigate('TransferMoneySlackSlackScreen'))
    await page.getByRole('tab', { name: 'IBAN' }).click()
    await button(purpose).click()
    await expect(page.getByText(lost)).toBeVisible()
    await shot(page, `lost-picker-${language}`)
    await button(retry).click()
    await button(rent).click()
    await expect(button(purpose)).toContainText(rent)

    // The server may refuse the list of a holder who has bought nothing, or for a fault: only its reason shows.
    const Msg = language === 'en' ? 'You have not bought any voucher' : 'لم تشترِ أي قسيمة'
    await sandbox.rule({ name: 'VQ_GetVoucherTypesTransHistory', reply: { Response: 0, Msg } })
    await page.evaluate(() => phone.navigate('DigitalVoucherHistory'))
    await expect(page.getByText(Msg)).toBeVisible()
    await expect(page.getByRole('heading', { name: noVouchers })).toBeHidden()
    await shot(page, `refused-history-${language}`)
    await button(retry).click()
    await expect(page.getByRole('listitem').first()).toBeVisible()
    await page.evaluate(() => phone.back())

    await sandbox.rule({ name: 'VQ_GetTransactionHistoryV2', drop: 'before' })
    await page.evaluate(() => phone.navigate('TransactionsHome'))
    await expect(page.getByText(lost).first()).toBeVisible()
    await shot(page, `lost-report-${language}`)
    await button(retry).first().click()
    await expect(page.getByText(lost)).toBeHidden()
    await shot(page, `report-${language}`)
    await page.evaluate(() => phone.back())
    await page.evaluate(() => phone.back())
  }
})

road('an empty history of remittances says so', async ({ open, sandbox }) => {
  const page = await open()
  await sandbox.patch({ wallets: { '0790000001': { remittances: [] } } })
  await signIn(page, sandbox)
  await home(page).waitFor()
  await page.evaluate(() =>
    phone.navigate('InternationalRemittancesSlackScreen', { screen: 'HistoryTransaction' }),
  )
  await expect(page.getByRole('heading', { name: 'No Transaction', exact: true })).toBeVisible()
})
