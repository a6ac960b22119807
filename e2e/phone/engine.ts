import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { join } from 'node:path'
import vm from 'node:vm'

export type Work = (...args: never[]) => unknown

const { AnyMap, originalPositionFor } = createRequire(__filename)('@jridgewell/trace-mapping')

/** Globals of Node's engine that the phones' engine doesn't have. */
const missingOnPhones = ['WebAssembly', 'SharedArrayBuffer', 'Atomics', 'console']

/**
 * Runs the client's script in a separate JavaScript context, which has the globals of a phone's engine and
 * none of Node's. Errors are collected in `troubles`, with their positions in the source files.
 */
export class Engine {
  readonly troubles: string[] = []
  // The script may define globals of any type.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  readonly global: Record<string, any>
  /** Set while another app is in front: timers then wait, as on a real phone. */
  isPaused = false

  private isRunning = true
  private skipped = 0
  private readonly context = vm.createContext()
  private readonly start = performance.now()
  private readonly timers = new Map<number, () => void>()
  private readonly waiting: (() => void)[] = []
  private readonly sources: unknown

  constructor(private readonly folder: string) {
    this.global = this.run('globalThis')
    this.sources = new AnyMap(readFileSync(join(folder, 'client.js.map'), 'utf8'))
    for (const name of missingOnPhones) delete this.global[name]
    Object.assign(this.global, this.timing(), this.texts())
    this.run(`(now) => {
      const Real = Date
      globalThis.Date = class extends Real {
        constructor(...parts) { super(...(parts.length ? parts : [now()])) }
        static now() { return now() }
      }
    }`)(() => Date.now() + this.skipped)
    process.on('unhandledRejection', this.fail)
  }

  run(code: string) {
    return vm.runInContext(code, this.context)
  }

  runClient() {
    const code = readFileSync(join(this.folder, 'client.js'), 'utf8')
    new vm.Script(code, { filename: 'client.js' }).runInContext(this.context)
  }

  /** Milliseconds since the client started. */
  readonly now = () => performance.now() - this.start

  /** Sets the script's clock forward. */
  skip(ms: number) {
    this.skipped += ms
  }

  /** Ends a pause, and runs the timers that were due during it. */
  resume() {
    this.isPaused = false
    for (const work of this.waiting.splice(0)) work()
  }

  end() {
    this.isRunning = false
    for (const stop of this.timers.values()) stop()
    process.off('unhandledRejection', this.fail)
  }

  /**
   * Copies a value with the script's own classes. The script has other `Array` and `Object` classes than Node,
   * so its `instanceof` would fail for Node's arrays and objects.
   */
  given<Value>(value: Value): Value {
    const { Array: List, Object: Record } = this.global
    if (Array.isArray(value) && !(value instanceof List))
      return List.from(value, (one: unknown) => this.given(one))
    if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value
    return Record.fromEntries(List.from(Object.entries(value), (pair: unknown) => this.given(pair)))
  }

  /** Runs native work, and returns its result in a promise of the script's own class. */
  promised(work: () => unknown) {
    const { Promise: Later, Error: Failure } = this.global
    return new Later((resolve: (value: unknown) => void, reject: (error: unknown) => void) => {
      Promise.resolve()
        .then(work)
        .then(
          (value) => this.isRunning && resolve(this.given(value)),
          ({ message, code }) =>
            this.isRunning && reject(Object.assign(new Failure(message), { code })),
        )
    })
  }

  /** Runs native work after the script's current code, since native code calls the script asynchronously. */
  later(work: () => unknown) {
    setImmediate(() => this.guard(work))
  }

  guard(work: () => unknown) {
    try {
      if (this.isRunning) work()
    } catch (error) {
      this.fail(error)
    }
  }

  readonly fail = (error: unknown) => this.note(String((error as Error)?.stack ?? error))

  note(text: string) {
    if (!this.isRunning) return
    const inSources = text.replace(/client\.js:(\d+):(\d+)/g, (place, line, column) => {
      const at = { line: Number(line), column: column - 1 }
      const { source, line: own } = originalPositionFor(this.sources, at)
      return source ? `${source.replace(/^.*?(?=src\/|node_modules\/)/, '')}:${own}` : place
    })
    this.troubles.push(inSources)
  }

  private timing() {
    const { timers, waiting } = this
    const timer =
      (begin: typeof setTimeout, stop: (id: NodeJS.Timeout) => void) =>
      (work: Work, ms?: number, ...args: never[]) => {
        const run = () => this.guard(() => work(...args))
        const started = begin(() => (this.isPaused ? void waiting.push(run) : run()), ms)
        timers.set(Number(started), () => stop(started))
        return Number(started)
      }
    const clear = (id: number) => {
      timers.get(id)?.()
      timers.delete(id)
    }
    const setTimer = timer(setTimeout, clearTimeout)
    return {
      setTimeout: setTimer,
      setInterval: timer(setInterval as never, clearInterval),
      clearTimeout: clear,
      clearInterval: clear,
      requestAnimationFrame: (work: Work) => setTimer(() => work(this.now() as never), 16),
      cancelAnimationFrame: clear,
    }
  }

  private texts() {
    const encoder = this.run(
      '(encode) => class { encode(text = "") { return Uint8Array.from(encode(String(text))) } }',
    )
    const decoder = this.run('(decode) => class { decode(bytes) { return decode(bytes) } }')
    return {
      atob,
      btoa,
      TextEncoder: encoder((text: string) => new TextEncoder().encode(text)),
      TextDecoder: decoder((bytes: Uint8Array) => new TextDecoder().decode(bytes)),
    }
  }
}
