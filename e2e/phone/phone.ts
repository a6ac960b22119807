import type { PhoneOs } from '../../scripts/buildPhone'
import { pause } from '../../src/utils/pause'
import { Animations } from './animations'
import { answersOf } from './answers'
import { Engine } from './engine'
import { offerModules, type Call } from './modules'
import { Network } from './network'
import { globalsOf, ownAnswersOf } from './reactNative'
import { emptyStorage, usual, type PhoneSettings, type Storage } from './settings'
import { Surface } from './surface'

type State = { routeNames: string[]; routes: { name: string; state?: State }[] }
type Navigation = {
  navigationRef: {
    navigate(route: string, params?: object): void
    getRootState(): State
    reset(state: object): void
  }
}

type Absence = { to?: 'app' | 'prompt'; meanwhile?: () => Promise<void> }

type Options = {
  os: PhoneOs
  /** The folder of the phone's build. */
  client: string
  /** The middleware's address. */
  server: string
  settings?: Partial<PhoneSettings>
  /** The data that an earlier run of the client stored on the phone. */
  storage?: Storage
}

/**
 * A simulated phone. It runs the same JavaScript bundle as real phones, with React Native's own renderer. The
 * native side is simulated: `answers.ts` has the results of the packages' native modules.
 */
export class Phone {
  readonly os: PhoneOs
  readonly engine: Engine
  readonly surface: Surface
  readonly settings: PhoneSettings
  /** The middleware's address. */
  readonly server: string
  readonly storage: Storage
  readonly network: Network
  readonly animations = new Animations(this)
  readonly calls: Call[] = []
  /** The JavaScript modules that the script registers for calls from native code, by name. */
  readonly callable: Record<string, () => unknown> = {}
  restarts = 0

  constructor({ os, client, server, settings, storage = emptyStorage() }: Options) {
    this.os = os
    this.server = server
    this.storage = storage
    this.settings = { ...usual, ...settings }
    const { width, hasButtons } = this.settings
    this.engine = new Engine(client)
    this.surface = new Surface(
      this.engine,
      { width, height: 844 },
      os === 'android'
        ? { top: 24, right: 0, bottom: hasButtons ? 48 : 24, left: 0 }
        : { top: 47, right: 0, bottom: 34, left: 0 },
      (view, command, args) => this.calls.push([view.name, command, args]),
      this.moveKeyboard,
    )
    Object.assign(this.engine.global, globalsOf(this))
    const { modules, expo } = answersOf(this)
    this.network = new Network(this, server)
    const own = { ...ownAnswersOf(this), ...this.network.modules }
    const { engine, calls } = this
    offerModules({ engine, os, calls, answers: { modules: { ...own, ...modules }, expo } })
    this.engine.global.expo.reloadAppAsync = () => engine.promised(() => void this.restarts++)
    this.engine.runClient()
    const start = engine.given({ rootTag: 1, initialProps: {} })
    this.engine.global.RN$AppRegistry.runApplication('main', start)
  }

  /** Sends the script an event that concerns no single view, such as `appStateDidChange`. */
  readonly emit = (name: string, event?: unknown) => {
    const emitter = this.callable.RCTDeviceEventEmitter!() as {
      emit(name: string, event: unknown): void
    }
    this.engine.guard(() => emitter.emit(name, this.engine.given(event)))
  }

  /**
   * Simulates that another app or a system prompt is in front. `ms` is the absence by the phone's clock, which
   * is set forward instead of waiting.
   */
  async leave(ms: number, { to = 'app', meanwhile }: Absence = {}) {
    const state = (app_state: string) => this.emit('appStateDidChange', { app_state })
    this.surface.camera.stop()
    if (this.os === 'ios') state('inactive')
    if (to === 'app' || this.os === 'android') state('background')
    await pause(50)
    this.engine.isPaused = true
    await (meanwhile ?? (() => pause(50)))()
    this.engine.skip(ms)
    this.engine.resume()
    this.surface.camera.run()
    state('active')
  }

  /** Tells the script that the on-screen keyboard opens or closes. */
  private readonly moveKeyboard = () => {
    const { size, keyboardTop: screenY, isKeyboardOpen } = this.surface
    const endCoordinates = { screenX: 0, screenY, width: size.width, height: size.height - screenY }
    const tell = (when: string) =>
      this.emit(`keyboard${when}${isKeyboardOpen ? 'Show' : 'Hide'}`, { endCoordinates })
    if (this.os === 'ios') tell('Will')
    this.engine.later(() => tell('Did'))
  }

  /** The client's module for navigating from outside of components. */
  navigation = () => this.module<Navigation>('src/navigation/navigationRef.ts')

  /** Returns a module of the client by its file, which the development build keeps as the module's name. */
  module<Module>(file: string): Module {
    const { __r: require } = this.engine.global
    const modules: Map<number, { verboseName: string }> = require.getModules()
    const [id] = [...modules].find(([, one]) => one.verboseName === file)!
    return require(id)
  }

  /** Waits until no request is running and nothing has been drawn for a moment. */
  async settle() {
    for (let quiet = 0; quiet < 3; quiet++) {
      const { views } = this.surface
      await pause(10)
      if (this.network.isBusy || this.surface.views !== views) quiet = 0
    }
  }

  connection() {
    const isConnected = !this.settings.isOffline
    return {
      type: isConnected ? 'wifi' : 'none',
      isConnected,
      // iPhones don't tell this.
      ...(this.os === 'android' && { isInternetReachable: isConnected }),
      details: isConnected ? { isConnectionExpensive: false } : null,
    }
  }

  setOffline(isOffline: boolean) {
    this.settings.isOffline = isOffline
    this.emit('netInfo.networkStatusDidChange', this.connection())
  }

  end() {
    this.engine.end()
  }
}
