import { samples } from '../src/payments/samples'
import { everywhere } from './everywhere'
import { expect, road, shot } from './road'
import { signIn } from './signIn'

road('one opening authorises one payment, five wrong PINs sign out', async ({ open, sandbox }) => {
  const page = await open('en', {
    phone: { biometrics: { kind: 'fingerprint', answers: ['fail', 'success'] } },
  })
  await signIn(page, sandbox)
  const isLinked = async () => !!(await sandbox.state()).wallets['0790000001']!.pushId
  await expect.poll(isLinked).toBe(true)
  await page.goto(`${sandbox.url}/?kit=Authorisation`)
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const popup = page.getByRole('dialog', { name: 'Pay Using' })

  await button('Pay').click()
  // The window of a laptop at 200 %.
  const size = page.viewportSize()!
  await page.setViewportSize({ width: 640, height: 360 })
  await expect(button('Close')).toBeInViewport({ ratio: 1 })
  await page.setViewportSize(size)
  await button('Finger print').click()
  await expect(page.getByText('You were not recognised')).toBeVisible()
  await button('Done').click()
  await button('Pay').click()
  // An accidental double tap authorises once.
  await button('Finger print').dblclick()
  await expect(popup).toBeHidden()
  await expect(page.getByText('paid', { exact: true })).toBeVisible()

  for (const left of [5, 4, 3, 2, 1]) {
    await button('Pay').click()
    await button('PIN Code').click()
    await expect(popup.getByText(`remaining trails : ${left} times`)).toBeVisible({
      visible: left < 5,
    })
    if (left === 4) await shot(page, 'wrong')
    for (const key of '1235') await button(key).click()
    if (left > 1) await button('Done').click()
  }
  await expect.poll(isLinked).toBe(false)
})

road('terms that do not load are not mistaken for others', async ({ open, sandbox }) => {
  const page = await open('en', { expected: [/500/] })
  await page.getByRole('button', { name: 'Get Started' }).waitFor()
  await sandbox.rule({ name: 'TermsAndConditions/TermsWithScreenName', http: 500 })
  await page.goto(`${sandbox.url}/?kit=Messages`)
  const heading = (name: string) => page.getByRole('dialog').getByRole('heading', { name })

  await page.getByRole('button', { name: 'terms to agree to' }).click()
  await page.getByRole('link', { name: 'Tap to Pay Terms and Conditions' }).click()
  await expect(heading('Tap to pay')).toBeVisible()
  await page.keyboard.press('Escape')
  await page.keyboard.press('Escape')

  await page.getByRole('button', { name: 'TermsAndConditionsSheet' }).click()
  const retry = page.getByRole('dialog').getByRole('button', { name: 'Retry' })
  await expect(retry).toBeVisible()
  await expect(heading('Tap to pay')).toBeHidden()
  await retry.click()
  await expect(heading('CliQ instant transfers')).toBeVisible()
})

everywhere('a second tap presses nothing that has just appeared', async ({ start, sandbox }) => {
  const names = ['Adam Nasser', 'Basma Odeh', 'Dana Haddad', 'Faris Khatib', 'Hala Saleh']
  const contacts = names.map((name, index) => ({ name, numbers: [`079123450${index}`] }))
  const holder = await start({ phone: { contacts, permissions: { contacts: 'granted' } } })
  await signIn(holder, sandbox)
  await holder.see('Home')
  const selectData = {
    Description: 'QR Payment',
    EntryDate: '03/14/2026 20:15:00',
    TransactionAmount: '-30.000',
  }
  await holder.open('TransactionHistoryScreen', { screen: 'SplitInvoice', params: { selectData } })
  await holder.tap('Select contact')
  // The holder is selected already. The list stays in its place, so that a later tap reaches the same contact.
  await holder.tapTwice(/^Hala Saleh/, 600)
  await holder.see('1 Selected')
  await holder.tapTwice(/^Hala Saleh/, 100)
  await holder.see('2 Selected')
  await holder.tap('Next')
  // The button that edits a share removes it from then on.
  await holder.tapTwice(/^Edit Hala Saleh/, 100)
  await holder.see(/^Remove Hala Saleh/)

  // The keys of the PIN pad count every tap.
  const dataToProcess = samples['Money Transfer']('12.5', await sandbox.state())
  await holder.open('PaymentScreen', { dataToProcess })
  await holder.tap('Pay')
  await holder.tap('PIN Code')
  for (const key of '25') await holder.tapTwice(key, 80)
  await holder.see('Invalid pin code')
})
