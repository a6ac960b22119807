import { globSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { FlowParser } from '@react-native/codegen/lib/parsers/flow/parser'
import { TypeScriptParser } from '@react-native/codegen/lib/parsers/typescript/parser'
import type { PhoneOs } from '../../scripts/buildPhone'

export type Method = {
  answers: 'promise' | 'value' | 'nothing'
  /** Returns why native code would reject the arguments, or undefined if they are valid. */
  faultOf: (args: unknown[]) => string | undefined
}

/** The interface of a native module on one platform, read from the source code of the installed package. */
export type Contract = {
  methods: Record<string, Method>
  events: string[]
  constants: string[]
  views: { props: string[]; events: string[]; methods: string[] }[]
}

const packages = join(__dirname, '../../node_modules')
const read = (...patterns: string[]) =>
  patterns
    .flatMap((pattern) => globSync(pattern, { cwd: packages }))
    .filter((file) => !file.includes('__'))
    .map((file) => ({ file, text: readFileSync(join(packages, file), 'utf8') }))
const allIn = (text: string, pattern: RegExp) =>
  [...text.matchAll(pattern)].map((match) => match[1]!)
const plain = (methods: Contract['methods'], events: string[] = []): Contract => ({
  methods,
  events,
  constants: [],
  views: [],
})

// ── React Native's own modules and those of newer packages have a spec in Flow or TypeScript.

type Type = {
  type: string
  name?: string
  typeAnnotation?: Type
  elementType?: Type
  returnTypeAnnotation?: Type
  params?: Member[]
  properties?: Member[]
}
type Member = { name: string; optional: boolean; typeAnnotation: Type }
type Aliases = Record<string, Type>
type Schema = { aliasMap: Aliases; spec: { methods: Member[]; eventEmitters: Member[] } }

const simple: Record<string, string> = {
  StringTypeAnnotation: 'string',
  BooleanTypeAnnotation: 'boolean',
  NumberTypeAnnotation: 'number',
  DoubleTypeAnnotation: 'number',
  FloatTypeAnnotation: 'number',
  Int32TypeAnnotation: 'number',
  FunctionTypeAnnotation: 'function',
  GenericObjectTypeAnnotation: 'object',
}

function faultIn(value: unknown, of: Type, aliases: Aliases, at: string): string | undefined {
  const wanted = simple[of.type]
  if (wanted && (typeof value !== wanted || value === null))
    return `${at} is no ${wanted}: ${JSON.stringify(value)}`
  switch (of.type) {
    case 'NullableTypeAnnotation':
      return value == null ? undefined : faultIn(value, of.typeAnnotation!, aliases, at)
    case 'TypeAliasTypeAnnotation':
      return faultIn(value, aliases[of.name!]!, aliases, at)
    case 'ArrayTypeAnnotation': {
      if (!Array.isArray(value)) return `${at} is no list: ${JSON.stringify(value)}`
      const { elementType } = of
      // Elements without a type in the spec may have any.
      if (!elementType || elementType.type === 'GenericObjectTypeAnnotation') return
      const faults = value.map((one, index) =>
        faultIn(one, elementType, aliases, `${at}[${index}]`),
      )
      return faults.find(Boolean)
    }
    case 'ObjectTypeAnnotation':
      return (
        of
          // Some specs write a map with any keys as `{string: string}`, so `string` is no property.
          .properties!.filter(({ name }) => name !== 'string')
          .map(({ name, optional, typeAnnotation }) => {
            const member = (value as Record<string, unknown> | null)?.[name]
            if (optional && member == null) return
            return faultIn(member, typeAnnotation, aliases, `${at}.${name}`)
          })
          .find(Boolean)
      )
  }
}

function specMethod({ typeAnnotation }: Member, aliases: Aliases): Method {
  const type = typeAnnotation.typeAnnotation ?? typeAnnotation
  const returned = type.returnTypeAnnotation!.type
  const kinds = { PromiseTypeAnnotation: 'promise', VoidTypeAnnotation: 'nothing' } as const
  return {
    answers: kinds[returned as keyof typeof kinds] ?? 'value',
    faultOf(args) {
      const params = type.params!
      if (args.length > params.length) return `${args.length} arguments instead of ${params.length}`
      return params
        .map(({ name, optional, typeAnnotation: of }, index) =>
          optional && args[index] === undefined
            ? undefined
            : faultIn(args[index], of, aliases, name),
        )
        .find(Boolean)
    },
  }
}

const SPEC = /TurboModuleRegistry\s*\.?\s*get(?:Enforcing)?<[^>]*>\(\s*['"]([^'"]+)/
const specs = Map.groupBy(
  read(
    'react-native/{src/private,Libraries}/**/*Native*.js',
    'react-native-*/src/**/Native*.ts',
    '@react-native-*/*/src/**/Native*.{ts,js}',
  ),
  ({ text }) => SPEC.exec(text)?.[1],
)

function ofSpec(name: string, os: PhoneOs): Contract | undefined {
  const files = specs.get(name)
  const foreign = os === 'ios' ? /Android\.\w+$/ : /IOS\.\w+$/
  const source = files?.find(({ file }) => !foreign.test(file)) ?? files?.[0]
  if (!source) return
  const parser = source.file.endsWith('.ts') ? new TypeScriptParser() : new FlowParser()
  const [schema] = Object.values(parser.parseFile(join(packages, source.file)).modules)
  const { aliasMap, spec } = schema as unknown as Schema
  const methods = spec.methods.map((member) => [member.name, specMethod(member, aliasMap)])
  return plain(
    Object.fromEntries(methods),
    spec.eventEmitters.map((member) => member.name),
  )
}

// ── Older packages have no spec. Their methods are read from the native code, without the arguments.

const exported = {
  android: /@ReactMethod[^]*?\b(?:void|fun)\s+(\w+)\s*\(/g,
  ios: /RCT_(?:EXPORT|REMAP)_METHOD\(\s*(\w+)/g,
}
const older = read(
  '{react-native-*,@react-native-*/*,jail-monkey}/{android,ios}/**/*.{java,kt,m,mm}',
)

function ofOlder(name: string, os: PhoneOs): Contract | undefined {
  const isNamed = new RegExp(
    os === 'ios' ? `@implementation ${name}\\b|RCT_EXPORT_MODULE\\(${name}\\)` : `"${name}"`,
  )
  const methods = older
    .filter(({ file, text }) => file.includes(`/${os}/`) && isNamed.test(text))
    .flatMap(({ text }) => allIn(text, exported[os]))
  if (!methods.length) return
  const method: Method = { answers: 'promise', faultOf: () => undefined }
  return plain(Object.fromEntries(methods.map((one) => [one, method])))
}

// ── Expo modules declare their methods, constants and views in Kotlin and Swift.

const GENERIC = '(?:<[\\w<>?, ]+>)?'
const expoSources = globSync('{*,@*/*}/expo-module.config.json', { cwd: packages })
  .flatMap((file) => read(file.replace(/[^/]*$/, '{android,ios}/**/*Module*.{kt,swift}')))
  .filter(({ text }) => /ModuleDefinition|@ExpoModule/.test(text))

function nameOf(text: string) {
  const [, marked, given, constant] =
    /@ExpoModule\("(\w+)"\)|\bName\((?:"(\w+)"|(\w+))\)/.exec(text) ?? []
  return marked ?? given ?? new RegExp(`\\b${constant} = "(\\w+)"`).exec(text)?.[1]
}

const fits: [RegExp, (value: unknown) => boolean][] = [
  [/\?$/, () => true],
  [/^String/, (value) => typeof value === 'string'],
  [/^Bool/, (value) => typeof value === 'boolean'],
  [/^(Int|Double|Float|Long)/, (value) => typeof value === 'number'],
  [/Options$/, (value) => typeof value === 'object' && value !== null],
]

/** `head` is the list of parameters in Kotlin or Swift, such as `key: String, options: Options?`. */
function expoMethod(isAsync: boolean, head: string): Method {
  const params = head
    // Removes type parameters. The second time removes those that contained others.
    .replace(/<[^<>]*>/g, '')
    .replace(/<[^<>]*>/g, '')
    .split(',')
    .map((one) => one.split(':')[1]?.trim() ?? '')
    .filter((type) => type && type !== 'Promise')
  const least = params.filter((type) => !type.endsWith('?')).length
  return {
    answers: isAsync ? 'promise' : 'value',
    faultOf(args) {
      if (args.length > params.length || args.length < least)
        return `${args.length} arguments for (${params})`
      const wrong = params.findIndex(
        (type, index) => !(fits.find(([of]) => of.test(type))?.[1](args[index]) ?? true),
      )
      return wrong < 0 ? undefined : `${JSON.stringify(args[wrong])} is no ${params[wrong]}`
    },
  }
}

/** Finds the blocks of a module's definition that begin with a word, such as `View(…) { … }`. */
function blocksOf(text: string, word: string) {
  const heads = text.matchAll(new RegExp(`\\b${word}${GENERIC}\\([^\\n]*?\\)\\s*\\{`, 'g'))
  return [...heads].map(({ index, 0: head }) => {
    let depth = 1
    let end = index + head.length
    while (depth && end < text.length) depth += { '{': 1, '}': -1 }[text[end++]!] ?? 0
    return text.slice(index, end)
  })
}

function viewOf(view: string, module: string) {
  const events = allIn(view, /Events\(([^)]*)\)/g).flatMap((list) => {
    if (list.includes('"')) return allIn(list, /"(\w+)"/g)
    // The list of events is defined in a constant.
    const constant = new RegExp(`${list.replace('*', '')}\\s*=[^\\[(]*([^\\])]*)`).exec(module)
    return allIn(constant?.[1] ?? '', /"(\w+)"/g)
  })
  return {
    events,
    props: allIn(view, new RegExp(`Prop${GENERIC}\\("(\\w+)"`, 'g')),
    methods: allIn(view, /(?:Async)?Function\("(\w+)"/g),
  }
}

const declared = new RegExp(
  `\\b(Async)?Function${GENERIC}\\("(\\w+)"(?:\\)|,)\\s*(?:Coroutine\\s*)?\\{?\\s*(?:([^{}()]*?)->|\\(([^)]*)\\))?`,
  'g',
)
const marked =
  /@JS(?:\([^)]*\))?\s+(?:@[\w:]+(?:\([^)]*\))?\s+)*((?:\w+\s+)*?)(?:func?)\s+(\w+)\(([^)]*)\)(\s*async)?/g

function ofExpo(name: string, os: PhoneOs): Contract | undefined {
  const source = expoSources.find(
    ({ file, text }) => file.includes(`/${os}/`) && nameOf(text) === name,
  )
  if (!source) return
  const views = blocksOf(source.text, 'View')
  const own = [...views, ...blocksOf(source.text, 'Class')].reduce(
    (left, part) => left.replace(part, ''),
    source.text,
  )
  const methods: Contract['methods'] = {}
  for (const [, isAsync, method, kotlin, swift] of own.matchAll(declared))
    methods[method!] = expoMethod(!!isAsync, kotlin ?? swift ?? '')
  for (const [, flags, method, list, isAsync] of own.matchAll(marked))
    methods[method!] = expoMethod(!!isAsync || flags!.includes('suspend'), list!)
  return {
    methods,
    events: [],
    constants: [
      ...allIn(own, new RegExp(`\\b(?:Constant|Property)${GENERIC}\\("(\\w+)"`, 'g')),
      ...allIn(own, /@JS\s+(?:@[\w:]+(?:\([^)]*\))?\s+)*(?:va[rl]|let)\s+(\w+)/g),
    ],
    views: views.map((view) => viewOf(view, source.text)),
  }
}

const known = new Map<string, Contract | undefined>()

/** Returns a module's interface, or undefined if the platform doesn't have the module. */
export function contractOf(name: string, os: PhoneOs, kind: 'expo' | 'other') {
  const key = `${kind} ${os} ${name}`
  if (!known.has(key))
    known.set(key, kind === 'expo' ? ofExpo(name, os) : (ofSpec(name, os) ?? ofOlder(name, os)))
  return known.get(key)
}
