import { existsSync, mkdirSync, readdirSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import AxeBuilder from '@axe-core/playwright'
import { expect, test, type BrowserContext, type Locator, type Page } from '@playwright/test'
import type { PhoneSettings } from '../src/platform/simulatedPhone/types'
import { openSandbox, type Sandbox } from './sandbox'

type OpenOptions = {
  /** As for people who asked their phone to avoid motion. */
  isStill?: boolean
  /** Set before the client starts; later `page.evaluate(() => phone…)` steers it. */
  phone?: Partial<PhoneSettings>
  path?: string
  /** Console errors and wrong requests that belong to this road, such as those it provokes. */
  expected?: RegExp[]
}

type Fixtures = {
  sandbox: Sandbox
  /** Opens the client on a new phone whose language is English or Arabic. */
  open: (language?: 'en' | 'ar', options?: OpenOptions) => Promise<Page>
}

export const withEveryStep = Boolean(process.env.SHOTS)

const shots = () =>
  join(__dirname, '../.cache/shots', test.info().title.replace(/[^\p{L}\p{N}]+/gu, '-'))

/** Each run of a road has pictures of its own. */
export const clearShots = () => rmSync(shots(), { recursive: true, force: true })

/** Keeps a picture of what the holder sees, as `.cache/shots/<road>/<number>-<name>.png`. */
export const shot = async (page: Page, name: string) => {
  const number = existsSync(shots()) ? readdirSync(shots()).length + 1 : 1
  const path = join(shots(), `${String(number).padStart(2, '0')}-${name}.png`)
  await page.screenshot({ path, animations: 'disabled' })
}

/**
 * Leaves the client and comes back after that many milliseconds. The page's clock jumps over what is left
 * of them once `meanwhile` is through.
 */
export async function beAway(page: Page, ms = 16_000, meanwhile = async () => {}) {
  await page.clock.install()
  const back = page.evaluate((ms) => phone.background(ms), ms)
  await meanwhile()
  await page.clock.fastForward(ms)
  await back
}

const hindrances: string[] = []

/** Finds what keeps people out who use a keyboard or a screen reader, once for each page or pop-up. */
async function checkAccess(page: Page) {
  const place = await page.evaluate(() => {
    const dialogs = document.querySelectorAll('[role=dialog]:not([inert])')
    const top = dialogs[dialogs.length - 1] ?? document
    const heading = [...top.querySelectorAll('[role=heading]')].find((text) =>
      text.checkVisibility(),
    )
    return `${dialogs.length} ${heading?.textContent ?? ''} ${location.search}`
  })
  // Another worker has checked this page.
  const mark = join(process.env.ROADS_FOLDER!, 'seen', encodeURIComponent(place).slice(0, 200))
  if (existsSync(mark)) return
  mkdirSync(mark, { recursive: true })
  // The accent colour is given, and light on white.
  const { violations } = await new AxeBuilder({ page })
    .setLegacyMode()
    .disableRules('color-contrast')
    .analyze()
  for (const { id, help, nodes } of violations)
    hindrances.push(`${help} (${id}) at "${place}": ${nodes.map(({ html }) => html).join('\n')}`)
}

/** Looks at the page before each thing that the road does. */
const watchEveryStep = (page: Page) => {
  const locators = Object.getPrototypeOf(page.locator('body'))
  if (locators.isWatched) return
  locators.isWatched = true
  for (const name of ['click', 'fill', 'press', 'pressSequentially', 'check', 'selectOption']) {
    const act = locators[name]
    locators[name] = async function (this: Locator, ...args: unknown[]) {
      await this.waitFor({ timeout: Object(args.at(-1)).timeout })
      await checkAccess(this.page())
      if (withEveryStep) await shot(this.page(), name)
      return act.apply(this, args)
    }
  }
}

/**
 * A road through the client, driven by what the holder sees. It has a middleware of its own and
 * fails on errors in the page, on wrong requests and on requests to anywhere else.
 */
export const road = test.extend<Fixtures>({
  sandbox: async ({}, use) => {
    const sandbox = await openSandbox(process.env.CLIENT_DIR)
    await use(sandbox)
    await sandbox.close()
  },

  open: async ({ browser, sandbox }, use) => {
    const contexts: BrowserContext[] = []
    const errors: string[] = []
    const expectedBreaches: RegExp[] = []
    clearShots()

    await use(async (language = 'en', { phone, path = '/', expected = [], isStill } = {}) => {
      const context = await browser.newContext({
        locale: language === 'ar' ? 'ar-JO' : 'en-GB',
        timezoneId: 'Asia/Amman',
        hasTouch: true,
        reducedMotion: isStill ? 'reduce' : 'no-preference',
      })
      contexts.push(context)
      expectedBreaches.push(...expected)
      await context.addInitScript((settings) => {
        // After a reload the phone remembers its settings by itself.
        if (settings && !sessionStorage.getItem('phone'))
          Object.assign(globalThis, { phone: settings })
      }, phone)

      const page = await context.newPage()
      watchEveryStep(page)
      page.on('pageerror', (error) => errors.push(String(error.stack ?? error)))
      page.on('console', (message) => {
        const text = `${message.text()} (${message.location().url})`
        if (message.type() === 'error' && !expected.some((pattern) => pattern.test(text)))
          errors.push(text)
      })
      page.on('request', (request) => {
        const isOwn = /^(data|blob):/.test(request.url()) || request.url().startsWith(sandbox.url)
        if (!isOwn) errors.push(`The client asked ${request.url()}`)
      })
      await page.goto(sandbox.url + path)
      return page
    })

    if (withEveryStep)
      for (const page of contexts.flatMap((c) => c.pages()))
        // A page that opened a file shows nothing here.
        if (page.url().startsWith('http')) await shot(page, 'end')
    await Promise.all(contexts.map((context) => context.close()))
    expect(errors, 'errors in the page').toEqual([])
    expect(hindrances.splice(0), 'what keeps readers and keyboards out').toEqual([])
    const breaches = (await sandbox.breaches()).filter(
      (breach) => !expectedBreaches.some((pattern) => pattern.test(breach)),
    )
    expect(breaches, 'wrong requests').toEqual([])
  },
})

export { expect }
