import { httpClient, type RestEnvelope } from './httpClient'

type SortOptions = { sortingField?: string; sortDirections?: 'ascend' | 'descend' }
export type EntityList<Row> = RestEnvelope<{ items: Row[] }>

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

/** The content lists and records of the server. */
export const CrudService = {
  Get: <Row>(entity: string, ...list: Parameters<typeof listQuery>) =>
    httpClient.get<EntityList<Row>>(`${entity}/Get`, listQuery(...list)),
  GetV2: <Row>(path: string, ...list: Parameters<typeof listQuery>) =>
    httpClient.get<EntityList<Row>>(path, listQuery(...list)),
  Create: <Data = unknown>(path: string, record: unknown) =>
    httpClient.post<RestEnvelope<Data>>(path, { requestObj: record }),
  Update: <Data = unknown>(path: string, record: unknown) =>
    httpClient.put<RestEnvelope<Data>>(path, { requestObj: record }),
  Delete: <Data = unknown>(entity: string, record: unknown) =>
    httpClient.delete<RestEnvelope<Data>>(`${entity}/Delete`, { requestObj: record }),
}
