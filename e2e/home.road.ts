import type { Page } from '@playwright/test'
import { everywhere } from './everywhere'
import { leaveAndReturn, expect, road, shot } from './road'
import { enterPassword, home, signIn, unlock } from './signIn'

const MAIN = '0790000001'

const popup = (page: Page, name: string | RegExp) => page.getByRole('dialog', { name })

/** Scrolls down, then up beyond the top of the page, which refreshes it. */
async function pull(page: Page) {
  await page.mouse.move(195, 500)
  await page.mouse.wheel(0, 400)
  await expect(page.getByRole('heading', { name: 'Favorite Beneficiaries' })).toBeInViewport()
  await page.mouse.wheel(0, -900)
}

async function comeBack(page: Page) {
  await page.reload()
  await unlock(page)
  await expect(home(page)).toBeVisible()
}

road(
  'the balance shows at once, is reloaded by a pull, and hidden by a tap',
  async ({ open, sandbox }) => {
    const page = await open()
    // This response arrives only after the road has ended.
    await sandbox.rule({ name: 'RudazaBalance', delayMs: 80_000 })
    await signIn(page, sandbox)
    const balance = page.getByRole('button', { name: 'Balance:' })
    await expect(balance).toContainText('1,250.750 JOD')
    await expect(page.getByText(/^Good (Morning|Evening), Leila$/)).toBeVisible()
    await shot(page, 'home')

    // The focus moves on to the services below.
    await balance.press('Tab')
    await expect(page.getByText(/^Good (Morning|Evening), Leila$/)).toBeInViewport()

    await sandbox.patch({ wallets: { [MAIN]: { balance: 980_500 } } })
    await pull(page)
    await expect(balance).toContainText('980.500 JOD')

    // A page that was left open overnight shows the current balance.
    await sandbox.patch({ wallets: { [MAIN]: { balance: 120_250 } } })
    await leaveAndReturn(page)
    await unlock(page)
    await expect(balance).toContainText('120.250 JOD')

    await sandbox.patch({ wallets: { [MAIN]: { balance: 125_250 } } })
    await page.evaluate(() => phone.push({ title: 'Rudaza', body: 'You received 5.000 JOD' }))
    await expect(balance).toContainText('125.250 JOD')

    await balance.click()
    await expect(balance).toContainText('***.*** JOD')
    await comeBack(page)
    await expect(balance).toContainText('***.*** JOD')

    const reply = { Response: 0, Msg: 'Try later' }
    await sandbox.rule({ name: 'RudazaBalance', times: 0, reply })
    await leaveAndReturn(page, 5000)
    await expect(page.getByRole('button', { name: 'Last known balance:' })).toBeVisible()
  },
)

road(
  'the home page sends no request twice, and no slow list delays the rest',
  async ({ open, sandbox }) => {
    const page = await open('en', { expected: [/500/] })
    await sandbox.rule({ name: 'Promotions/Get', delayMs: 60_000 })
    await sandbox.rule({ name: 'Banners/Get', http: 500 })
    await signIn(page, sandbox)
    await expect(home(page)).toBeVisible()
    await expect(page.getByRole('heading', { name: 'Favorite bills' })).toBeVisible()

    // The last requests are sent after five seconds.
    await expect.poll(() => sandbox.requests('ServiceOptions/Get')).toHaveLength(1)
    const requests = (await sandbox.requests()).map(({ name, query, params }) =>
      JSON.stringify([name, query, params]),
    )
    const start = requests.findIndex((request) => request.includes('GetFromFavorite'))
    const ofHome = requests.slice(start)
    expect(ofHome.length).toBeGreaterThan(10)
    expect(ofHome.filter((request, index) => ofHome.indexOf(request) !== index)).toEqual([])
  },
)

const notices: [string, wallet: string, title: string | RegExp, choice: string, answer?: string][] =
  [
    ['a limit that is almost reached', '0790000035', 'Attention!', 'Keep as current Profile', '2'],
    ['an upgrade that was refused', '0790000032', 'Sorry', 'Done', '4'],
    ['documents to upload', '0790000033', 'Upgrade profile limit', 'Upload documents'],
    ['CliQ to set up', '0790000020', 'Setup CliQ', 'Go Without CliQ'],
    ['data to update', '0790000018', 'Update Information', 'Skip'],
    ['data that must be updated', '0790000019', 'Update Information', 'Update Now'],
  ]
