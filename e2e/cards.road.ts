import type { Page } from '@playwright/test'
import { expiryIn } from '../sandbox/areas/cards'
import { everywhere, onPhones } from './everywhere'
import { authorise, pay } from './pay'
import { expect, leaveAndReturn, road, shot } from './road'
import {
  enterCode,
  enterNumber,
  enterPassword,
  enterPin,
  home,
  proveIdentity,
  signIn,
  unlock,
} from './signIn'
import { swipe } from './swipe'

const CARD = '5299110042317786'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const done = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Done' }).click()
/** Selects a neighbouring card by pressing its visible edge. */
const nextCard = async (page: Page, digits: string) => {
  const next = button(page, `Show the card ending in ${digits}`)
  await next.dispatchEvent('click')
  await expect(next).toBeHidden()
}
const openCards = (page: Page) => page.getByRole('tab', { name: 'My Cards' }).click()

everywhere(
  'a card is frozen and activated, also when a request is refused or its response lost',
  async ({ start, sandbox }) => {
    const holder = await start({ expected: [/ERR_EMPTY_RESPONSE|Failed to load/] })
    await signIn(holder, sandbox)
    await holder.tap('My Cards')
    await holder.see('5299 1100 4231 7786')
    const shows = (isOn: boolean) => expect.poll(() => holder.isOn('Activate card')).toBe(isOn)
    await shows(true)
    await holder.tap('Activate card')
    await shows(false)
    await holder.tap('Activate card')
    await shows(true)

    await sandbox.rule({ name: 'ChangeRudazaCardStatus', reply: { Response: 0, Msg: 'Not today' } })
    await holder.tap('Activate card')
    await holder.see('Not today')
    await holder.tap('Done')
    await shows(true)

    // After a lost response the switch shows the reloaded status. If that can't be loaded, it is hidden.
    await sandbox.rule({ name: 'ChangeRudazaCardStatus', drop: 'after' })
    await holder.tap('Activate card')
    await holder.see(/^It may have been done/)
    await holder.shot('maybe-frozen')
    await holder.tap('Done')
    await holder.seeNo(/^It may have been done/)
    await shows(false)
    await sandbox.rule({ name: 'ChangeRudazaCardStatus', drop: 'after' })
    // All of them, since the client also reads the cards again some time after the changes before.
    await sandbox.rule({ name: 'RudazaCardsList', drop: 'before', times: 0 })
    await holder.tap('Activate card')
    await holder.tap('Done')
    await holder.seeNo('Activate card')
    await holder.shot('unknown-cards')
    await sandbox.rule({ name: 'RudazaCardsList', times: 0 })
    await holder.tap('Retry')
    await shows(true)
  },
)

road('each card shows its own state', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await openCards(page)
  const active = page.getByRole('switch', { name: 'Activate card' })
  await active.click()
  await expect(button(page, 'Manage PIN')).toBeDisabled()
  await nextCard(page, '0934')
  await nextCard(page, '8421')
  // `first`, since a scrolled page repeats the number in its bar.
  await expect(page.getByText('5299 1100 1560 8421').first()).toBeVisible()
  await expect(active).not.toBeChecked()
  await shot(page, 'blocked')
})

road('a tap right after a swipe applies to the new card', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await openCards(page)
  const number = page.getByText('5299 1100 4231 7786')
  const middle = (await number.boundingBox())!.x
  const { x, y } = (await page.getByRole('switch', { name: 'Activate card' }).boundingBox())!
  await button(page, 'Show the card ending in 0934').dispatchEvent('click')
  await page.getByText('5299 1100 7712 0934').evaluate(
    (next, left) =>
      new Promise<void>((done) => {
        const look = () =>
          next.getBoundingClientRect().x < left + 3 ? done() : requestAnimationFrame(look)
        look()
      }),
    middle,
  )
  const changes = async () => {
    await page.mouse.click(x + 10, y + 10)
    return sandbox.requests('ChangeRudazaCardStatus')
  }
  await expect.poll(changes).not.toEqual([])
  const [change] = await changes()
  expect(change!.params).toMatchObject({ CardNumber: '5299110077120934' })
})

onPhones('a tap on a neighbouring card selects it', async ({ start, sandbox }) => {
  const holder = await start()
  await signIn(holder, sandbox)
  await holder.tap('My Cards')
  await holder.tap('Show the card ending in 0934')
  await holder.see('Show the card ending in 7786')
  await holder.tap('Activate card')
  await expect
    .poll(async () => (await sandbox.requests('ChangeRudazaCardStatus'))[0]?.params)
    .toMatchObject({ CardNumber: '5299110077120934' })
})

