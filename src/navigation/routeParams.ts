type Params = object | undefined

const given = new WeakMap<object, unknown>()

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null
const isFunction = (value: unknown) => typeof value === 'function'
const hasFunctions = (value: unknown) =>
  isFunction(value) || (isObject(value) && Object.values(value).some(isFunction))

const mapValues = (params: Params, map: (value: unknown, name: string) => unknown) =>
  params &&
  Object.fromEntries(Object.entries(params).map(([name, value]) => [name, map(value, name)]))

/**
 * Routes are plain data, as the navigator asks. A function that a screen is opened with, such as one that
 * takes its result, is kept here for as long as the route holds the empty object that stands for it.
 */
export const asData = (params: Params): Params =>
  mapValues(params, (value, name) => {
    // Those of a screen inside the stack that is opened.
    if (name === 'params' && isObject(value)) return asData(value)
    if (!hasFunctions(value)) return value
    const token = {}
    given.set(token, value)
    return token
  })

/** What the screen was opened with. */
export const asGiven = (params: Params): Params =>
  mapValues(params, (value) => (isObject(value) && given.has(value) ? given.get(value) : value))
