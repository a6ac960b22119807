import { beforeAll, expect, test, vi } from 'vitest'
import { answerDirectly } from '../../sandbox/answerDirectly'
import { Sandbox } from '../../sandbox/sandbox'
import { seededRandom } from '../../sandbox/seededRandom'
import { demo } from '../../sandbox/testClient'
import { loadAllTexts } from '../i18n'
import { navigationRef } from '../navigation/navigationRef'
import { GetPublicToken } from '../services/core/tokens'
import { ChangePasswords, ForgetPinCode, UpdatePinCode } from '../services/credentialServices'
import { ForgetPassword } from '../services/loginServices'
import { isTerminationPending } from '../services/termination'
import { storedCredentials } from './credentials'
import { tryTyped, withPin } from './holderPin'
import { logIn } from './logIn'
import { resetLoginData } from './logOut'
import { replaceCredential } from './replaceCredential'

// Encryption would take most of the test's time.
vi.mock('../store/sealedStore', () => ({
  sealedStore: () => ({ get: async () => null, set: async () => {} }),
}))

const { number: ME } = demo
const sandbox = new Sandbox(() => {})
const me = () => sandbox.state.wallets[ME]!
const { seed, chance, pick } = seededRandom()

const ROUNDS = Number(process.env.ROUNDS ?? 60)

/** What happens to the next calls that carry a credential. A late one arrives before the next step. */
let faults: ('fine' | 'lost' | 'unanswered' | 'late' | 'closed')[] = []
let lateCalls: (() => Promise<unknown>)[] = []
let closeClient = () => {}

vi.stubGlobal('fetch', async (address: string, init: RequestInit) => {
  const deliver = () => answerDirectly(sandbox, address, init)
  const hasCredential = /Login|PinCode|Password|Terminate/.test(address + String(init.body))
  const fault = (hasCredential && faults.shift()) || 'fine'
  if (fault === 'late') lateCalls.push(deliver)
  if (fault === 'late' || fault === 'lost') throw new TypeError('no connection')
  const answer = await deliver()
  if (fault === 'unanswered') throw new TypeError('no connection')
  if (fault === 'fine') return answer
  closeClient()
  return new Promise(() => {})
})

beforeAll(async () => {
  await loadAllTexts()
  vi.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  vi.spyOn(navigationRef, 'dispatch').mockReturnValue()
})

/** Signs in on a new phone. */
async function signIn() {
  await resetLoginData()
  await GetPublicToken()
  sandbox.state.provenCodes[ME] = ['12345']
  const { pin: pinCode, password } = me()
  await logIn(vi.fn(), { credentials: { lastOTP: '12345', pinCode, password, walletID: ME } })
}
const isSignedIn = async () => (await storedCredentials()).walletID === ME
/** Enters a new SMS code and the PIN, where the client asks for them. */
async function proveAgain() {
  const { walletID, pinCode } = await storedCredentials()
  if (!walletID || pinCode) return
  sandbox.state.provenCodes[ME] = ['54321']
  await logIn(vi.fn(), { credentials: { lastOTP: '54321', pinCode: me().pin } })
}

const askWithPin = () => withPin((pin) => isTerminationPending({ WalletID: ME, pin }))

/** Types a PIN where one is asked for, and does what it was asked for. */
async function usePin(pin: string) {
  const result = await tryTyped('pinCode', pin)
  if (result !== 'right') return result
  const { outcome } = await askWithPin()
  return { done: 'right', refused: 'wrong', unknown: 'unknown' }[outcome]
}

async function replacePin(
  change: (newPin: string) => ReturnType<typeof UpdatePinCode>,
  old?: string,
) {
  const pinCode = pick(['1379', '2468', '8642', '9753'])
  const { outcome } = await replaceCredential('pinCode', pinCode, () => change(pinCode), old)
  if (outcome === 'done') await logIn(vi.fn(), { credentials: { pinCode } })
}