const saveLimit = async (page: Page, amount: string) => {
  await button(page, 'Change, Set point of sale limits').click()
  await page.getByRole('textbox', { name: 'Set point of sale limits' }).fill(amount)
  await button(page, 'Save').click()
}

road('limits always show the values on the server', async ({ open, sandbox }) => {
  const page = await open('en', { expected: [/ERR_EMPTY_RESPONSE|Failed to load/] })
  await signIn(page, sandbox)
  await openCards(page)
  const shops = page.getByRole('slider', { name: 'Set point of sale limits' })
  await expect(shops).toHaveAttribute('aria-valuenow', '500000')
  const save = (amount: string) => saveLimit(page, amount)

  await save('900')
  await expect(shops).toHaveAttribute('aria-valuenow', '900000')
  // Saving without typing keeps the amount.
  await button(page, 'Change, Set point of sale limits').click()
  await button(page, 'Save').click()
  await shops.press('ArrowLeft')
  await expect(shops).toHaveAttribute('aria-valuenow', '895000')
  await expect.poll(async () => (await sandbox.requests('VQ_SetCardlimits')).length).toBe(2)

  // Scrolling the page from a touch on the slider doesn't change the limit.
  await shops.scrollIntoViewIfNeeded()
  const { x, y, width } = (await shops.boundingBox())!
  const finger = { x: x + width / 3, y: y + 20 }
  await swipe(page, finger, { x: finger.x + 6, y: finger.y - 60 })
  await expect(shops).toHaveAttribute('aria-valuenow', '895000')
  expect(await sandbox.requests('VQ_SetCardlimits')).toHaveLength(2)

  await sandbox.rule({ name: 'VQ_SetCardlimits', reply: { Response: 0, Msg: 'Too much' } })
  await save('1000')
  await expect(page.getByText('Too much')).toBeVisible()
  await done(page)
  await expect(shops).toHaveAttribute('aria-valuenow', '895000')
  await sandbox.rule({ name: 'VQ_SetCardlimits', drop: 'before' })
  await save('1100')
  await done(page)
  await expect(shops).toHaveAttribute('aria-valuenow', '895000')

  const internet = page.getByRole('switch', { name: 'Set E-commerce Limits' })
  await expect(internet).not.toBeChecked()
  await internet.click()
  await expect(internet).toBeChecked()
  await shot(page, 'limits')
  const { limits } = (await sandbox.state()).wallets['0790000001']!.cardFiles[CARD]!
  expect(limits.filter(({ TransCode }) => TransCode === '2')).toMatchObject([
    { PeriodCode: '1', MaxAmount: '3000.000', InternetOrMail: 'I' },
    { PeriodCode: '2', MaxAmount: '3000.000', InternetOrMail: 'I' },
  ])

  await nextCard(page, '0934')
  await expect(internet).not.toBeChecked()
  await expect(shops).toHaveAttribute('aria-valuenow', '500000')
})

road(
  'a second change keeps the first while the server still answers without it',
  async ({ open, sandbox }) => {
    const limits = async () =>
      (await sandbox.state()).wallets['0790000001']!.cardFiles[CARD]!.limits.filter(
        ({ TransCode, PeriodCode }) => TransCode === '1' && PeriodCode === '1',
      )
    const page = await open()
    await signIn(page, sandbox)
    await openCards(page)
    await expect(button(page, 'Change, Set point of sale limits')).toBeVisible()
    const Data = await limits()
    await saveLimit(page, '100')
    await expect.poll(limits).toMatchObject([{ MaxAmount: '100.000' }])
    await sandbox.rule({ name: 'VQ_GetCardRiskLimit', times: 0, reply: { Response: 1, Data } })
    await button(page, /Daily limits/).click()
    await page.getByText('Transaction limits').click()
    await saveLimit(page, '50')
    await expect.poll(limits).toMatchObject([{ MaxAmount: '100.000', AmountType: '50.000' }])
  },
)

