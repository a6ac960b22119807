import type { Page } from '@playwright/test'
import { encodeQR } from 'qr'
import { cameraShowing, showPictureToCamera } from './fakeCamera'
import { authorise, pay } from './pay'
import { expect, holdCall, leaveAndReturn, road, setForward, setHidden, shot } from './road'
import type { Sandbox } from './sandbox'
import { enterPassword, home, signIn } from './signIn'

const MAIN = '0790000001'
const CODE = 'RUDAZA*RAINBOW*T-02*40817'

road.use(cameraShowing(CODE))

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const popup = (page: Page, name: string) => page.getByRole('dialog', { name })
const follow = (page: Page, link: string) =>
  page.evaluate((path) => phone.open(`zivozezov://${path}`), link)

/** Pays, and closes the success message, which leads home. */
async function payAndLeave(page: Page) {
  await (await pay(page)).getByRole('button', { name: 'Done' }).click()
  await expect(home(page)).toBeVisible()
}

/** The amount in fils and the receiver of the latest payment. */
async function lastPayment(sandbox: Sandbox) {
  const { amount, discount, party, place, note } = (await sandbox.state()).wallets[MAIN]!
    .transactions[0]!
  const name = typeof place === 'string' ? place : place.english
  return [amount + discount, party || name, note].filter(Boolean)
}

road('a merchant is paid by a scanned QR code', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await page.getByRole('tab', { name: 'Scan Code' }).click()
  await expect(page.getByLabel('Merchant Name')).toHaveValue('RAINBOW')
  await expect(page.getByLabel('Amount')).toHaveValue('3.250')
  await page.getByLabel('Note').fill('Two coffees')
  await button(page, 'Next').click()
  await payAndLeave(page)
  expect(await lastPayment(sandbox)).toEqual([-3250, 'RAINBOW', 'Two coffees'])
})

road('no QR code is read behind the lock', async ({ open, sandbox }) => {
  // Home may be loading the code of other flows when the connection goes.
  const page = await open('en', { expected: [/ERR_INTERNET_DISCONNECTED/] })
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await showPictureToCamera(page, '<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>')
  await page.getByRole('tab', { name: 'Scan Code' }).click()
  await expect(page.locator('video')).toBeVisible()
  await leaveAndReturn(page, 16_000, async () => {
    await expect(page.locator('video')).toHaveCount(0)
    // The connection comes back while nobody is there.
    for (const isOffline of [true, false]) await page.context().setOffline(isOffline)
    await page.waitForTimeout(500)
    await expect(page.locator('video')).toHaveCount(0)
  })
  await button(page, 'Done').click()
  await showPictureToCamera(page, encodeQR(CODE, 'svg'))
  await expect(page.locator('video')).toHaveCount(0)
  await enterPassword(page)
  await expect(page.getByLabel('Merchant Name')).toHaveValue('RAINBOW')
})

road('a QR code is read from a picture when camera access is denied', async ({ open, sandbox }) => {
  const page = await open('en', { phone: { permissions: { camera: 'denied' } } })
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await follow(page, 'merchant')

  const choose = async (code: string | Buffer, scale = 6) => {
    const chooser = page.waitForEvent('filechooser')
    await button(page, 'Choose a picture').click()
    const buffer = Buffer.from(typeof code === 'string' ? encodeQR(code, 'gif', { scale }) : code)
    await (await chooser).setFiles({ name: 'code.gif', mimeType: 'image/gif', buffer })
  }
  await button(page, 'Scan QR code').click()
  await expect(page.getByRole('heading', { name: 'Permission' })).toBeVisible()
  await shot(page, 'refused')
  const tooSmall = 1
  await choose(CODE, tooSmall)
  await popup(page, 'QR not found').getByRole('button', { name: 'Retry' }).click()
  await choose(Buffer.from('no picture'))
  await expect(page.getByText('This file can’t be read')).toBeVisible()
  await popup(page, 'QR not found').getByRole('button', { name: 'Retry' }).click()
  await choose('https://example.com')
  await popup(page, 'Wrong QR code').getByRole('button', { name: 'Retry' }).click()
  await button(page, 'Scan QR code').click()

  // The camera is unplugged while it looks for a code.
  await showPictureToCamera(page, '<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>')
  await page.evaluate(() => void (phone.permissions = { camera: 'granted' }))
  await button(page, 'Retry').click()
  await page.locator('video').evaluate(async (video: HTMLVideoElement) => {
    while (!video.currentTime) await new Promise(requestAnimationFrame)
    const [track] = (video.srcObject as MediaStream).getTracks()
    track!.dispatchEvent(new Event('ended'))
  })
  await expect(button(page, 'Retry')).toBeVisible()

  const large = Buffer.from(encodeQR(CODE, 'gif', { scale: 20 }))
  // The width in the file's header. The code fills the picture's start, the rest is empty.
  large.writeUInt16LE(6000, 6)
  await choose(large)
  await expect(page.getByLabel('Merchant Name')).toHaveValue('RAINBOW')
  await expect(button(page, /merchant Participant/)).toBeHidden()
})

