import type { Page } from '@playwright/test'
import { expect, road, shot } from './road'
import { home, signIn } from './signIn'

const openNearby = async (page: Page) => {
  const heading = page.getByRole('heading', { name: 'Nearby' })
  await expect(home(page)).toBeVisible()
  await expect(heading).toBeHidden()
  await page.evaluate(() => phone.open('zivozezov://nearby'))
  await expect(heading).toBeVisible()
}

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

road('a location is found on the map, by filter and by search', async ({ open, sandbox }) => {
  const page = await open('en', {
    phone: {
      permissions: { location: 'granted' },
      position: { latitude: 31.95, longitude: 35.92 },
    },
  })
  await signIn(page, sandbox)
  await openNearby(page)
  await button(page, 'Rainbow Exchange').click()
  await expect(page.getByText('Sat - Thu 8:30 - 18:00')).toBeVisible()
  await expect(page.getByText('300 m')).toBeVisible()
  await shot(page, 'map')

  await page.context().route(/google/, (request) => request.fulfill({ body: '' }))
  const [maps] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByRole('button', { name: /^Directions, / }).click(),
  ])
  await maps.waitForURL(/destination=31.9512,35.9229/)
  await maps.close()

  await button(page, 'Filter').click()
  await page.getByRole('checkbox', { name: 'ATMs' }).click()
  await page.getByRole('checkbox', { name: 'Cash Out' }).click()
  await page.getByRole('button', { name: 'City' }).click()
  const cities = page.getByRole('dialog', { name: 'City' })
  await cities.getByRole('textbox').fill('ir')
  await cities.getByText('Irbid').click()
  await button(page, 'Save').click()
  await expect(button(page, 'ATM Irbid Centre')).toBeVisible()
  await expect(button(page, 'Husn Street Mobiles')).toBeHidden()

  // No cash machine takes deposits, so the filter matches nothing and the map stays as it is.
  await button(page, 'Filter').click()
  await page.getByRole('checkbox', { name: 'Cash In' }).click()
  await button(page, 'Save').click()
  await expect.poll(() => sandbox.requests('Locations/Get')).toHaveLength(3)
  await expect(button(page, 'ATM Irbid Centre')).toBeVisible()

  // The search ignores the filter.
  const search = page.getByRole('textbox')
  await search.fill('al-thaniyya')
  await search.press('Enter')
  await expect(page.getByText('Voza Karak')).toBeVisible()
  await search.fill('nowhere')
  for (let time = 0; time < 2; time++) {
    await search.press('Enter')
    await page
      .getByRole('dialog', { name: 'Please try again!' })
      .getByRole('button', { name: 'Done' })
      .click()
  }

  await button(page, 'Filter').click()
  await button(page, 'Reset all').click()
  await expect(button(page, 'Husn Street Mobiles')).toBeVisible()
})

road('without the location permission the page offers to grant it', async ({ open, sandbox }) => {
  const page = await open('en', {
    phone: {
      permissions: { location: 'denied' },
      position: { latitude: 29.53, longitude: 35.005 },
    },
  })
  await signIn(page, sandbox)
  await openNearby(page)
  await button(page, 'Dismiss').click()
  await button(page, 'Dismiss').click()
  await expect(home(page)).toBeVisible()

  await openNearby(page)
  await page.evaluate(() => void (phone.permissions = { location: 'granted' }))
  await button(page, 'Retry').click()
  await expect(button(page, 'Red Sea Phones')).toBeVisible()
  await expect(button(page, 'Rainbow Exchange')).toBeHidden()
  await button(page, 'List').click()
  await expect(page.getByRole('listitem').first()).toContainText('Voza Aqaba')
  await button(page, 'Filter').click()
  await page.getByRole('button', { name: 'City' }).click()
  await page.getByText('Karak', { exact: true }).click()
  await button(page, 'Save').click()
  await expect(page.getByRole('listitem').first()).toContainText('Voza Karak')
})