road(
  'what two phones change of a limit and of the settings all stays',
  async ({ open, sandbox }) => {
    const number = '0790000001'
    const wallet = async () => (await sandbox.state()).wallets[number]!
    const one = await open()
    await signIn(one, sandbox)
    const other = await open()
    await enterNumber(other, number)
    await enterPassword(other)
    await proveIdentity(other, number)
    await enterCode(other, sandbox, number)
    await enterPin(other)

    for (const page of [one, other]) {
      await openCards(page)
      await expect(button(page, 'Change, Set point of sale limits')).toBeVisible()
    }
    await saveLimit(one, '100')
    await button(other, /Daily limits/).click()
    await other.getByText('Transaction limits').click()
    await saveLimit(other, '50')
    await expect
      .poll(async () => (await wallet()).cardFiles[CARD]!.limits[0])
      .toMatchObject({ MaxAmount: '100.000', AmountType: '50.000' })

    for (const page of [one, other]) {
      await page.evaluate(() => phone.navigate('MyProfileStackScreen', { screen: 'Settings' }))
      await expect(page.getByRole('switch', { name: 'Do not Disturb Mode' })).not.toBeChecked()
    }
    await one.getByRole('switch', { name: 'Do not Disturb Mode' }).click()
    await expect.poll(wallet).toMatchObject({ isSilent: true, isAllowedToSend: true })
    await other.getByRole('switch', { name: /^Use High/ }).click()
    await expect.poll(wallet).toMatchObject({ isSilent: true, isAllowedToSend: false })
  },
)

road('the PIN of a card can be viewed and changed with the CVV', async ({ open, sandbox }) => {
  const page = await open('en', { expected: [/ERR_EMPTY_RESPONSE/] })
  await signIn(page, sandbox)
  await openCards(page)
  const code = page.getByRole('textbox', { name: /^Code, 3 digits$/ })
  await button(page, 'Manage PIN').click()
  await button(page, 'View PIN').click()
  await code.pressSequentially('111')
  await expect(page.getByText('Incorrect CVV')).toBeVisible()
  await done(page)
  await code.pressSequentially('786')
  await expect(page.getByText('4826')).toBeVisible()
  await shot(page, 'pin')
  await done(page)

  await button(page, 'Manage PIN').click()
  await button(page, 'Change PIN').click()
  await code.pressSequentially('768')
  await expect(page.getByLabel('Create new PIN')).toBeVisible()
  await page.evaluate(() => phone.back())
  await code.pressSequentially('786')
  await page.getByLabel('Create new PIN').fill('1234')
  await expect(page.getByText('PIN must not be sequential or repeated number')).toBeVisible()
  await page.getByLabel('Create new PIN').fill('7391')
  await page.getByLabel('Confirm new PIN').fill('7392')
  await button(page, 'Confirm').click()
  await expect(page.getByText('Please enter the same PIN code')).toHaveCount(2)
  await page.getByLabel('Confirm new PIN').fill('7391')
  await sandbox.rule({ name: 'VQ_ChangeCardPIN', drop: 'after' })
  await button(page, 'Confirm').click()
  await expect(page.getByText('Please try again to find out')).toBeVisible()
  await done(page)
  await button(page, 'Confirm').click()
  await expect(page.getByText('PIN changed successfully')).toBeVisible()
  await done(page)
  await expect(button(page, 'Manage PIN')).toBeVisible()
  const { cardFiles } = (await sandbox.state()).wallets['0790000001']!
  expect(cardFiles[CARD]!.pin).toBe('7391')
})

road('the payments of a card are listed for a date range', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await openCards(page)
  // A phone that is folded gets narrower while the client runs.
  const size = page.viewportSize()!
  await page.setViewportSize({ ...size, width: 280 })
  await expect(button(page, 'Copy card number')).toBeInViewport({ ratio: 1 })
  await button(page, 'History').click()
  await button(page, /^From/).click()
  await expect(page.getByRole('dialog').getByRole('button').first()).toBeInViewport({ ratio: 1 })
  await page.keyboard.press('Escape')
  await page.setViewportSize(size)
  const payments = button(page, /JOD$/)
  await expect(payments.first()).toBeVisible()
  await shot(page, 'month')
  await payments.first().click()
  await expect(page.getByText('Transaction ID')).toBeVisible()
  await shot(page, 'payment')
  await button(page, 'Back').click()

  // The maximum is 92 days: four months are refused, two are accepted.
  const firstOf = (monthsAgo: number) => {
    const day = new Date()
    day.setMonth(day.getMonth() - monthsAgo, 1)
    const name = day.toLocaleDateString('en-GB', { month: 'long', year: 'numeric' })
    return { month: name, day: `1 ${name}` }
  }
  const begin = async (...monthsAgo: number[]) => {
    await button(page, /^From/).click()
    for (const one of monthsAgo) await button(page, firstOf(one).month).first().click()
    await page.getByRole('button', { name: firstOf(monthsAgo.at(-1)!).day, exact: true }).click()
    await button(page, 'Confirm').click()
  }
  await begin(2, 3, 4)
  await expect(page.getByText('Period must not exceed 92 days')).toBeVisible()
  await shot(page, 'too-long')
  await begin(3, 2)
  await expect(payments.nth(5)).toBeVisible()
})