for (const [what, wallet, title, choice, answer] of notices)
  road(`a holder with ${what} gets one pop-up about it`, async ({ open, sandbox }) => {
    const page = await open('en', { phone: { permissions: { camera: 'granted' } } })
    await signIn(page, sandbox, wallet)
    await expect(popup(page, title)).toBeVisible()
    await shot(page, 'popup')
    // A tap on the backdrop must not count as a decision.
    await page.mouse.click(195, 5)
    const isBound = wallet === '0790000019'
    await expect(popup(page, title).getByRole('button', { name: 'Skip' })).toBeVisible({
      visible: choice === 'Skip' && !isBound,
    })
    await popup(page, title).getByRole('button', { name: choice }).click()
    await expect(popup(page, title)).toBeHidden()
    const answers = async () =>
      (await sandbox.requests('VQ_RequestToUpgradeLimit')).map(
        ({ params }) => (params as { RequestType: string }).RequestType,
      )
    await expect.poll(answers).toEqual(answer ? [answer] : [])
  })

road('the data update can be postponed without a camera', async ({ open, sandbox }) => {
  const page = await open('en', { phone: { permissions: { camera: 'denied' } } })
  await signIn(page, sandbox, '0790000018')
  await popup(page, 'Update Information').getByRole('button', { name: 'Update Now' }).click()
  const dismiss = popup(page, 'Update Information').getByRole('button', { name: 'Dismiss' })
  await dismiss.click()
  await dismiss.click()
  await expect(popup(page, 'Update Information')).toBeHidden()
})

road('a wallet under review gets a notice instead of the services', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox, '0790000014')
  const done = (name: string) => popup(page, name).getByRole('button', { name: 'Done' }).click()

  for (const service of ['CliQ Transfer', 'Pay bills', 'Western Union', 'Credit Card']) {
    await page.getByRole('button', { name: service }).first().click()
    await done('Your Profile is Under Review')
    await expect(page.getByRole('dialog')).toBeHidden()
  }
  await page.evaluate(() => phone.open('zivozezov://paybills'))
  await done('Pending approval!')
  await page.getByRole('tab', { name: 'Scan Code' }).click()
  await expect(page.getByRole('heading', { name: 'Your profile is under review' })).toBeVisible()
})

road('a closed announcement stays closed until there is a new one', async ({ open, sandbox }) => {
  await sandbox.patch({ announcements: { popUp: { wallets: [] } } })
  const page = await open()
  await signIn(page, sandbox)
  const picture = popup(page, 'Announcement')
  const card = page.getByRole('heading', { name: 'What’s New' })

  await picture.getByRole('button', { name: 'Close' }).click()
  await expect(picture).toBeHidden()
  await page.getByRole('button', { name: 'Check Here' }).click()
  await expect(page.getByRole('heading', { name: 'Send money in seconds' })).toBeVisible()
  await shot(page, 'slide')
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
  await page.getByRole('button', { name: 'Hide' }).click()
  await popup(page, 'Hide').getByRole('button', { name: 'Hide' }).click()
  await expect(card).toBeHidden()

  await comeBack(page)
  await expect(page.getByRole('heading', { name: 'Favorite bills' })).toBeVisible()
  await expect(picture).toBeHidden()
  await expect(card).toBeHidden()

  await sandbox.patch({ announcements: { news: { id: 'next' } } })
  await comeBack(page)
  await expect(card).toBeVisible()
})

everywhere(
  'deep links open their screen, after the sign-in if needed',
  async ({ start, sandbox }) => {
    const holder = await start({ link: 'zivozezov://offers' })
    const atOffers = () => expect.poll(() => holder.isOn('Offers')).toBe(true)
    await signIn(holder, sandbox)
    await atOffers()

    // A link closes the screens above the home page.
    await holder.tap('Home')
    await holder.open('AllServices')
    await holder.see('Send Pay Me Link')
    await holder.follow('https://rudaza.example/offers?from=sms')
    await atOffers()

    // It also closes a sheet, and the question whether to close the app, which iPhones don't ask.
    await holder.tap('My Cards')
    await holder.tap(/^Spent, /)
    await holder.see('Close')
    await holder.follow('zivozezov://offers')
    await atOffers()
    await holder.tap('Home')
    await holder.pressBack()
    await holder.follow('zivozezov://offers')
    await atOffers()
    await holder.seeNo('Close App')

    // A link that arrives while the app is locked has opened its screen after the unlock.
    await holder.tap('Home')
    await holder.leave(16_000, () => holder.follow('zivozezov://offers'))
    await holder.tap('Done')
    await enterPassword(holder)
    await holder.seeNo('Password')
    await atOffers()

    // A link that arrives during a sign-in takes the place of the one that started the app.
    await holder.restart()
    await holder.tap('Done')
    await holder.follow('zivozezov://merchant')
    await enterPassword(holder)
    await holder.see('Instant merchant payment')
  },
)

