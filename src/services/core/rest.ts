import { done, type Answer } from './answer'
import { answerOf } from './answerOf'
import { openEnvelope } from './envelope'
import { httpClient, type Query, type RestEnvelope } from './httpClient'
import { anything, nothing, record, rows, Unreadable, type Read } from './read'
import { withToken } from './tokens'

type Send = () => Promise<Partial<RestEnvelope> | null>

const ask = <Data>(send: Send, read: Read<Data>) =>
  answerOf(async () => openEnvelope(await withToken(send), read))

/** Requests an endpoint whose reply has no envelope: the whole body is the data. */
export const getBare = <Data>(path: string, read: Read<Data>, query?: Query) =>
  answerOf(async () => done(read(await withToken(() => httpClient.get<unknown>(path, query)))))

export const get = <Data>(path: string, read: Read<Data>, query?: Query) =>
  ask(() => httpClient.get(path, query), read)

/** Posts an unwrapped body. For endpoints that expect it in `requestObj` use `CrudService.Create`. */
export const post = <Data>(path: string, body: unknown, read: Read<Data> = nothing as Read<Data>) =>
  ask(() => httpClient.post(path, body), read)

/**
 * For endpoints whose `data` is a second envelope, which has the actual result:
 * `innerAnswer(CrudService.Create('Registrations/UpdateIsSetPin', { requestId }, anything))`.
 */
export const innerAnswer = <Data = void>(
  call: Promise<Answer>,
  read: Read<Data> = nothing as Read<Data>,
) =>
  answerOf(async () => {
    const outer = await call
    return outer.outcome === 'done'
      ? openEnvelope(outer.data as Partial<RestEnvelope>, read)
      : outer
  })

/** Removes the blanks around all texts of a body. Requests to the bridge are trimmed by `trimForm`. */
export const trimTexts = <Body>(body: Body): Body =>
  JSON.parse(JSON.stringify(body), (_, value) => (typeof value === 'string' ? value.trim() : value))

type SortOptions = { sortingField?: string; sortDirections?: 'ascend' | 'descend' }

const listQuery = (
  { sortingField = 'Created', sortDirections = 'ascend' }: SortOptions = {},
  pageNumber = 0,
  pageSize = 1000,
  searchValue = '',
  selectorValue = '',
  isExport = false,
) => ({
  PageNumber: pageNumber,
  PageSize: pageSize,
  searchValue,
  sortingField,
  sortDirection: sortDirections,
  SelectorValue: selectorValue,
  IsExport: isExport,
  IsEnabled: 1,
})

/** The rows of a content list. */
export const items =
  <Row>(row: Read<Row>): Read<Row[]> =>
  (data) => {
    const { items: list } = record({ items: anything })(data)
    // Null is an empty list. A missing member makes the reply unreadable.
    if (list === undefined) throw new Unreadable('no items')
    return rows(row)(list)
  }

/** The content lists and records of the server. */
export const CrudService = {
  /** `CrudService.Get('Banners', banner)`: the rows that can be read. */
  Get: <Row>(entity: string, row: Read<Row>, ...list: Parameters<typeof listQuery>) =>
    get(`${entity}/Get`, items(row), listQuery(...list)),
  /** For paths that don't end in "/Get". `read` gets the whole data. */
  GetV2: <Data>(path: string, read: Read<Data>, ...list: Parameters<typeof listQuery>) =>
    get(path, read, listQuery(...list)),
  Create: <Data = void>(path: string, requestObj: unknown, read?: Read<Data>) =>
    post(path, { requestObj }, read),
  Update: <Data = void>(path: string, requestObj: unknown, read = nothing as Read<Data>) =>
    ask(() => httpClient.put(path, { requestObj }), read),
  Delete: <Data = void>(entity: string, requestObj: unknown, read = nothing as Read<Data>) =>
    ask(() => httpClient.delete(`${entity}/Delete`, { requestObj }), read),
}