road('a first card is linked, and can be added to Apple Wallet', async ({ open, sandbox }) => {
  await sandbox.patch({ wallets: { '0790000004': { devices: [] } } })
  const page = await open('en', { phone: { os: 'ios' } })
  await signIn(page, sandbox, '0790000004')
  // The server may refuse the list of cards because there are none.
  await sandbox.rule({ name: 'RudazaCardsList', reply: { Response: 0, Msg: 'No card was found' } })
  await openCards(page)
  await expect(page.getByText('No card was found')).toBeVisible()
  await expect(button(page, 'Link Card')).toBeVisible()
  await button(page, 'Retry').click()
  await expect(page.getByText('No Cards')).toBeVisible()
  await shot(page, 'none')
  await button(page, 'Link Card').click()
  const [card] = (await sandbox.state()).looseCards
  await page.getByLabel('Cardholder Name').fill('Tariq Zoubi')
  await page.getByLabel('Customer ID').fill(card!.customerId)
  await page.getByLabel('Last four digits').fill(card!.CardNumber.slice(-4))
  await page.getByLabel('Card Expiry Date').pressSequentially(card!.ExpiryDate.replace('/', ''))
  await shot(page, 'form')
  await button(page, 'Link Card').click()
  await expect(page.getByText('Card Link Success')).toBeVisible()
  await expect(page.getByText('Please enter customer ID')).toBeHidden()
  await done(page)
  await shot(page, 'offer')
  await button(page, 'Add').click()
  await expect(page.getByText('Your Card is Ready')).toBeVisible()
  await done(page)
  await button(page, 'Back').click()
  await expect(page.getByText('TARIQ ZOUBI')).toBeVisible()
  await expect(page.getByText('Added to Apple Wallet')).toBeVisible()
  await shot(page, 'linked')

  // If the holder cancels in Apple Wallet, the card isn't shown as added.
  await page.evaluate(() => {
    phone.wallet = { cards: [], isCancelled: true }
    phone.navigate('AllServices')
  })
  await expect(page.getByText('Added to Apple Wallet')).toBeHidden()
  await page.evaluate(() => phone.back())
  await button(page, 'Add to Apple Wallet').click()
  await button(page, 'Add or change a card').click()
  await expect(button(page, 'Link')).toBeVisible()
})

road('cards are ordered and replaced', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await openCards(page)
  await button(page, 'Add or change a card').click()
  await shot(page, 'options')
  await button(page, 'New').click()
  await expect(page.getByText('New Card fee is 3 JOD with free delivery')).toBeVisible()
  await page.getByRole('radio', { name: 'Bracelet' }).click()
  await page.getByRole('radio', { name: 'Pink' }).click()
  await expect(page.getByText('New Card fee is 5 JOD with free delivery')).toBeVisible()
  await shot(page, 'bracelet')
  await button(page, 'Next').click()
  await (await pay(page)).getByRole('button', { name: 'Done' }).click()

  await openCards(page)
  await button(page, 'Add or change a card').click()
  await button(page, 'Replace').click()
  await shot(page, 'replacement')
  await (await pay(page)).getByRole('button', { name: 'Done' }).click()

  const orders = await sandbox.requests('VQ_RequestNewPrepaidCardPOST')
  expect(orders.map(({ params }) => params)).toMatchObject([
    { requestType: '1', cardType: '3', cardColor: 'Pink', cardSize: 'Kids', CardNumber: '' },
    { requestType: '3', cardType: '1', CardNumber: CARD },
  ])
})

