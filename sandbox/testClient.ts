import { encrypt } from './cipher'
import type { Contract } from './contract'
import { Sandbox } from './sandbox'
import { startSandbox } from './server'
import type { State } from './state'

export const demo = { number: '0790000001', password: 'Rudaza@123', pin: '2580' }

type Texts = Record<string, string>
type Flags = Record<string, boolean>

const { services, endpoints } = new Sandbox(() => {})

/** Adds the missing required parameters, in the order of the contract. */
function complete(contract: Contract | undefined, given: Texts): Texts {
  const members = contract?.members.filter(({ name, isOptional }) => !isOptional || name in given)
  const usual = members?.map(({ name, values }) => [name, given[name] ?? values?.[0] ?? ''])
  return { ...Object.fromEntries(usual ?? []), ...given }
}

/** The flags of a call. They ask the middleware to add the credential, unless the parameters have one. */
function flagsOf(contract: Contract | undefined, given: Texts): Flags {
  const { flags = 'T', members = [] } = contract ?? {}
  const isLeft = (name: string) =>
    !given[name] && members.some((row) => row.isCredential && row.name === name)
  return {
    isUserToken: flags.includes('T'),
    isLanguageID: flags.includes('L'),
    isPassword: flags.includes('P') || isLeft('Password'),
    isPin: flags.includes('N') || isLeft('PIN'),
    isUserPIN: flags.includes('U') || isLeft('UserPIN'),
  }
}

/** Completes the parameters and encrypts those that the contract marks as encrypted. */
function sealed(contract: Contract | undefined, given: Record<string, unknown>) {
  const record: Record<string, unknown> = complete(contract, given as Texts)
  for (const { name, open } of contract?.members ?? [])
    if (open && typeof record[name] === 'string') record[name] = encrypt(record[name])
  return record
}

/** Starts a sandbox and calls it like the client does. For tests of the services. */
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

  async function bridge(api: string, apiName: string, params: Texts, extras?: Flags, headers = {}) {
    const requestObj = { method: 'POST', apiName, params: encrypt(JSON.stringify(params)), extras }
    const body = await send('POST', `api/MWBridge/${api}`, { requestObj }, headers)
    return body.data ? JSON.parse(body.data) : body
  }

  const client = {
    url,
    close,
    send,
    /** Calls a service for the signed-in holder. Missing required parameters are added. */
    private(name: string, params: Texts = {}, extras: Flags = {}, headers?: Texts) {
      const contract = services.private.get(name)?.contract
      const flags = { ...flagsOf(contract, params), ...extras }
      return bridge('Private', name, complete(contract, params), flags, headers)
    },
    public: (name: string, params: Texts = {}) =>
      bridge('Public', name, complete(services.public.get(name)?.contract, params)),
    get(path: string, query: Texts = {}) {
      const asked = sealed(endpoints.get(`GET ${path}`)?.contract, query) as Texts
      return send('GET', `api/${path}?${new URLSearchParams(asked)}`)
    },
    post(path: string, record: Record<string, unknown> = {}) {
      const { contract, isBare } = endpoints.get(`POST ${path}`) ?? {}
      const body = sealed(contract, record)
      return send('POST', `api/${path}`, isBare ? body : { requestObj: body })
    },

    state: (): Promise<State> => send('GET', 'sandbox/state'),
    /** Resets the state and signs out. */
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
