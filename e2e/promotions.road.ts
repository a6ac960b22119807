import { expect, road } from './road'
import { home, signIn } from './signIn'

const MAIN = '0790000001'

road('offers are found by category, by search and with a pro card', async ({ open, sandbox }) => {
  const page = await open()
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  const hint = page.getByRole('dialog', { name: 'Spend More & Be PRO!' })
  const { cards } = (await sandbox.state()).wallets[MAIN]!
  await signIn(page, sandbox)
  await page.getByRole('tab', { name: 'Offers' }).click()

  await button('Food and drinks').click()
  await expect(button('Thalj Ice Cream')).toBeVisible()
  await expect(button('Nabd Fitness')).toBeHidden()
  const search = page.getByRole('textbox', { name: 'Search' })
  await search.fill('MEZZE')
  await expect(button('Thalj Ice Cream')).toBeHidden()
  await button('Zaytouna Restaurant').click()
  await expect(page.getByText('A mezze for free with every main dish.')).toBeVisible()
  await button('Back').click()
  await button('Back').click()

  await button('Search').click()
  await search.fill('صا')
  await expect(button('Nabd Fitness')).toBeHidden()
  await search.fill('صالة')
  await expect(button('Sama Lounge')).toBeVisible()
  await button('Back').click()

  await page.getByRole('tab', { name: 'Pro Offers' }).click()
  await button('Pro dining').click()
  await expect(button('Qamar Rooftop')).toBeVisible()
  await expect(hint).toBeHidden()

  const others = cards.filter(({ Program }) => Program !== '007')
  await sandbox.patch({ wallets: { [MAIN]: { cards: others } } })
  await page.evaluate(() => phone.open('zivozezov://promotions'))
  await page.getByRole('tab', { name: 'Pro Offers' }).click()
  await hint.getByRole('button', { name: 'Done' }).click()
  await expect(button('Pro travel')).toBeVisible()
  await expect(home(page)).toBeHidden()
})

road('cashback merchants are found by category and by name', async ({ open, sandbox }) => {
  const page = await open()
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await page.evaluate(() => phone.navigate('Rarodo'))
  await page.getByRole('tab', { name: 'Cafes' }).click()
  await expect(button(/Zaytouna/)).toBeHidden()
  // This holder has the card that the hint offers.
  await expect(page.getByText(/^Pay Like a PRO/)).toBeHidden()
  await page.getByRole('textbox', { name: 'Search' }).fill('زيتونة')
  await button(/Zaytouna.*10% Cashback/).click()
  await button('Terms and conditions').click()
  const terms = page.getByRole('dialog', { name: 'Rarodo cashback' })
  await expect(terms.frameLocator('iframe').getByText(/up to 30 days/)).toBeVisible()
})