road('favourite contacts and bills are on the home page', async ({ open, sandbox }) => {
  const page = await open('en', { expected: [/ERR_EMPTY_RESPONSE/] })
  const { favourites } = (await sandbox.state()).wallets[MAIN]!
  const many = [...favourites, ...Array(20).fill(favourites[1])]
  await sandbox.patch({ wallets: { [MAIN]: { favourites: many } } })
  await sandbox.rule({ name: 'ApplicationUser/GetFromFavorite', drop: 'before' })
  await signIn(page, sandbox)
  // A lost list isn't an empty one.
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(page.getByRole('button', { name: 'Khaled', exact: true })).toBeVisible()
  await page.getByRole('button', { name: 'Add', exact: true }).click()
  await page.getByRole('textbox').fill('lina')
  await page.getByRole('checkbox', { name: 'Lina' }).click()
  await page.getByRole('button', { name: 'Next' }).click()
  const lina = page.getByRole('button', { name: 'Lina', exact: true })
  // A long row is drawn further as it is scrolled.
  await page.getByRole('button', { name: 'Rania' }).last().scrollIntoViewIfNeeded()
  await expect(lina).toBeVisible()
  const numbers = async () =>
    (await sandbox.state()).wallets[MAIN]!.favourites.map((row) => row.favoriteContent)
  expect(await numbers()).toContain('0791234501')

  await lina.click({ delay: 800 })
  await page.getByRole('button', { name: 'Remove from list' }).click()
  await expect(lina).toBeHidden()
  await expect.poll(numbers).not.toContain('0791234501')

  // Without contacts a number is typed.
  await page.evaluate(() => void (phone.contacts = []))
  await page.getByRole('button', { name: 'Add', exact: true }).click()
  await page.getByRole('textbox').fill('+962 79 123 4502')
  await page.getByRole('checkbox', { name: '0791234502' }).click()
  await page.getByRole('button', { name: 'Next' }).click()
  await expect.poll(numbers).toContain('0791234502')

  // In forms, a tap on a favourite fills the phone field, and a second tap clears it.
  await page.goto(`${sandbox.url}/?kit=Favourites`)
  const field = page.getByRole('status')
  const khaled = page.getByRole('button', { name: 'Khaled' })
  await khaled.click()
  await expect(field).toHaveText('0790000002')
  await expect(khaled).toHaveAttribute('aria-pressed', 'true')
  await khaled.click()
  await expect(field).toHaveText('Nobody')

  // Dragging the row with the mouse scrolls it, and selects nobody.
  await khaled.hover()
  await page.mouse.down()
  await page.mouse.move(0, 0, { steps: 5 })
  await page.mouse.up()
  await expect(khaled).not.toBeInViewport({ ratio: 0.9 })
  await expect(field).toHaveText('Nobody')
})

road('an invalid record is left out, and the rest of its list shows', async ({ open, sandbox }) => {
  const page = await open('en', { phone: { permissions: { location: 'granted' } } })
  const { banners, promotions, locations, wallets } = await sandbox.state()
  const { favourites, notifications } = wallets[MAIN]!
  const bad = [null, 'text', {}, { requestId: null, name: null, mainImage: null }]
  const lists: [string, isContent: boolean, rows: object[]][] = [
    ['Banners/Get', true, banners],
    ['Promotions/Get', true, promotions],
    ['Locations/Get', true, [{ ...locations[0], openHours: '', mainImage: null }]],
    ['ApplicationUser/GetFromFavorite', false, [{ ...favourites[0], billName: 'Khaled Nasser' }]],
    [
      'Notifications/GetNotificationsWithFilter',
      false,
      [{ ...notifications[0], title: 'Coffee on us', description: null }],
    ],
  ]
  for (const [name, isContent, rows] of lists) {
    const data = [...bad, ...rows]
    const reply = { succeeded: true, msg: '', data: isContent ? { items: data } : data }
    await sandbox.rule({ name, times: 0, reply })
  }
  await signIn(page, sandbox)
  await expect(page.getByRole('button', { name: 'Credit Card' })).toHaveCount(2)
  await expect(page.getByRole('button', { name: 'Khaled' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Rainbow Coffee' })).toBeVisible()
  await page.getByRole('button', { name: /^Notifications/ }).click()
  await expect(page.getByText('Coffee on us')).toBeVisible()
  await page.evaluate(() => phone.open('zivozezov://nearby'))
  await expect(page.getByRole('button', { name: 'Voza Abdali' })).toBeVisible()
})