road('a merchant is paid by name', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await follow(page, 'merchant')
  await button(page, 'Next').click()
  await expect(page.getByText('Please enter merchant name')).toBeVisible()
  await page.getByLabel('Merchant Name').fill('waraq!')
  await page.getByLabel('Amount').fill('1250.751')
  await expect(page.getByText('Insufficient funds')).toBeVisible()
  await page.getByLabel('Amount').fill('12.5')
  await button(page, /merchant Participant/).click()
  await button(page, 'Sawt Pay merchants').click()
  // The height of a small phone, without and with its keyboard.
  for (const height of [640, 380]) {
    await page.getByLabel('Note').focus()
    await page.setViewportSize({ width: 360, height })
    await expect(button(page, 'Next')).toBeInViewport({ ratio: 1 })
    await expect(page.getByLabel('Note')).toBeInViewport({ ratio: 1 })
  }
  await button(page, 'Next').click()
  await payAndLeave(page)
  expect(await lastPayment(sandbox)).toEqual([-12_500, 'waraq'])
})

const cash = [
  { way: 'in', path: 'cashin', title: 'Cash In', wrong: '12', why: /multiple of five/, moved: 50 },
  { way: 'out', path: 'cashout', title: 'Cash Out', wrong: '3', why: /minimum/, moved: -50.35 },
]
for (const { way, path, title, wrong, why, moved } of cash)
  road(`cash is paid ${way} with a code that expires`, async ({ open, sandbox }) => {
    const page = await open()
    await signIn(page, sandbox)
    await expect(home(page)).toBeVisible()
    await follow(page, path)
    const submit = page.getByRole('button', { name: title, exact: true })
    await page.getByLabel('Amount').fill(wrong)
    await submit.click()
    await expect(page.getByText(why)).toBeVisible()
    // Decimals aren't accepted. Dropping only the point would multiply the amount by ten.
    const amount = page.getByLabel('Amount')
    await amount.fill('')
    await amount.pressSequentially('50.5')
    await expect(amount).toHaveValue('50')
    await submit.click()
    await (await pay(page)).getByRole('button', { name: 'Done' }).click()

    const [code = ''] = Object.keys((await sandbox.state()).cashCodes)
    await expect(page.getByText(code)).toBeVisible()
    const timer = page.getByRole('timer')
    await expect(timer).toContainText(/4:5\d/)
    const shown = await timer.innerText()
    await setForward(page, 300_000)
    await expect(timer).not.toHaveText(shown)
    await expect(timer).toContainText(/4:\d\d/)
    // The phone may have slept meanwhile.
    await setHidden(page, true)
    await setHidden(page, false)
    await expect(timer).toContainText('00:00')
    await shot(page, 'over')

    await fetch(`${sandbox.url}/sandbox/cash`, { method: 'POST', body: JSON.stringify({ code }) })
    const { balance } = (await sandbox.state()).wallets[MAIN]!
    expect(balance).toBe(1_250_750 + moved * 1000)
    await button(page, 'Done').click()
    await expect(home(page)).toBeVisible()
  })

road('pages still react to taps after ten cash codes in a row', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  for (let count = 0; count < 10; count++) {
    await follow(page, 'cashin')
    await page.getByLabel('Amount').fill('5')
    await page.getByRole('button', { name: 'Cash In', exact: true }).click()
    await (await pay(page)).getByRole('button', { name: 'Done' }).click()
    await page.getByRole('main').getByRole('button', { name: 'Done' }).click()
    await expect(home(page)).toBeVisible()
  }
})

