import { encrypt } from './cipher'
import { startSandbox } from './server'
import type { State } from './state'

export const demo = { number: '0790000001', password: 'Rudaza@123', pin: '2580' }

type Texts = Record<string, string>
type Flags = Record<string, boolean>

const seal = (record: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [
      name,
      typeof value === 'string' ? encrypt(value) : value,
    ]),
  )

/** Talks to a sandbox of its own as the client does, for tests of the services. */
export async function openTestClient(clientDir?: string) {
  const { url, close } = await startSandbox({ port: 0, clientDir })
  let token = ''

  async function send(method: string, address: string, body?: unknown, headers = {}) {
    const response = await fetch(`${url}/${address}`, {
      method,
      headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json', ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    })
    return response.json()
  }

  async function bridge(
    door: string,
    apiName: string,
    params: Texts,
    extras?: Flags,
    headers = {},
  ) {
    const requestObj = { method: 'POST', apiName, params: encrypt(JSON.stringify(params)), extras }
    const body = await send('POST', `api/MWBridge/${door}`, { requestObj }, headers)
    return body.data ? JSON.parse(body.data) : body
  }

  const client = {
    url,
    close,
    send,
    /** A service for the signed-in holder. By default the middleware supplies the PIN. */
    private: (name: string, params: Texts = {}, extras?: Flags, headers?: Texts) =>
      bridge('Private', name, params, extras ?? { isUserToken: true, isPin: true }, headers),
    public: (name: string, params: Texts = {}) => bridge('Public', name, params),
    get: (path: string) => send('GET', `api/${path}`),
    /** Posts a record with all its texts encrypted. */
    post: (path: string, record: Record<string, unknown> = {}) =>
      send('POST', `api/${path}`, { requestObj: seal(record) }),

    state: (): Promise<State> => send('GET', 'sandbox/state'),
    /** Back to the seed, on a phone that nobody has signed in on. */
    async reset() {
      await send('POST', 'sandbox/reset')
      token = (await client.post('ApplicationUser/GetPublicToken', { deviceID: 'a phone' })).data
    },
    codeOf: async (number: string) => (await client.state()).codes[number] ?? '',
    async proveNumber(MSISDN: string) {
      await client.public('SendRudazaVerificationCode', { MSISDN })
      const VerificationCode = await client.codeOf(MSISDN)
      await client.public('IsValidRudazaVerificationCode', { MSISDN, VerificationCode })
      return VerificationCode
    },
    async signIn({ number, password, pin } = demo) {
      const verificationCode = await client.proveNumber(number)
      const credentials = { walletID: number, password, pinCode: pin, verificationCode }
      const reply = await client.post('ApplicationUser/Login', credentials)
      token = reply.data?.token ?? token
      return reply
    },
    async renew() {
      const reply = await client.post('ApplicationUser/RenewToken')
      token = reply.data?.token ?? token
      return reply
    },
  }
  return client
}
