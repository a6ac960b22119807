type Leaf = string | number | boolean | null | undefined | readonly unknown[]

/** The paths of a record's values, including those of nested records: "city", "address.city". */
export type Path<T> = {
  [Name in keyof T & string]: NonNullable<T[Name]> extends Leaf
    ? Name
    : Name | `${Name}.${Path<NonNullable<T[Name]>>}`
}[keyof T & string]

/** The type of the value at this path. */
export type At<T, Name extends string> = Name extends keyof T
  ? T[Name]
  : Name extends `${infer Group}.${infer Rest}`
    ? Group extends keyof T
      ? At<NonNullable<T[Group]>, Rest>
      : never
    : never

type Tree = Record<string, unknown>

export const readPath = (record: object, path: string): unknown =>
  path.split('.').reduce<unknown>((value, name) => (value as Tree | undefined)?.[name], record)

/** Returns a copy of the record with another value at this path. */
export function writePath<T extends object>(record: T, path: string, value: unknown): T {
  const [name = '', ...rest] = path.split('.')
  const group = (record as Tree)[name] ?? {}
  return { ...record, [name]: rest.length ? writePath(group, rest.join('.'), value) : value }
}
