import { DOUBLE_TAP_TIME } from '../../src/platform/doubleTaps/types'
import { pause } from '../../src/utils/pause'
import { calendarSteps, codeName, startOf, type Holder, type Wanted } from '../holder'
import { pauseBetween } from '../road'
import { Phone } from './phone'
import {
  isField,
  isSpan,
  isSwitch,
  isText,
  isWindow,
  shownOf,
  textOf,
  visibleIn,
  within,
  type View,
} from './views'

const TIMEOUT = 15_000
const FRAME = 16

const roles =
  /^(button|link|tab|radio|checkbox|switch|togglebutton|menuitem|adjustable|imagebutton)$/
const isControl = (view: View) =>
  isField(view) || isSwitch(view) || roles.test(view.props.accessibilityRole ?? view.props.role)
const isHidden = ({ props }: View) =>
  props.accessibilityElementsHidden || props.importantForAccessibility === 'no-hide-descendants'
const nameOf = (view: View): string =>
  view.props.accessibilityLabel ?? textOf(view) ?? view.props.placeholder

type Options = ConstructorParameters<typeof Phone>[0]

/** Carries out the holder's actions on a simulated phone. */
export class PhoneHolder implements Holder {
  phone: Phone
  private last = { x: 0, y: 0, time: 0 }
  private readonly nameless = new Set<number>()

  constructor(
    private readonly options: Options,
    private readonly draw: (phone: Phone, name: string) => Promise<void>,
    /** Called before each action. */
    private readonly onStep: (phone: Phone, name: string) => Promise<void>,
  ) {
    this.phone = new Phone(options)
  }

  /** The texts in the newest modal window, or on the whole screen if none is open. */
  texts = () => this.seen().filter(isText).map(textOf)

  /** All visible views, and the newest modal window. */
  private layers() {
    const all = this.phone.surface.views.flatMap(visibleIn)
    const isModal = (window: View) =>
      window.name.includes('Modal') ||
      within(window).some(({ props }) => props.accessibilityViewIsModal)
    const windows = all.filter((view) => isWindow(view) && view.children.length && isModal(view))
    return { all, top: windows.sort((a, b) => b.tag - a.tag)[0] }
  }

  private seen() {
    const { all, top } = this.layers()
    return top ? visibleIn(top) : all
  }

  private find(wanted: Wanted, isWanted: (view: View) => boolean = () => true) {
    const fits = (text?: string) =>
      wanted instanceof RegExp ? wanted.test(text ?? '') : text?.trim() === wanted
    const all = this.seen().filter(
      (view) => isWanted(view) && this.phone.surface.frameOf(view).width,
    )
    return (
      all.findLast(({ props }) => fits(props.accessibilityLabel)) ??
      all.findLast((view) => isControl(view) && fits(nameOf(view))) ??
      all.findLast((view) => (isText(view) || isSpan(view)) && fits(textOf(view)))
    )
  }

  /** Reports controls without an accessible name, which screen readers can't announce. */
  private checkNames() {
    const named = (view: View): void => {
      if (isHidden(view)) return
      if (isControl(view) && !nameOf(view).trim() && !this.nameless.has(view.tag)) {
        this.nameless.add(view.tag)
        const near = this.seen().filter(isText).map(textOf).slice(0, 5).join(' | ')
        this.phone.engine.note(`A ${view.name} has no name, on the page with: ${near}`)
      }
      shownOf(view).forEach(named)
    }
    this.phone.surface.views.forEach(named)
  }

  private wait = (wanted: Wanted, isWanted?: (view: View) => boolean) =>
    this.until(() => this.find(wanted, isWanted), wanted)

  private async until(find: () => View | undefined, wanted: Wanted) {
    for (const end = Date.now() + TIMEOUT; Date.now() < end; await pause(30)) {
      const view = find()
      if (view) return view
    }
    const texts = this.seen().filter(isText).map(textOf)
    const troubles = this.phone.engine.troubles.join('\n')
    throw new Error(`${wanted} did not come. The phone shows:\n${texts.join('\n')}\n${troubles}`)
  }

  async see(what: Wanted) {
    return nameOf(await this.wait(what))
  }

  /** The lower edge of an element, in points from the top of the screen. */
  async bottomOf(what: Wanted) {
    const view = await this.wait(what)
    return this.phone.surface.topOf(view) + this.phone.surface.frameOf(view).height
  }

  async seeNo(what: Wanted) {
    for (const end = Date.now() + TIMEOUT; Date.now() < end; await pause(30))
      if (!this.find(what)) return
    throw new Error(`${what} still shows`)
  }

  async tap(what: Wanted) {
    const isEnabled = ({ props }: View) => !props.accessibilityState?.disabled
    await this.wait(what, isEnabled)
    await this.step('tap')
    // A person can't tap in the frame that renders a page, when its navigator still ignores actions.
    await pause(FRAME)
    const view = await this.wait(what, isEnabled)
    if (isSwitch(view)) {
      const value = !(view.props.on ?? view.props.value)
      this.phone.surface.send(view, 'topChange', { value })
    } else await this.touch(view)
    await pause(30)
  }

  async tapTwice(what: Wanted, ms: number) {
    // Right after a page has opened, the client ignores the second tap in any case.
    await pause(DOUBLE_TAP_TIME)
    await this.tap(what)
    await pause(ms)
    const { x, y, time } = this.last
    const hit = this.seen().findLast((view) => {
      const { left, top, width, height } = this.phone.surface.frameOf(view)
      const isInside = left <= x && x < left + width && top <= y && y < top + height
      return isInside && isControl(view)
    })
    // A busy machine may have taken longer.
    if (hit) this.press(hit, time + ms)
  }

