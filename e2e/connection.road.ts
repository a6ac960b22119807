import type { Page } from '@playwright/test'
import { samples } from '../src/payments/samples'
import { authorise, pay } from './pay'
import { expect, road } from './road'
import type { Sandbox } from './sandbox'
import { startFront } from './secureFront'
import { home, signIn } from './signIn'

road.use({ ignoreHTTPSErrors: true })

async function openTransfer(page: Page, sandbox: Sandbox) {
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  const dataToProcess = samples.IBAN('20', await sandbox.state())
  await page.evaluate((params) => phone.navigate('PaymentScreen', params), { dataToProcess })
}

const expectOnePayment = async (sandbox: Sandbox) =>
  expect((await sandbox.state()).wallets['0790000001']!.balance).toBe(1_250_750 - 20_250)

road('a transfer whose connection breaks is not sent again', async ({ open, sandbox }) => {
  sandbox.url = await startFront(sandbox.url)
  const page = await open('en', { expected: [/MWBridge.*ERR_|ERR_.*MWBridge/] })
  await openTransfer(page, sandbox)
  await sandbox.rule({ name: 'VQ_IBANTransfer', drop: 'after' })
  await page.getByRole('button', { name: 'Pay', exact: true }).click()
  await authorise(page)
  await expect(page.getByRole('button', { name: 'See the history' })).toBeVisible()
  await expectOnePayment(sandbox)
})

for (const [kind, server] of [
  ['speaks HTTP/1.1', { isHttp1: true }],
  ['refuses streams', { refusesStreams: true }],
] as const)
  road(`a transfer is possible where the server ${kind}`, async ({ open, sandbox }) => {
    sandbox.url = await startFront(sandbox.url, server)
    const page = await open('en', { expected: [/ERR_ALPN|411/] })
    await openTransfer(page, sandbox)
    await pay(page)
    await expectOnePayment(sandbox)
  })
