import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { join } from 'node:path'
import vm from 'node:vm'

export type Work = (...args: never[]) => unknown

const { AnyMap, originalPositionFor } = createRequire(__filename)('@jridgewell/trace-mapping')

/** What Node has and the engine of phones has not. */
const unknownToPhones = ['WebAssembly', 'SharedArrayBuffer', 'Atomics', 'console']

/**
 * Runs the client's script in a world of its own, which has the globals of a phone's engine and none
 * of Node's. Errors are kept as troubles, with their places in the sources.
 */
export class Engine {
  readonly troubles: string[] = []
  // The script puts its own things there.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  readonly global: Record<string, any>
  /** While another app is in front, an iPhone's script stands still, and so do Android's timers. */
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
    for (const name of unknownToPhones) delete this.global[name]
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

  /** Sets the clock forward. */
  skip(ms: number) {
    this.skipped += ms
  }

  /** Runs what was held back while the script stood still. */
  resume() {
    this.isPaused = false
    for (const work of this.waiting.splice(0)) work()
  }

  end() {
    this.isRunning = false
    for (const stop of this.timers.values()) stop()
    process.off('unhandledRejection', this.fail)
  }

  /** The value as the script's own: `instanceof` there knows no array, record or promise of ours. */
  given<Value>(value: Value): Value {
    const { Array: List, Object: Record } = this.global
    if (Array.isArray(value) && !(value instanceof List))
      return List.from(value, (one: unknown) => this.given(one))
    if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value
    return Record.fromEntries(List.from(Object.entries(value), (pair: unknown) => this.given(pair)))
  }

  /** A promise of the script's own for what native code does. */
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

  /** Runs what native code starts: after all that runs now. */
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
