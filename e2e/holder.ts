import type { Page } from '@playwright/test'
import { DOUBLE_TAP_TIME } from '../src/platform/doubleTaps/types'
import type { PhoneSettings } from '../src/platform/simulatedPhone/types'
import { leaveAndReturn, shot } from './road'

/** The whole text or accessible name of an element, or a pattern that matches a part of it. */
export type Wanted = string | RegExp

/** The holder's actions, in the browser and on simulated phones. Each waits until it is possible. */
export type Holder = {
  /** Waits until the element is visible, and returns its whole text or name. */
  see(what: Wanted): Promise<string>
  /** Waits until no such element is visible. */
  seeNo(what: Wanted): Promise<void>
  tap(what: Wanted): Promise<void>
  /** Taps an element, and after so many milliseconds whatever lies there then. */
  tapTwice(what: Wanted, ms: number): Promise<void>
  /** Replaces the text of a field. The digits of a code are added to those in its boxes. */
  type(field: Wanted, text: string): Promise<void>
  /** Presses Enter, or the return key of the phone's keyboard. */
  enter(): Promise<void>
  /** Opens a picker and chooses an option. */
  choose(field: string, choice: Wanted): Promise<void>
  /** Opens a date field and picks a day in the platform's calendar. */
  pickDay(field: string, day: Date): Promise<void>
  /** Presses the page's back arrow. */
  back(): Promise<void>
  /** Returns the text of a field. */
  read(field: Wanted): Promise<string>
  /** Whether a switch, a checkbox or a choice is selected. */
  isOn(control: Wanted): Promise<boolean>

  /** Presses the phone's or the browser's own back button. */
  pressBack(): Promise<void>
  /** Puts the client in the background for that many milliseconds. */
  leave(ms: number, meanwhile?: () => Promise<void>): Promise<void>
  /** Opens a deep link to the client. */
  follow(link: string): Promise<void>
  lose(connection: 'connection'): Promise<void>
  regain(connection: 'connection'): Promise<void>
  /** Closes the client and starts it again. */
  restart(): Promise<void>
  /** Changes settings of the simulated phone, such as what its camera sees. */
  set(settings: Partial<SharedSettings>): Promise<void>
  /** Opens any route directly. */
  open(route: string, params?: object): Promise<void>
  /** Saves a screenshot. */
  shot(name: string): Promise<void>
}

/** The settings that the browser and the simulated phones have in common. */
export type SharedSettings = Pick<
  PhoneSettings,
  'contacts' | 'permissions' | 'biometrics' | 'capture' | 'position' | 'hasNoLock'
>

/** The names of code boxes, which submit themselves with the last digit. */
export const codeName = /^(Code|الرمز), /

/** Helpers that many roads share take a holder, or the page of a road that only runs in the browser. */
export type HolderOrPage = Holder | Page

export const holderOf = (driver: HolderOrPage) =>
  'goto' in driver ? browserHolder(driver) : driver

export const startOf = (text: string) => new RegExp(`^${text.replace(/[^\p{L}\p{N} ]/gu, '\\$&')}`)

/** The names of the buttons that pick a day in our calendar, once its heading was pressed. */
export function calendarSteps(day: Date) {
  const month = day.toLocaleDateString('en-GB', { month: 'long' })
  const year = String(day.getFullYear())
  return [year, month, `${day.getDate()} ${month} ${year}`, 'Done']
}

const controls = ['button', 'link', 'tab', 'radio', 'checkbox', 'switch', 'option'] as const

export function browserHolder(page: Page): Holder {
  const exact = (what: Wanted) => ({ exact: typeof what === 'string' })
  const control = (name: Wanted) =>
    controls
      .map((role) => page.getByRole(role, { name, ...exact(name) }))
      .reduce((all, one) => all.or(one))
      .last()
  const field = (name: Wanted) =>
    page
      // A field that a closing pop-up still covers has no role yet, and can't be typed into.
      .getByRole('textbox', { name, ...exact(name) })
      // Password fields have no role.
      .or(page.getByLabel(name, exact(name)).and(page.locator('[type=password]')))
      .last()
  const seen = (what: Wanted) =>
    page
      .getByText(what, exact(what))
      .or(page.getByLabel(what, exact(what)))
      .filter({ visible: true })
  return {
    async see(what) {
      const found = seen(what).last()
      await found.waitFor()
      return (await found.getAttribute('aria-label')) ?? (await found.textContent())!
    },
    async seeNo(what) {
      while (await seen(what).count()) await page.waitForTimeout(50)
    },
    tap: (what) => control(what).click(),
    async tapTwice(what, ms) {
      // Right after a page has opened, the client ignores the second tap in any case.
      await page.waitForTimeout(DOUBLE_TAP_TIME + 50)
      await control(what).hover()
      for (const wait of [ms, 0]) {
        await page.mouse.down()
        await page.mouse.up()
        await page.waitForTimeout(wait)
      }
    },
    async type(name, text) {
      // Codes are typed digit by digit, behind those that are left in the boxes.
      const isCode = codeName.test((await field(name).getAttribute('aria-label')) ?? '')
      await (isCode ? field(name).pressSequentially(text) : field(name).fill(text))
    },
    enter: () => page.keyboard.press('Enter'),
    async choose(name, choice) {
      await control(startOf(name)).click()
      await control(choice).click()
    },
    async pickDay(name, day) {
      await control(startOf(name)).click()
      const calendar = page.getByRole('dialog')
      await calendar
        .getByRole('button', { name: /^\w+ \d{4}$/ })
        .nth(1)
        .click()
      for (const choice of calendarSteps(day))
        await calendar.getByRole('button', { name: choice, exact: true }).click()
    },
    back: () =>
      page
        .getByRole('button', { name: /^(Back|رجوع)$/ })
        .last()
        .click(),
    read: (name) => field(name).inputValue(),
    isOn: (name) =>
      control(name).evaluate(
        (element) =>
          (element as HTMLInputElement).checked ??
          ['checked', 'selected', 'pressed'].some(
            (state) => element.getAttribute(`aria-${state}`) === 'true',
          ),
      ),

    pressBack: () => page.evaluate(() => phone.back()),
    leave: (...absence) => leaveAndReturn(page, ...absence),
    follow: (link) => page.evaluate((address) => phone.open(address), link),
    lose: () => page.context().setOffline(true),
    regain: () => page.context().setOffline(false),
    restart: async () => void (await page.reload()),
    set: (settings) => page.evaluate((news) => void Object.assign(phone, news), settings),
    open: (route, params) =>
      page.evaluate(([name, given]) => phone.navigate(name, given), [route, params] as const),
    shot: (name) => shot(page, name),
  }
}
