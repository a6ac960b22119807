import type { Browser } from '@playwright/test'
import type { PhoneOs } from '../scripts/buildPhone'
import { buildPhone, MIDDLEWARE } from '../scripts/buildPhone'
import { readSandboxSettings } from '../scripts/settings'
import { browserHolder, type Holder, type SharedSettings } from './holder'
import type { Phone } from './phone/phone'
import { PhoneHolder } from './phone/phoneHolder'
import { pictureOf } from './phone/picture'
import type { PhoneSettings } from './phone/settings'
import { clearShots, expect, road, shot, withScreenshots } from './road'
import type { Sandbox } from './sandbox'

type Options = {
  language?: 'en' | 'ar'
  /** The deep link that starts the client. */
  link?: string
  /** Settings of the simulated phone, which the browser has too. */
  phone?: Partial<SharedSettings>
  /** Errors and wrong requests that the road causes on purpose. They don't fail it. */
  expected?: RegExp[]
}

type Start<Settings, Driver> = (
  options?: Omit<Options, 'phone'> & { phone?: Partial<Settings> },
) => Promise<Driver>

type PhoneFixtures = {
  os: PhoneOs
  /** The folder of the phone's build. */
  client: string
  start: Start<PhoneSettings, PhoneHolder>
}

async function draw(browser: Browser, phone: Phone, name: string) {
  const page = await browser.newPage({ viewport: phone.surface.size })
  // Pictures of the server are loaded from this road's sandbox.
  await page.setContent(pictureOf(phone).replaceAll(MIDDLEWARE, phone.server))
  await shot(page, name)
  await page.close()
}

/**
 * A road on a simulated phone. It fails on errors, on warnings of React Native, on calls that the native code
 * would refuse, on controls without an accessible name, and on wrong requests.
 */
const phoneRoad = road.extend<PhoneFixtures>({
  os: ['android', { option: true }],

  // `npm test` has built it already. A road that is run alone may have to wait for the build.
  client: [
    async ({ os }, use) => use(await buildPhone(os, readSandboxSettings())),
    { timeout: 600_000 },
  ],

  start: async ({ os, client, sandbox, browser }, use, test) => {
    const holders: PhoneHolder[] = []
    const allowed: RegExp[] = []
    clearShots()
    const picture = (phone: Phone, name: string) => draw(browser, phone, name)
    await use(async ({ language = 'en', link, phone, expected = [] } = {}) => {
      allowed.push(...expected)
      const holder = new PhoneHolder(
        { os, client, server: sandbox.url, settings: { language, link, ...phone } },
        picture,
        async (...step) => void (withScreenshots && (await picture(...step))),
      )
      holders.push(holder)
      return holder
    })

    for (const { phone } of holders) {
      if (withScreenshots || test.status !== test.expectedStatus) await picture(phone, 'end')
      phone.end()
    }
    const isWrong = (text: string) => !allowed.some((pattern) => pattern.test(text))
    const troubles = holders.flatMap(({ phone }) => phone.engine.troubles)
    expect(troubles.filter(isWrong), 'troubles on the phone').toEqual([])
    expect((await sandbox.breaches()).filter(isWrong), 'wrong requests').toEqual([])
  },
})

const systems = [
  ['android', 'on Android'],
  ['ios', 'on an iPhone'],
] as const

type Way<Settings, Driver> = {
  /** Starts the client on a new phone. */
  start: Start<Settings, Driver>
  sandbox: Sandbox
}

/** Declares a road that runs on a simulated Android phone and on a simulated iPhone. */
export function onPhones(
  title: string,
  walk: (way: Way<PhoneSettings, PhoneHolder> & { os: PhoneOs }) => Promise<void>,
) {
  for (const [os, where] of systems)
    phoneRoad.describe(() => {
      phoneRoad.use({ os })
      phoneRoad(`${title}, ${where}`, ({ start, sandbox }) => walk({ os, start, sandbox }))
    })
}

/** Declares a road that runs three times: in the browser and on both simulated phones. */
export function everywhere(
  title: string,
  walk: (way: Way<SharedSettings, Holder>) => Promise<void>,
) {
  road(title, ({ open, sandbox }) =>
    walk({
      sandbox,
      async start({ language, link, ...options } = {}) {
        const path = link && `/?link=${encodeURIComponent(link)}`
        return browserHolder(await open(language, { ...options, path }))
      },
    }),
  )
  onPhones(title, walk)
}
