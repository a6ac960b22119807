import type { PhoneOs } from '../../scripts/buildPhone'
import { contractOf, type Contract } from './contracts'
import type { Engine, Work } from './engine'

/** The results of native methods and the values of constants, by the module's name and then by their own. */
export type Answers = Record<string, Record<string, unknown>>

/** Every call of a native module, such as `['ExpoCamera', 'takePicture', []]`. */
export type Call = [module: string, method: string, args: unknown[]]

type Options = {
  engine: Engine
  os: PhoneOs
  calls: Call[]
  /** `modules` are built with React Native's own API for native modules, `expo` with Expo's. */
  answers: { modules: Answers; expo: Answers }
}

/**
 * Provides the client with native modules that have exactly the methods of the installed packages. Calling a
 * missing method, or passing arguments that native code would reject, is an error as on a real phone.
 */
export function offerModules({ engine, os, calls, answers }: Options) {
  const offer = (
    kind: 'expo' | 'other',
    of: Answers,
    make: (name: string, contract: Contract, own: Record<string, unknown>) => object,
  ) => {
    const made = new Map<string, object | undefined>()
    const get = (_: object, name: string | symbol) => {
      if (typeof name !== 'string' || !of[name]) return undefined
      if (!made.has(name)) {
        const contract = contractOf(name, os, kind)
        made.set(name, contract && make(name, contract, of[name]))
      }
      return made.get(name)
    }
    return new Proxy({}, { get, has: () => true })
  }

  const methodsOf = (name: string, { methods }: Contract, own: Record<string, unknown>) =>
    Object.fromEntries(
      Object.entries(methods).map(([method, { answers: kind, faultOf }]) => {
        const refuse = (fault: string) => {
          engine.note(`${name}.${method}: ${fault}`)
          throw new engine.global.Error(`${name}.${method}: ${fault}`)
        }
        const call = (...args: unknown[]) => {
          calls.push([name, method, args])
          const fault = faultOf(args)
          if (fault) refuse(fault)
          const run = () => {
            if (method in own) return (own[method] as Work)(...(args as never[]))
            if (kind !== 'nothing') refuse('answers.ts has no answer')
          }
          return kind === 'promise' ? engine.promised(run) : engine.given(run())
        }
        return [method, call]
      }),
    )

  engine.global.nativeModuleProxy = offer('other', answers.modules, (name, contract, own) => {
    const module: Record<string, unknown> = methodsOf(name, contract, own)
    if (own.getConstants) module.getConstants = () => engine.given((own.getConstants as Work)())
    for (const event of contract.events) module[event] = () => engine.given({ remove() {} })
    return module
  })

  const classes = engine.run(`(() => {
    class EventEmitter { addListener() { return { remove() {} } } removeAllListeners() {} emit() {} }
    class NativeModule extends EventEmitter {}
    class SharedObject extends EventEmitter { release() {} }
    class SharedRef extends SharedObject {}
    return { EventEmitter, NativeModule, SharedObject, SharedRef }
  })()`)
  const promised = (work: () => unknown) => engine.promised(work)

  engine.global.expo = {
    ...classes,
    modules: offer('expo', answers.expo, (name, contract, own) => {
      const constants = contract.constants.filter((one) => one in own)
      const ofView = (method: string) => {
        const call = (...args: never[]) => {
          calls.push([name, method, args])
          return engine.promised(() => (own[method] as Work)(...args))
        }
        return [method, call]
      }
      const view = Object.fromEntries(contract.views.flatMap(({ methods }) => methods.map(ofView)))
      return Object.assign(new classes.NativeModule(), methodsOf(name, contract, own), {
        ...Object.fromEntries(constants.map((one) => [one, engine.given(own[one])])),
        ...(own.classes as MakeClasses | undefined)?.(classes, promised),
        ViewPrototypes: { [name]: view },
      })
    }),
    getViewConfig(name: string) {
      const [view] = contractOf(name, os, 'expo')!.views
      const events = view!.events.map((event) => [event, { registrationName: event }])
      return engine.given({
        validAttributes: Object.fromEntries(view!.props.map((prop) => [prop, true])),
        directEventTypes: Object.fromEntries(events),
      })
    },
    uuidv4: () => crypto.randomUUID(),
  }
}

/** Creates the classes that an Expo module exports. They extend Expo's base classes. */
export type MakeClasses = (
  from: { SharedObject: new () => object },
  promised: (work: () => unknown) => unknown,
) => object
