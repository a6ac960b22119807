import { makeCall } from './call'
import { decrypt, decryptMembers } from './cipher'
import { findRestBreach, type Sent } from './contract'
import { BareList, envelope, Reply, type UploadedFile } from './define'
import { endpointName } from './endpointName'
import { HttpError, parseRecord, type Incoming } from './http'
import { withRollback } from './ledger'
import { respond } from './respond'
import type { Sandbox } from './sandbox'
import { isBoth } from './texts'
import { readToken } from './tokens'

async function readForm({ headers, body }: Incoming): Promise<UploadedFile[]> {
  const type = headers['content-type'] ?? ''
  const form = await new Response(new Uint8Array(body), { headers: { 'content-type': type } })
    .formData()
    .catch(() => {
      throw new HttpError(400, 'The body is not a multipart form')
    })
  // TypeScript sees React Native's `FormData` here, which isn't iterable. Node's is.
  const parts = [...(form as unknown as Iterable<[string, File | string]>)]
  const files = parts.map(([, value]) => value).filter((value) => typeof value !== 'string')
  return Promise.all(
    files.map(async (file) => ({
      name: file.name,
      type: file.type,
      bytes: new Uint8Array(await file.arrayBuffer()),
    })),
  )
}

/** Endpoints that can be called without a valid token. Uploads need none either. */
const open = ['ApplicationUser/GetPublicToken', 'ApplicationUser/RenewToken']

/** Serves the REST endpoints. */
export async function serveRest(sandbox: Sandbox, incoming: Incoming) {
  const { method, query, headers } = incoming
  const name = endpointName(incoming.path)
  const isForm = headers['content-type']?.startsWith('multipart/form-data')
  const files = isForm ? await readForm(incoming) : []
  const body = isForm ? {} : parseRecord(incoming.body)
  const token = readToken(headers.authorization, sandbox.state)
  const endpoint = sandbox.endpoints.get(`${method} ${name}`)

  const inQuery = isForm || method === 'GET'
  const sent = (inQuery ? query : endpoint?.isBare ? body : (body.requestObj ?? null)) as Sent
  const breach = !endpoint
    ? `There is no endpoint "${method} ${name}"`
    : sent === null
      ? 'the body must have a requestObj'
      : findRestBreach(endpoint.contract, sent)
  const params = decryptMembers(sent) as Record<string, string>
  const call = makeCall(sandbox, token, { params, headers, files })

  function work() {
    if (!token && !isForm && !open.includes(name))
      throw new HttpError(401, 'The token is not valid')
    return write(withRollback(() => endpoint!.answer(call)))
  }

  function write(result: unknown) {
    if (result instanceof BareList) return JSON.stringify(result.rows)
    const reply = result instanceof Reply ? result.members : envelope(result ?? null)
    const msg = isBoth(reply.msg) ? { msg: reply.msg[call.phoneLanguage] } : {}
    return JSON.stringify({ ...reply, ...msg })
  }

  const isUnencrypted = ([, value]: [string, unknown]) =>
    typeof value === 'string' && value !== '' && decrypt(value) === null
  return respond(
    sandbox,
    {
      api: 'rest',
      name,
      method,
      // The body as received, and also the parameters without the `requestObj` around them.
      params: { ...(inQuery ? {} : params), ...(decryptMembers(body) as Sent) },
      extras: null,
      loginLogs: null,
      query,
      headers,
      unencrypted: Object.entries(sent ?? {})
        .filter(isUnencrypted)
        .map(([name]) => name),
      breach,
    },
    { work, refused: ({ text }) => write(new Reply(envelope(null, text, false))) },
  )
}
