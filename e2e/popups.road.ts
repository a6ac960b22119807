import { expect, road, shot } from './road'

road('one opening authorises one payment, five wrong PINs sign out', async ({ open, sandbox }) => {
  const page = await open('en', {
    phone: { biometrics: { kind: 'fingerprint', answers: ['fail', 'success', 'fail'] } },
  })
  // The first page gets the phone its token.
  await page.getByRole('button', { name: 'Get Started' }).waitFor()
  await page.goto(`${sandbox.url}/?kit=Authorisation`)
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const popup = page.getByRole('dialog', { name: 'Pay Using' })

  for (const events of ['refused', 'refused, paid']) {
    await button('Pay').click()
    // The finger of somebody in a hurry.
    await button('Finger print').dblclick()
    await expect(popup).toBeHidden()
    await expect(page.getByText(events, { exact: true })).toBeVisible()
  }

  await button('Sign').click()
  await button('Finger print').click()
  await expect(page.getByText('You were not recognised')).toBeVisible()
  await button('Done').click()

  const linked = (await sandbox.requests('ApplicationUser/UpdatePlayerID')).length
  const pad = page.getByRole('dialog', { name: 'Sign' })
  for (const left of [5, 4, 3, 2, 1]) {
    await button('Sign').click()
    await button('PIN Code').click()
    await expect(pad.getByText(`remaining trails : ${left} times`)).toBeVisible({
      visible: left < 5,
    })
    if (left === 4) await shot(page, 'wrong')
    for (const key of '1235') await button(key).click()
    if (left > 1) await button('Done').click()
  }
  await expect
    .poll(() => sandbox.requests('ApplicationUser/UpdatePlayerID'))
    .not.toHaveLength(linked)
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
