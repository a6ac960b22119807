import { expect, road } from './road'
import { swipe } from './swipe'

for (const language of ['en', 'ar'] as const)
  road(`pop-ups keep the focus and give it back (${language})`, async ({ open }) => {
    const page = await open(language, { path: '/?kit=PopUps', isStill: language === 'ar' })
    const dialog = page.getByRole('dialog')

    for (const name of ['Card', 'Sheet']) {
      const opener = page.getByRole('button', { name, exact: true, includeHidden: true })
      await opener.press('Enter')
      await expect(dialog).toBeVisible()
      // Tab doesn't leave the pop-up.
      for (let presses = 0; presses < 5; presses++) await page.keyboard.press('Tab')
      await expect(opener).not.toBeFocused()
      await page.keyboard.press('Escape')
      await expect(dialog).toBeHidden()
      await expect(opener).toBeFocused()
    }

    await page.getByRole('button', { name: 'Card', exact: true }).click()
    const close = await dialog.getByRole('button').last().boundingBox()
    expect(close!.x < 195).toBe(language === 'ar')
    // A press beside the card closes it.
    await page.mouse.click(195, 20)
    await expect(dialog).toBeHidden()

    await page.getByRole('button', { name: 'Sheet', exact: true }).click()
    const grip = dialog.getByRole('button').first()
    // A trial click waits until the opening animation has ended.
    await grip.click({ trial: true })
    const handle = (await grip.boundingBox())!
    const [x, y] = [handle.x + handle.width / 2, handle.y + handle.height / 2]
    await page.mouse.move(x, y)
    await page.mouse.down()
    await page.mouse.move(x, y + 150, { steps: 5 })
    await page.mouse.up()
    await expect(dialog).toBeHidden()
  })

road('links, boxes and choices answer the keyboard, and sliders the mouse', async ({ open }) => {
  const page = await open('en', { path: '/?kit=Choices', expected: [/401/] })
  const slider = page.getByRole('slider').first()
  await slider.scrollIntoViewIfNeeded()
  // The first drag ends over the texts above the slider. They must not be selected and dragged by the second one.
  for (const rise of [40, 0]) {
    const limit = Number(await slider.getAttribute('aria-valuenow'))
    const { x, y, width } = (await slider.boundingBox())!
    const thumb = { x: x + width * (limit / 500), y: y + 22 }
    await page.mouse.move(thumb.x, thumb.y)
    await page.mouse.down()
    await page.mouse.move(thumb.x + 60, thumb.y - rise, { steps: 5 })
    await page.mouse.up()
    await expect(slider).not.toHaveAttribute('aria-valuenow', String(limit))
  }

  const [box, choice] = [page.getByRole('checkbox').first(), page.getByRole('radio').first()]
  await box.press('Space')
  await expect(box).not.toBeChecked()
  await choice.press('Space')
  await expect(choice).toBeChecked()

  await page.getByRole('tab', { name: 'Favourites' }).press('Space')
  const cut = page.getByRole('button', { name: '30.000' })
  await expect(cut).not.toBeInViewport({ ratio: 1 })
  await page.getByRole('button', { name: '20.000' }).focus()
  await page.keyboard.press('Tab')
  await expect(cut).toBeInViewport({ ratio: 1 })

  await page.getByRole('tab', { name: 'Messages' }).press('Space')
  await page.getByRole('button', { name: 'terms to agree to' }).press('Enter')
  await page.getByRole('link').press('Enter')
  // The sheet has the document's title once that has loaded.
  const terms = page.getByRole('dialog', { name: /^(Terms and conditions|Tap to pay)$/ })
  await expect(terms).toBeVisible()
})

road('a double tap changes a switch once, and slower taps change it each', async ({ open }) => {
  const page = await open('en', { path: '/?kit=Choices', expected: [/401/] })
  const toggle = page.getByRole('switch').first()
  await expect(toggle).not.toBeChecked()
  const { x, y } = (await toggle.boundingBox())!
  const devtools = await page.context().newCDPSession(page)
  // Playwright's own taps wait until a busy page has noticed them.
  const tap = async (times: number, every: number) => {
    const start = Date.now()
    for (let count = 0; count < times; count++) {
      // A busy machine may send them at other times.
      const timestamp = (start + count * every) / 1000
      const touchPoints = [{ x: x + 10, y: y + 10 }]
      const touch = { type: 'touchStart', touchPoints, timestamp } as const
      void devtools.send('Input.dispatchTouchEvent', touch)
      void devtools.send('Input.dispatchTouchEvent', {
        ...touch,
        type: 'touchEnd',
        touchPoints: [],
      })
      await page.waitForTimeout(every)
    }
  }
  void page.evaluate(() => {
    for (const end = performance.now() + 500; performance.now() < end;);
  })
  await tap(2, 100)
  await expect(toggle).toBeChecked()
  await page.waitForTimeout(500)
  await tap(3, 250)
  await expect(toggle).not.toBeChecked()
})