road(
  'a replacement whose response was lost is continued after a restart',
  async ({ open, sandbox }) => {
    const page = await open('en', { expected: [/MWBridge|ERR_/] })
    await signIn(page, sandbox)
    const replace = async () => {
      await openCards(page)
      await button(page, 'Add or change a card').click()
      await button(page, 'Replace').click()
    }
    await replace()
    await sandbox.rule({ name: 'VQ_RequestNewPrepaidCardPOST', drop: 'before' })
    await button(page, 'Pay').click()
    await authorise(page)
    const unknown = page.getByText('We don’t know yet if this was paid')
    await expect(unknown).toBeVisible()

    await page.reload()
    await unlock(page)
    await replace()
    await expect(unknown).toBeVisible()
    expect(await sandbox.requests('VQ_RequestNewPrepaidCardPOST')).toHaveLength(1)

    // Also from the home page, where the cards aren't loaded yet.
    await page.reload()
    await unlock(page)
    await page.getByRole('link', { name: 'See the payment' }).click()
    await button(page, 'See the history').click()
    await page.evaluate(() => phone.back())
    await leaveAndReturn(page, 60_000)
    await unlock(page)
    await button(page, 'It was not paid').click()
    await pay(page)
    const order = (await sandbox.requests('VQ_RequestNewPrepaidCardPOST')).at(-1)
    expect(order!.params).toMatchObject({ requestType: '3', CardNumber: CARD })
  },
)

road('a card in its last month is renewed', async ({ open, sandbox }) => {
  const [card] = (await sandbox.state()).wallets['0790000001']!.cards
  const ExpiryDate = expiryIn(0)
  await sandbox.patch({ wallets: { '0790000001': { cards: [{ ...card!, ExpiryDate }] } } })
  const page = await open()
  await signIn(page, sandbox)
  await openCards(page)
  await expect(page.getByText(`This card will be expired on ${ExpiryDate}`)).toBeVisible()
  await button(page, 'Add or change a card').click()
  await expect(button(page, 'Replace')).toBeHidden()
  await button(page, 'Renew').click()
  await pay(page)
  const [order] = await sandbox.requests('VQ_RequestNewPrepaidCardPOST')
  expect(order!.params).toMatchObject({ requestType: '2', cardType: '1', CardNumber: CARD })
})

road(
  'tap to pay asks for a screen lock and NFC, and ends when the card is frozen',
  async ({ open, sandbox }) => {
    const nfc = { isSupported: true, isEnabled: false, cards: ['7786'], defaultCard: '7786' }
    const page = await open('en', { phone: { nfc, hasNoLock: true } })
    await signIn(page, sandbox)
    await openCards(page)
    await expect(page.getByText('NFC Default Card')).toBeVisible()
    await shot(page, 'default')
    for (const missing of ['Set a screen lock', 'NFC Card']) {
      await button(page, 'Manage Tap to pay').click()
      await expect(page.getByRole('heading', { name: missing })).toBeVisible()
      await button(page, 'Cancel').click()
      await button(page, 'Manage Tap to pay').click()
      await button(page, 'Go To Settings').click()
    }
    // A status change removes the card from tap to pay.
    await page.getByRole('switch', { name: 'Activate card' }).click()
    await expect(page.getByText('NFC Default Card')).toBeHidden()
    expect(await page.evaluate(() => phone.nfc?.cards)).toEqual([])
  },
)

road('a card is enabled for tap to pay, and pays', async ({ open, sandbox }) => {
  const page = await open('en', {
    phone: { nfc: { isSupported: true, isEnabled: true, cards: [] } },
  })
  await signIn(page, sandbox)
  await home(page).waitFor()
  await page.evaluate(() => phone.navigate('CardsStackScreen'))
  await page.getByRole('button', { name: 'Manage Tap to pay' }).click()
  await page.getByRole('switch', { name: 'Activate Tap to Pay' }).click()
  await page.getByRole('button', { name: 'Enable', exact: true }).click()
  await expect(page.getByText('Activated Successfully')).toBeVisible()
  await page.getByRole('button', { name: 'Done' }).click()
  expect(await page.evaluate(() => phone.nfc!.defaultCard)).toBe('7786')

  await page.evaluate(() => phone.navigate('SelectCartTapToPay'))
  await page.getByRole('button', { name: 'Select', exact: true }).click()
  await expect.poll(() => page.evaluate(() => phone.nfc!.armed)).toBe('7786')
  // Leaving the screen disarms the card.
  await page.getByRole('button', { name: 'Cancel' }).click()
  await home(page).waitFor()
  expect(await page.evaluate(() => phone.nfc!.armed)).toBeUndefined()

  await page.evaluate(() => phone.navigate('SelectCartTapToPay'))
  await page.getByRole('button', { name: 'Select', exact: true }).click()
  await page.evaluate(() => void (phone.nfc!.isPaid = true))
  await expect(page.getByRole('heading', { name: 'Payment Completed' })).toBeVisible()
  await page.evaluate(() => phone.back())
  await expect(page.getByRole('button', { name: 'Select', exact: true })).toBeVisible()
})
