import type { Page } from '@playwright/test'
import type { PhoneSettings } from '../src/platform/simulatedPhone/types'
import { beAway, shot } from './road'

/** A whole text, or the name of a control; a pattern for a part of one. */
export type Wanted = string | RegExp

/** What whoever holds the client does, in a browser as on a phone. Each waits until it can be done. */
export type Holder = {
  /** Gives the whole text or name. */
  see(what: Wanted): Promise<string>
  /** Waits until it shows no more. */
  seeNo(what: Wanted): Promise<void>
  tap(what: Wanted): Promise<void>
  /** Types into a field, in the place of what is there. */
  type(field: Wanted, text: string): Promise<void>
  /** The key at the keyboard's end. */
  enter(): Promise<void>
  /** Opens a field that has choices, and takes one of them. */
  choose(field: string, choice: Wanted): Promise<void>
  /** Chooses a day for a field, in whatever calendar the phone has. */
  pickDay(field: string, day: Date): Promise<void>
  /** Leaves the page by its arrow. */
  back(): Promise<void>
  /** What stands in a field. */
  read(field: Wanted): Promise<string>
  /** Whether a switch, a tick or a choice is on. */
  isOn(control: Wanted): Promise<boolean>

  /** The phone's own back button, where it has one. */
  pressBack(): Promise<void>
  /** Has another app in front for so many milliseconds. */
  leave(ms: number, meanwhile?: () => Promise<void>): Promise<void>
  /** Opens a link to the client from elsewhere. */
  follow(link: string): Promise<void>
  lose(connection: 'connection'): Promise<void>
  regain(connection: 'connection'): Promise<void>
  /** Closes the client and starts it again. */
  restart(): Promise<void>
  /** Changes what the phone does or sees, such as what is before its camera. */
  set(settings: Partial<SharedSettings>): Promise<void>
  /** Opens any route. Only testers can. */
  open(route: string, params?: object): Promise<void>
  /** Keeps a picture of what shows. */
  shot(name: string): Promise<void>
}

/** What both the browser and the played phones can be told of the phone. */
export type SharedSettings = Pick<
  PhoneSettings,
  'contacts' | 'permissions' | 'biometrics' | 'capture' | 'position' | 'hasNoLock'
>

/** Steps that many roads share take a holder, or the page of a road that is for browsers alone. */
export type Who = Holder | Page

export const holderOf = (who: Who) => ('goto' in who ? browserHolder(who) : who)

export const startOf = (text: string) => new RegExp(`^${text.replace(/[^\p{L}\p{N} ]/gu, '\\$&')}`)

/** What is pressed in our calendar after its heading. */
export function waysTo(day: Date) {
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
      // By its role, since a field that still lies under a pop-up has none and takes no typing.
      .getByRole('textbox', { name, ...exact(name) })
      // Passwords have no role.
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
    async type(name, text) {
      // A code leads on by itself with its last digit, also when it is typed a second time.
      const isCode = /^(Code|الرمز), /.test((await field(name).getAttribute('aria-label')) ?? '')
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
      for (const choice of waysTo(day))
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
    leave: (...absence) => beAway(page, ...absence),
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
