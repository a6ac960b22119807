import { isAccepted, type MWResponse } from '../services/bridge'
import type { EntityList } from '../services/CrudService'
import type { RestEnvelope } from '../services/httpClient'

/** What a list receives from a service's reply, also from a refusal that carries rows. */
export const rowsOf = <Row>(reply: MWResponse<Row[]> | null): Row[] =>
  Array.isArray(reply?.Data) ? reply.Data : []

/** The same, with nothing from a refusal. */
export const acceptedRowsOf = <Row>(reply: MWResponse<Row[]> | null) =>
  isAccepted(reply) ? rowsOf(reply) : []

/** A whole reply, for screens that also read `Response` and `Msg`. */
export const replyOf = <Data>(reply: MWResponse<Data> | null): Partial<MWResponse<Data>> =>
  reply ?? {}

/** The rows of a content list; a refused query has none. */
export const itemsOf = <Row>(envelope: EntityList<Row>): Row[] =>
  (envelope?.succeeded && envelope.data?.items) || []

/** The content of a REST reply, or `none` when it was refused. */
export const contentOf = <Data>(envelope: RestEnvelope<Data | null>, none: Data): Data =>
  (envelope?.succeeded && envelope.data) || none
