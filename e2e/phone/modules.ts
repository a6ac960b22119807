import type { PhoneOs } from '../../scripts/buildPhone'
import { contractOf, type Contract } from './contracts'
import type { Engine, Work } from './engine'

/** What native modules answer: by the module's name, then the method's or constant's. */
export type Answers = Record<string, Record<string, unknown>>

/** Every call of a native module, such as `['ExpoCamera', 'takePicture', []]`. */
export type Call = [module: string, method: string, args: unknown[]]

type Options = {
  engine: Engine
  os: PhoneOs
  calls: Call[]
  /** Modules of React Native's kind, and of Expo's. */
  answers: { modules: Answers; expo: Answers }
}

/**
 * Offers native modules to the script, exactly as the installed packages have them: another method, or
 * arguments that native code would refuse, are troubles here too.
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

/** The classes that a module of Expo's offers, made from Expo's own. */
export type MakeClasses = (
  from: { SharedObject: new () => object },
  promised: (work: () => unknown) => unknown,
) => object