road('a swipe chooses, also in browsers without `scrollend`', async ({ open }) => {
  const page = await open('en', { path: '/?kit=Choices', expected: [/401/] })
  await page.addInitScript(() => {
    Reflect.deleteProperty(window, 'onscrollend')
    const drop = (event: Event) => event.isTrusted && event.stopImmediatePropagation()
    addEventListener('scrollend', drop, true)
  })
  await page.reload()
  const sizes = page.getByRole('group', { name: 'Sizes' })
  await sizes.scrollIntoViewIfNeeded()
  const { x, y, width } = (await sizes.boundingBox())!
  const finger = { x: x + width / 2, y: y + 20 }
  await swipe(page, finger, { x: finger.x - width / 4, y: finger.y })
  await expect(sizes.getByRole('button', { name: 'L' })).toHaveAttribute('aria-pressed', 'true')
})

road('a form leads to what it still needs', async ({ open }) => {
  const page = await open('en', { path: '/?kit=Forms' })
  const next = page.getByRole('button', { name: 'Next' }).first()
  const [name, amount] = [page.getByLabel('Beneficiary full name'), page.getByLabel('Amount')]
  await next.click()
  await expect(name.first()).toBeFocused()
  await expect(page.getByText('Please enter correct amount')).toBeVisible()

  await name.first().fill('Leila Haddad')
  await page.keyboard.press('Enter')
  await expect(amount).toBeFocused()
  await page.keyboard.insertText('12،5')
  await expect(amount).toHaveValue('12.5')
  await page.keyboard.press('Enter')

  const purpose = page.getByRole('button', { name: /^Transfer purpose/ })
  await expect(purpose).toBeFocused()
  await purpose.press('Enter')
  await page.getByRole('dialog').getByRole('button', { name: 'Rent' }).click()
  await page.getByRole('radio', { name: 'Once' }).press('ArrowDown')
  await page.getByRole('checkbox').first().press('Space')
  await next.click()
  await expect(page.getByText('"amount":"12.5"')).toBeVisible()
})

road('a message that another one sets is shown', async ({ open }) => {
  const page = await open('en', { path: '/?kit=Messages', expected: [/401/] })
  await page.getByRole('button', { name: 'error, whose button says something else' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Retry' }).click()
  await expect(page.getByRole('dialog', { name: 'Payment Complete' })).toBeVisible()
})

road('a long wait can be left', async ({ open }) => {
  const page = await open('en', { path: '/?kit=Messages', expected: [/401/] })
  await page.getByRole('button', { name: 'A minute' }).click()
  const wait = page.getByRole('dialog', { name: 'Please wait' })
  await wait.getByRole('button', { name: 'Cancel' }).click()
  await expect(wait).toBeHidden()
})

road('long texts push nothing off a narrow page', async ({ open }) => {
  const page = await open('en', { path: '/?kit=Content', isStill: true })
  const row = page.getByRole('button', { name: /^0790000002/ })
  const middles = [row, row.getByText('0790000002')].map(async (part) => {
    const { y, height } = (await part.boundingBox())!
    return y + height / 2
  })
  const [whole, title] = await Promise.all(middles)
  expect(Math.abs(whole! - title!), 'a title stands in the middle of its row').toBeLessThan(1)
  // The second width is that of the first page at 200% zoom.
  for (const width of [360, 195]) {
    await page.setViewportSize({ width, height: 844 })
    for (const end of [page.getByRole('button', { name: /^Copy/ }), page.getByText('-1,250.750')]) {
      const { x, width: own } = (await end.boundingBox())!
      expect(x + own).toBeLessThan(width)
    }
    const address = await page
      .getByText(/^https/)
      .first()
      .boundingBox()
    expect(address!.x).toBeGreaterThan(0)
  }
})
