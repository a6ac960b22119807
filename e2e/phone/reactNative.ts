import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Work } from './engine'
import type { Answers } from './modules'
import type { Phone } from './phone'
import { textOf, within, type View } from './views'

type Done = (...args: unknown[]) => void

/** React Native's feature flags with their defaults, as in a release build. */
const flags = readFileSync(
  join(
    __dirname,
    '../../node_modules/react-native/ReactCommon/react/featureflags/ReactNativeFeatureFlagsDefaults.h',
  ),
  'utf8',
)
const featureFlags = Object.fromEntries(
  [...flags.matchAll(/(\w+)\(\) override \{\s*return (true|false|[\d.]+);/g)].map(
    ([, name, value]) => [name, () => JSON.parse(value!.replace(/\.0$/, ''))],
  ),
)

/** The global variables that React Native's native code defines before the client's script runs. */
export function globalsOf({ engine, callable }: Phone) {
  const schedule = (_priority: number, work: (isLate: boolean) => unknown) => {
    const task: { work?: typeof work | undefined } = { work }
    const run = () => {
      const next = task.work?.(false)
      task.work = typeof next === 'function' ? (next as typeof work) : undefined
      if (task.work) engine.later(run)
    }
    engine.later(run)
    return task
  }
  return {
    RN$Bridgeless: true,
    RN$useAlwaysAvailableJSErrorHandling: true,
    RN$isRuntimeReady: () => true,
    RN$hasHandledFatalException: () => false,
    RN$notifyOfFatalException() {},
    RN$inExceptionHandler: () => false,
    RN$handleException: (error: unknown) => (engine.fail(error), true),
    RN$registerExceptionListener() {},
    RN$registerCallableModule: (name: string, make: () => unknown) => (callable[name] = make),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    __nativeComponentRegistry__hasComponent: (name: string) => !name.startsWith('Debugging'),
    // Switches off the overlays for developers.
    __RCTProfileIsProfiling: true,
    nativeTraceIsTracing: () => false,
    nativePerformanceNow: engine.now,
    nativeLoggingHook: (text: string, level: number) =>
      // Only warnings: `ExceptionsManager` also receives the errors, with their stack.
      level === WARNING && !harmless.test(text) && engine.note(text),
    HermesInternal: {
      hasPromise: () => true,
      enablePromiseRejectionTracker() {},
      getRuntimeProperties: () => ({}),
    },
    nativeRuntimeScheduler: {
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5,
      unstable_scheduleCallback: schedule,
      unstable_cancelCallback: (task: { work?: unknown }) => void (task.work = undefined),
      unstable_shouldYield: () => false,
      unstable_requestPaint() {},
      unstable_now: engine.now,
      unstable_getCurrentPriorityLevel: () => 3,
    },
  }
}

const WARNING = 2

/** A result of `compareDocumentPosition`, as in browsers. */
const CONTAINED_BY = 16

/** The simulated phone has no developer tools, and the client ignores the second warning. */
const harmless = /^(Cannot create devtools|Non-serializable values)/

/** The answers of React Native's own native modules. */
export function ownAnswersOf(phone: Phone): Answers {
  const { engine, surface, settings } = phone
  const isAndroid = phone.os === 'android'
  const later = (done: Done, ...args: unknown[]) =>
    engine.later(() => done(...args.map((one) => engine.given(one))))
  const metrics = { ...surface.size, scale: 3, fontScale: 1, densityDpi: 480 }
  const pixels = { ...metrics, width: metrics.width * 3, height: metrics.height * 3 }
  const animated = phone.animations.module
  const appState = settings.isInBackground ? 'background' : 'active'
  const linking = {
    getInitialURL: () => settings.link ?? null,
    openURL() {},
    openSettings() {},
    sendIntent() {},
  }
  const system = isAndroid
    ? {
        Version: 36,
        Release: '16',
        Model: 'Pixel 9',
        Brand: 'google',
        Manufacturer: 'Google',
        uiMode: 'normal',
      }
    : {
        osVersion: '26.0',
        systemName: 'iOS',
        interfaceIdiom: 'phone',
        forceTouchAvailable: false,
      }
  return {
    NativeDOMCxx: {
      ...surface.geometry,
      linkRootNode: () => null,
      getParentNode: (view: never) => surface.parentOf(view)?.handle,
      getTextContent: (view: View) => textOf(surface.newest(view) ?? view),
      getBoundingClientRect(view: View) {
        const { left, width, height } = surface.frameOf(view)
        return engine.given([left, surface.topOf(view), width, height])
      },
      getScrollPosition: (view: View) => engine.given([0, surface.offsetOf(view)]),
      compareDocumentPosition: (view: View, other: View) =>
        within(surface.newest(view)!).some(({ tag }) => tag === other.tag) ? CONTAINED_BY : 0,
    },
    NativeMicrotasksCxx: { queueMicrotask: (work: () => void) => queueMicrotask(work) },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (work: Done) =>
        later(work, { didTimeout: false, timeRemaining: () => 10 }),
      cancelIdleCallback() {},
    },
    NativePerformanceCxx: { now: engine.now, timeOrigin: () => 0 },
    NativeReactNativeFeatureFlagsCxx: {
      ...featureFlags,
      // Use the view configurations in the script, since there are no native ones.
      useNativeViewConfigsInBridgelessMode: () => false,
    },
    ExceptionsManager: {
      reportException({ message, stack }: { message: string; stack: Record<string, unknown>[] }) {
        const places = stack.map(
          (row) => `    at ${row.methodName} (${row.file}:${row.lineNumber}:${row.column})`,
        )
        engine.note([message, ...places.slice(0, 8)].join('\n'))
      },
    },
    DevSettings: {},
    PlatformConstants: {
      getConstants: () => ({
        isTesting: true,
        isDisableAnimations: false,
        reactNativeVersion: { major: 0, minor: 88, patch: 0, prerelease: null },
        ...system,
      }),
    },
    DeviceInfo: {
      getConstants: () => ({
        isEdgeToEdge: isAndroid,
        Dimensions: isAndroid
          ? { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels }
          : { window: metrics, screen: metrics },
      }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///client.js' }) },
    SettingsManager: { getConstants: () => ({ settings: {} }) },
    I18nManager: { getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true }) },
    AppState: {
      getConstants: () => ({ initialAppState: appState }),
      getCurrentAppState: (done: Done) => later(done, { app_state: appState }),
    },
    Appearance: { getColorScheme: () => 'light' },
    StatusBarManager: { getConstants: () => ({ HEIGHT: surface.insets.top }) },
    AccessibilityInfo: {
      isReduceMotionEnabled: (done: Done) => later(done, false),
      isTouchExplorationEnabled: (done: Done) => later(done, false),
    },
    AccessibilityManager: {
      getCurrentReduceMotionState: (done: Done) => later(done, false),
      getCurrentVoiceOverState: (done: Done) => later(done, false),
    },
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,
    KeyboardObserver: {},
    DeviceEventManager: {},
    SoundManager: {},
    Vibration: {},
    IntentAndroid: linking,
    LinkingManager: linking,
    ShareModule: { share: () => ({ action: 'sharedAction' }) },
    ActionSheetManager: {
      showShareActionSheetWithOptions: (_options: object, _fail: Done, done: Done) =>
        later(done, true, ''),
    },
    ImageLoader: {
      getSize: () => (isAndroid ? { width: 320, height: 240 } : [320, 240]),
      prefetchImage: () => true,
    },
  } satisfies Record<string, Record<string, unknown | Work>>
}