road('a line of each operator is topped up', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  const lines = [
    ['0790000003', 'Voza', 'Balance', 'Internet', '6 JOD', -6960],
    ['0771234567', 'Orange', 'Prepaid line', 'Mobile internet', '8 JOD', -8000],
    ['962781234567', 'Umniah', 'Prepaid line', 'Mobile internet', '7 JOD', -7000],
  ] as const
  await follow(page, 'recharge')
  await button(page, 'Voucher Amount').waitFor()
  // The list of a day ago is read again while somebody chooses from it.
  await setForward(page, 25 * 3_600_000)
  const newList = holdCall(page, 'GetTopups')
  for (const [number, operator, first, type, amount, paid] of lines) {
    await page.evaluate(() => phone.navigate('HomeScreen'))
    await follow(page, 'recharge')
    await page.getByLabel('Mobile number', { exact: true }).fill(number)
    await button(page, `Voucher Type For ${operator}, ${first}`).click()
    await button(page, type).click()
    await button(page, 'Voucher Amount').click()
    await button(page, amount).click()
    if (operator === 'Voza') await (await newList)()
    await shot(page, operator)
    await button(page, 'Confirm').click()
    await payAndLeave(page)
    expect(await lastPayment(sandbox)).toEqual([paid, `07${number.slice(-8)}`])
  }
})

road(
  'a subscription and an internet bundle are bought for Voza lines',
  async ({ open, sandbox }) => {
    const page = await open('en', { expected: [/ERR_EMPTY_RESPONSE/] })
    await signIn(page, sandbox)
    await expect(home(page)).toBeVisible()
    // Subscriptions don't need the list of top-ups.
    await sandbox.rule({ name: 'VozaVouchers/GetTopups', drop: 'before' })
    await follow(page, 'recharge')
    await expect(page.getByText('No answer came')).toBeVisible()
    await page.getByRole('radio', { name: 'Subscriptions' }).click()
    await button(page, 'Khaled').click()
    // The server refuses other lines with `Response: 1`, the code for success, but without data.
    const Msg =
      'This service is available only for prepaid line, the entered number is postpaid line.'
    await sandbox.rule({ name: 'VQ_CalculateVozaMSAmount', reply: { Response: 1, Msg, Data: [] } })
    await button(page, 'Check Subscription Type').click()
    await popup(page, 'Operation failed!').getByRole('button', { name: 'Done' }).click()
    await page.getByRole('switch', { name: 'Recharge my mobile number' }).click()
    await button(page, 'Check Subscription Type').click()
    await expect(page.getByText('Max 50 GB')).toBeVisible()
    await button(page, 'Confirm').click()
    await payAndLeave(page)
    expect(await lastPayment(sandbox)).toEqual([-11_600, MAIN])

    await follow(page, 'internetoffers')
    await button(page, 'Khaled').click()
    await button(page, 'Check').click()
    await expect(page.getByText('This line has no bundles.')).toBeVisible()
    await button(page, 'Rania').click()
    await button(page, 'Check').click()
    await page.getByRole('radio', { name: '10GB' }).click()
    await shot(page, 'bundles')
    await button(page, 'Next').click()
    await payAndLeave(page)
    expect(await lastPayment(sandbox)).toEqual([-3000, '0790000003'])
  },
)

road('a donation is made, and friends are invited to donate', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await follow(page, 'corporate')
  await page.getByLabel('Search').fill('KITCHEN')
  await expect(button(page, /Green Hills/)).toBeHidden()
  await button(page, 'Dafa Kitchen').click()
  await button(page, 'A food basket').click()
  await page.getByLabel('Amount').fill('.5')
  await expect(page.getByLabel('Amount')).toHaveValue('0.5')
  await page.getByLabel('Write Note').fill('For شهر Ramadan!')
  await button(page, 'Next').click()
  const held = holdCall(page, 'RudazaDonationPayment')
  await page.getByRole('button', { name: 'Pay', exact: true }).click()
  await authorise(page)
  const letGo = await held
  await page.evaluate(() => phone.navigate('AllServices'))
  await letGo()
  const success = popup(page, 'Success')
  await expect(success).toContainText(/Dafa Kitchen\s*0.500/)
  await shot(page, 'thanks')
  expect(await lastPayment(sandbox)).toEqual([-500, 'Dafa Kitchen', '_ For  Ramadan'])

  await success.getByRole('button', { name: 'Invite Friend' }).click()
  const shared = page.evaluate(
    () => new Promise((resolve) => (navigator.share = async (data) => resolve(data?.text))),
  )
  await button(page, 'Invite Friend').click()
  expect(await shared).toMatch(/donating to the Dafa Kitchen .* https:\S+$/)
  await expect(home(page)).toBeVisible()
})
