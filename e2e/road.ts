import { existsSync, mkdirSync, readdirSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import AxeBuilder from '@axe-core/playwright'
import { expect, test, type BrowserContext, type Locator, type Page } from '@playwright/test'
import { DOUBLE_TAP_DISTANCE, DOUBLE_TAP_TIME } from '../src/platform/doubleTaps/types'
import type { PhoneSettings } from '../src/platform/simulatedPhone/types'
import { openSandbox, type Sandbox } from './sandbox'

type OpenOptions = {
  /** Turns on the system setting for reduced motion. */
  isStill?: boolean
  /** Settings of the simulated phone at the start. Change them later with `page.evaluate(() => phone…)`. */
  phone?: Partial<PhoneSettings>
  path?: string
  /** Console errors and wrong requests that the road causes on purpose. They don't fail it. */
  expected?: RegExp[]
}

type Fixtures = {
  sandbox: Sandbox
  /** Opens the client on a new phone whose language is English or Arabic. */
  open: (language?: 'en' | 'ar', options?: OpenOptions) => Promise<Page>
}

export const withScreenshots = Boolean(process.env.SHOTS)

const shots = () =>
  join(__dirname, '../.cache/shots', test.info().title.replace(/[^\p{L}\p{N}]+/gu, '-'))

/** Deletes the screenshots of the road's last run. */
export const clearShots = () => rmSync(shots(), { recursive: true, force: true })

/** Saves a screenshot as `.cache/shots/<road>/<number>-<name>.png`. */
export const shot = async (page: Page, name: string) => {
  const number = existsSync(shots()) ? readdirSync(shots()).length + 1 : 1
  const path = join(shots(), `${String(number).padStart(2, '0')}-${name}.png`)
  await page.screenshot({ path, animations: 'disabled' })
}

/**
 * Sets the clock of the phone forward. Playwright's clock would show 0 while it is being installed, and restart
 * the time that the client measures.
 */
export async function setForward(page: Page, ms: number) {
  const skip = (ms: number) => {
    const now = Date.now
    Date.now = () => now() + ms
    globalThis.Date = new Proxy(Date, {
      construct: (Real, parts) => Reflect.construct(Real, parts.length ? parts : [Real.now()]),
    })
  }
  await page.context().addInitScript(skip, ms)
  await page.evaluate(skip, ms)
}

/** Puts the page in the background, or back to the front. */
export const setHidden = (page: Page, isHidden: boolean) =>
  page.evaluate((isHidden) => {
    if (isHidden) Object.defineProperty(document, 'hidden', { configurable: true, value: true })
    else Reflect.deleteProperty(document, 'hidden')
    document.dispatchEvent(new Event('visibilitychange'))
  }, isHidden)

/** Puts the client in the background, for that many milliseconds by its clock. */
export async function leaveAndReturn(page: Page, ms = 16_000, meanwhile = async () => {}) {
  await setHidden(page, true)
  await meanwhile()
  await setForward(page, ms)
  await setHidden(page, false)
}

/**
 * Holds back the next call of a service or REST path. Once the client has made it, the promise gives a function
 * that lets the call through and waits for its answer.
 */
export const holdCall = (page: Page, name: string) =>
  new Promise<() => Promise<unknown>>((resolve) => {
    let isHeld = false
    void page.route('**/*', (route, request) => {
      if (isHeld || !`${request.url()} ${request.postData()}`.includes(name))
        return route.fallback()
      isHeld = true
      resolve(async () => {
        const answered = request.response()
        await route.continue()
        await answered
      })
    })
  })

const accessibilityErrors: string[] = []

/** Checks the accessibility of the current page or pop-up. Each is checked only once in a run. */
async function checkAccess(page: Page) {
  const place = await page.evaluate(() => {
    const dialogs = document.querySelectorAll('[role=dialog]:not([inert])')
    const top = dialogs[dialogs.length - 1] ?? document
    const heading = [...top.querySelectorAll('[role=heading]')].find((text) =>
      text.checkVisibility({ visibilityProperty: true }),
    )
    return `${dialogs.length} ${heading?.textContent ?? ''} ${location.search}`
  })
  // This page was checked before, maybe by another worker.
  const mark = join(process.env.ROADS_FOLDER!, 'seen', encodeURIComponent(place).slice(0, 200))
  if (existsSync(mark)) return
  mkdirSync(mark, { recursive: true })
  // The contrast is not checked: the brand's accent colour is too light on white, and can't be changed.
  const { violations } = await new AxeBuilder({ page })
    .setLegacyMode()
    .disableRules('color-contrast')
    .analyze()
  for (const { id, help, nodes } of violations)
    accessibilityErrors.push(
      `${help} (${id}) at "${place}": ${nodes.map(({ html }) => html).join('\n')}`,
    )
}

type Place = { x: number; y: number }

/**
 * How long to wait before a tap near the last one, in milliseconds. A road taps as soon as a control appears, and
 * the client ignores that: a person would have meant what lay there before.
 */
export const pauseBetween = (last: Place | undefined, next: Place) =>
  last &&
  Math.abs(next.x - last.x) < DOUBLE_TAP_DISTANCE &&
  Math.abs(next.y - last.y) < DOUBLE_TAP_DISTANCE
    ? DOUBLE_TAP_TIME + 50
    : 0

const lastClicks = new WeakMap<Page, Place>()

async function pauseBeforeClick(control: Locator) {
  const page = control.page()
  const box = await control.boundingBox()
  if (!box) return
  const place = { x: box.x + box.width / 2, y: box.y + box.height / 2 }
  const pause = pauseBetween(lastClicks.get(page), place)
  lastClicks.set(page, place)
  if (pause) await page.waitForTimeout(pause)
}

/** Checks the accessibility and takes a screenshot before each action of the road. */
const watchEveryStep = (page: Page) => {
  const locators = Object.getPrototypeOf(page.locator('body'))
  if (locators.isWatched) return
  locators.isWatched = true
  for (const name of [
    'click',
    'dblclick',
    'fill',
    'press',
    'pressSequentially',
    'check',
    'selectOption',
  ]) {
    const act = locators[name]
    locators[name] = async function (this: Locator, ...args: unknown[]) {
      const { timeout } = Object(args.at(-1))
      await this.waitFor({ timeout })
      // Playwright types without an error while a pop-up covers the field, and the pop-up gets the keys.
      const isClick = name.endsWith('click')
      if (!isClick) await this.and(this.page().locator(':not([inert] *)')).waitFor({ timeout })
      await checkAccess(this.page())
      if (withScreenshots) await shot(this.page(), name)
      if (isClick) {
        // Scrolls to the control, and waits until its carousel or its pop-up has come to rest.
        await act.call(this, { ...Object(args.at(-1)), trial: true })
        await pauseBeforeClick(this)
      }
      return act.apply(this, args)
    }
  }
}

/**
 * A test that uses the client like a holder does, in the browser. Each road has its own sandbox. It fails on
 * errors in the page, on accessibility errors, on wrong requests, and on requests to other servers.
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
        // After a reload the simulated phone restores its settings itself.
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

    if (withScreenshots)
      for (const page of contexts.flatMap((c) => c.pages()))
        // Pages that show a downloaded file can't be captured.
        if (page.url().startsWith('http')) await shot(page, 'end')
    await Promise.all(contexts.map((context) => context.close()))
    expect(errors, 'errors in the page').toEqual([])
    expect(accessibilityErrors.splice(0), 'accessibility errors').toEqual([])
    const breaches = (await sandbox.breaches()).filter(
      (breach) => !expectedBreaches.some((pattern) => pattern.test(breach)),
    )
    expect(breaches, 'wrong requests').toEqual([])
  },
})

export { expect }
