type Params = object | undefined

/** The original values, by the empty objects that replace them in routes. */
const replaced = new WeakMap<object, unknown>()

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null
const isFunction = (value: unknown) => typeof value === 'function'
const hasFunctions = (value: unknown) =>
  isFunction(value) || (isObject(value) && Object.values(value).some(isFunction))

const mapValues = (params: Params, map: (value: unknown, name: string) => unknown) =>
  params &&
  Object.fromEntries(Object.entries(params).map(([name, value]) => [name, map(value, name)]))

/**
 * The navigator requires route parameters to be serialisable. Parameters that are or contain functions, such
 * as callbacks, are replaced by empty objects. The WeakMap drops the originals together with the route.
 */
export const replaceFunctions = (params: Params): Params =>
  mapValues(params, (value, name) => {
    // The parameters of a nested screen.
    if (name === 'params' && isObject(value)) return replaceFunctions(value)
    if (!hasFunctions(value)) return value
    const token = {}
    replaced.set(token, value)
    return token
  })

/** Undoes `replaceFunctions`, for the screen that receives the parameters. */
export const restoreFunctions = (params: Params): Params =>
  mapValues(params, (value) =>
    isObject(value) && replaced.has(value) ? replaced.get(value) : value,
  )