  private async step(name: string) {
    this.checkNames()
    await this.onStep(this.phone, name)
  }

  /** Waits until the keyboard doesn't cover a view, or scrolling uncovers it. */
  private async reach(view: View) {
    for (const end = Date.now() + TIMEOUT; Date.now() < end; await pause(30))
      if (!this.isCovered(view)) return
    throw new Error(`The keyboard covers ${nameOf(view)}`)
  }

  private isCovered(view: View) {
    const { surface } = this.phone
    const { top, height } = surface.frameOf(view)
    let middle = top + height / 2
    for (let outer = surface.parentOf(view); outer; outer = surface.parentOf(outer)) {
      if (outer.props.keyboardDismissMode === 'on-drag') return false
      // On iPhones the indicator of a pull to refresh comes first.
      const content = outer.children.at(-1)
      if (!content || !outer.name.endsWith('ScrollView')) continue
      middle -= Math.max(0, surface.frameOf(content).height - surface.frameOf(outer).height)
    }
    return middle > surface.keyboardTop
  }

  /** What the phone's screen reader was told to say. */
  heard = () =>
    this.phone.calls.flatMap(([, method, [text]]) =>
      method.startsWith('announceForAccessibility') ? String(text) : [],
    )

  private async touch(view: View) {
    await this.reach(view)
    const { left, top, width, height } = this.phone.surface.frameOf(view)
    const place = { x: left + width / 2, y: top + height / 2 }
    const wait = pauseBetween(this.last, place)
    // A tap also counts as a double tap right after a page or pop-up has opened, so wait until it has.
    if (wait) await Promise.race([this.phone.settle(), pause(2000)])
    await pause(wait)
    this.last = { ...place, time: this.phone.engine.now() }
    this.press(view)
  }

  /** Touches a view at the place of the last tap. */
  private press(view: View, timestamp = this.last.time) {
    const { x, y } = this.last
    const touch = {
      pageX: x,
      pageY: y,
      locationX: 1,
      locationY: 1,
      identifier: 0,
      target: view.tag,
      timestamp,
    }
    const { surface } = this.phone
    surface.send(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] })
    surface.send(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] })
  }

  async type(name: Wanted, text: string) {
    const { surface } = this.phone
    await this.wait(name, isField)
    await this.step('type')
    const field = await this.wait(name, isField)
    await this.reach(field)
    surface.command(field, 'focus')
    await pause(30)
    const replaces = !codeName.test(nameOf(field))
    for (const [index, letter] of [...text].entries()) {
      const newest = surface.newest(field)
      // A complete code is submitted automatically, which may close the page.
      if (!newest) return
      surface.typeLetter(newest, letter, replaces && index === 0)
      await pause(5)
    }
  }

  async enter() {
    const { surface } = this.phone
    const field = surface.all().find(({ tag }) => tag === surface.focused)
    if (!field) throw new Error('No field has the focus')
    surface.send(field, 'topSubmitEditing', { text: surface.typed.get(field.tag) })
    await pause(30)
  }

  async choose(field: string, choice: Wanted) {
    await this.tap(startOf(field))
    await this.tap(choice)
  }

  async pickDay(field: string, day: Date) {
    this.phone.settings.pickedDay = day
    await this.tap(startOf(field))
    await this.phone.settle()
    const heading = this.texts().find((text) => /^\w+ \d{4}$/.test(text))
    if (heading) {
      await this.tap(heading)
      for (const choice of calendarSteps(day)) await this.tap(choice)
      return
    }
    // The field has opened the phone's own date picker. On Android it has already returned `pickedDay`.
    if (this.phone.os === 'android') return
    const wheels = await this.until(
      () => this.seen().find(({ name }) => name === 'RNDateTimePicker'),
      'The wheels',
    )
    this.phone.surface.send(wheels, 'topChange', { timestamp: day.getTime(), utcOffset: 0 })
    await this.tap('Confirm')
  }

  back = () => this.tap(/^(Back|رجوع)$/)

  async read(name: Wanted) {
    const field = await this.wait(name, isField)
    return this.phone.surface.typed.get(field.tag) ?? field.props.text ?? ''
  }

  async isOn(name: Wanted) {
    const { props } = await this.wait(name, isControl)
    const { checked, selected } = props.accessibilityState ?? {}
    return !!(props.on ?? props.value ?? checked ?? selected)
  }

  async pressBack() {
    if (this.phone.os !== 'android') return
    // Android sends the press to the open modal window, and to the client only if there is none.
    const { top } = this.layers()
    if (top) this.phone.surface.send(top, 'topRequestClose')
    else this.phone.emit('hardwareBackPress')
  }

  leave = (ms: number, meanwhile?: () => Promise<void>) => this.phone.leave(ms, { meanwhile })
  follow = async (url: string) => this.phone.emit('url', { url })
  lose = async () => this.phone.setOffline(true)
  regain = async () => this.phone.setOffline(false)

  async restart() {
    const { storage, settings, engine } = this.phone
    this.phone.end()
    this.phone = new Phone({ ...this.options, storage, settings })
    this.phone.engine.troubles.push(...engine.troubles)
  }

  async set(settings: Partial<Phone['settings']>) {
    Object.assign(this.phone.settings, settings)
  }

  async open(route: string, params?: object) {
    this.phone.navigation().navigationRef.navigate(route, this.phone.engine.given(params))
  }

  shot = (name: string) => this.draw(this.phone, name)
}