function replacePassword(
  change: (form: { UserName: string; NewPassword: string }) => ReturnType<typeof ForgetPassword>,
  old?: string,
) {
  const NewPassword = pick(['Other@456', 'Third@789', 'Fourth@012'])
  return replaceCredential(
    'password',
    NewPassword,
    () => change({ UserName: ME, NewPassword }),
    old,
  )
}

/** What a holder does besides paying. `typed` is the PIN as they remember it. */
const deeds: ((typed: string) => unknown)[] = [
  () => askWithPin(),
  (oldPin) => replacePin((newPin) => UpdatePinCode({ newPin, oldPin }), oldPin),
  () => {
    sandbox.state.sentCodes[ME] = { pin: { code: '4321', tries: 5 } }
    return replacePin((newPin) => ForgetPinCode({ newPin, OTP: '4321' }))
  },
  () => {
    const oldPassword = me().password
    return replacePassword((form) => ChangePasswords({ ...form, oldPassword }), oldPassword)
  },
  () => {
    sandbox.state.sentCodes[ME] = { number: { code: '54321', tries: 5 } }
    return replacePassword((form) => ForgetPassword({ ...form, VerificationCode: '54321' }))
  },
  // On another phone.
  () => Object.assign(me(), { pin: pick(['1593', '7531']), wrongPins: 0 }),
]

function someFaults() {
  // Both in one step may sign the holder out, which does no harm.
  const rare = pick(['late', 'closed'] as const)
  const length = pick([0, 0, 2, 4])
  return Array.from({ length }, () => pick(['fine', 'fine', 'lost', 'unanswered', rare] as const))
}

async function deliverLateCalls() {
  for (const deliver of lateCalls.splice(0)) await deliver()
}

/** Runs a step until it ends or the client is closed. */
async function play<Result>(step: () => Result, withFaults = someFaults()) {
  faults = withFaults
  const closed = new Promise<'closed'>((resolve) => {
    closeClient = () => resolve('closed')
  })
  const result = await Promise.race([step(), closed])
  faults = []
  return result
}

test.each([
  ['knows the PIN', 0],
  ['often mistypes it', 0.3],
])('a holder who %s is never locked out', async (_, mistakes) => {
  for (let round = 1; round <= ROUNDS; round++) {
    seed(round)
    sandbox.reset()
    lateCalls = []
    await signIn()
    let earlier = me().pin
    for (let turn = 0; turn < 8; turn++) {
      await deliverLateCalls()
      const { pin } = me()
      const typed = chance(mistakes) ? pick([earlier, '1111', '1112']) : pin
      const pays = chance(0.5)
      const deed = pick(deeds)
      const seen = await play(() => (pays ? usePin(typed) : deed(typed)))
      if (me().pin !== pin) earlier = pin
      const at = { round, turn, deed: pays ? 'pay' : deeds.indexOf(deed) }
      expect({ ...at, status: me().status }).toEqual({ ...at, status: 'active' })
      if (typed === pin) expect({ ...at, seen }).not.toEqual({ ...at, seen: 'wrong' })
      await proveAgain()
      if (!(await isSignedIn())) await signIn()
    }
    await deliverLateCalls()
    // The first one may tell that the PIN was changed meanwhile.
    await play(() => usePin(me().pin), [])
    await proveAgain()
    if (!(await isSignedIn())) await signIn()
    const seen = await play(() => usePin(me().pin), [])
    expect({ round, seen }).toEqual({ round, seen: 'right' })
  }
})

test('nobody gets in by guessing, and the wallet is not blocked', async () => {
  for (let round = 1; round <= ROUNDS; round++) {
    seed(round)
    sandbox.reset()
    await signIn()
    let guesses = 0
    while (await isSignedIn()) {
      const seen = await play(() => usePin(String(1000 + guesses++)))
      expect({ round, seen }).not.toEqual({ round, seen: 'right' })
    }
    expect({ round, guesses: guesses <= 6, status: me().status }).toEqual({
      round,
      guesses: true,
      status: 'active',
    })
  }
})
