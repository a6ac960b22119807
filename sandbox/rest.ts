import { makeCall } from './call'
import { decrypt, decryptMembers } from './cipher'
import { findRestBreach, type Sent } from './contract'
import { BareList, envelope, Reply, type UploadedFile } from './define'
import { endpointName } from './endpointName'
import { HttpError, parseRecord, type Incoming } from './http'
import { settle } from './ledger'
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
  // The types of the phone's own FormData, which can't be listed, stand for Node's.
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

/** What a client without a valid token may call; files come without one too. */
const open = ['ApplicationUser/GetPublicToken', 'ApplicationUser/RenewToken']

/** The plain endpoints beside the bridge. */
export async function serveRest(sandbox: Sandbox, incoming: Incoming) {
  const { method, query, headers } = incoming
  const name = endpointName(incoming.path)
  const isForm = headers['content-type']?.startsWith('multipart/form-data')
  const files = isForm ? await readForm(incoming) : []
  const body = isForm ? {} : parseRecord(incoming.body)
  const token = readToken(headers.authorization)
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
    return write(settle(() => endpoint!.answer(call)))
  }

  function write(result: unknown) {
    if (result instanceof BareList) return JSON.stringify(result.rows)
    const reply = result instanceof Reply ? result.members : envelope(result ?? null)
    const msg = isBoth(reply.msg) ? { msg: reply.msg[call.phoneLanguage] } : {}
    return JSON.stringify({ ...reply, ...msg })
  }

  const isInClear = ([, value]: [string, unknown]) =>
    typeof value === 'string' && value !== '' && decrypt(value) === null
  return respond(
    sandbox,
    {
      door: 'rest',
      name,
      method,
      // The body as it came; what an endpoint wants wrapped can be read without the wrapping too.
      params: { ...(inQuery ? {} : params), ...(decryptMembers(body) as Sent) },
      extras: null,
      loginLogs: null,
      query,
      headers,
      inClear: Object.entries(sent ?? {})
        .filter(isInClear)
        .map(([name]) => name),
      breach,
    },
    { work, refused: ({ text }) => write(new Reply(envelope(null, text, false))) },
  )
}
