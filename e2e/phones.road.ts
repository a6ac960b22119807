import { peopleOf } from '../sandbox/people'
import { scanCard, showFace } from './captures'
import { onPhones } from './everywhere'
import { expect, road } from './road'
import { choosePin, enterCode, enterNumber, enterPassword, proveIdentity, signIn } from './signIn'

// In the browser, other roads cover these flows with real pictures.

onPhones('a wallet is opened with a card and a face', async ({ start, sandbox }) => {
  road.slow()
  const number = '0791112233'
  const holder = await start()
  await holder.tap('Get Started')
  await holder.tap(/^Agree With All/)
  await holder.tap(/Dive In/)
  await holder.type('Phone Number', number)
  await holder.tap('Send Code')
  await enterCode(holder, sandbox, number)
  await holder.type('Password', 'Wallet-2027')
  await holder.tap('Create')
  await holder.choose('Nationality', 'Jordan')
  await holder.choose('ID type', 'National Number')
  await holder.tap('Scan ID')
  const rana = peopleOf(await sandbox.state())[0]!
  await scanCard(holder, rana, async () => {
    await holder.see(/^Hold the card/)
    // Development builds keep the screen on everywhere, under a name of their own.
    const kept = holder.phone.calls.filter(([module]) => module === 'ExpoKeepAwake')
    expect(kept).toContainEqual([
      expect.anything(),
      'activate',
      [expect.not.stringMatching('Expo')],
    ])
    await holder.leave(1000)
  })
  await showFace(holder)
  const prompts = ['Move Your Face To Right', 'Move Your Face To Left', 'Blink Your Eyes']
  const said = ['Does this look good?', ...prompts, 'Please Smile']
  const question = 'Are you happy with the photo quality?'
  expect(holder.heard()).toEqual(expect.arrayContaining([...said, question]))
  expect(holder.heard()).toContainEqual(expect.stringMatching(/^Back of your National ID/))

  await holder.see(rana.name.english)
  await holder.tap('Confirm')
  await expect
    .poll(() => holder.read('Set street location on the map'))
    .toBe('Rainbow Street, Amman, Jordan')
  await holder.type('Building number', '12')
  await holder.type('Apartment number', '3')
  await holder.tap('Next')
  await holder.choose('What is the nature of your work', 'Education')
  await holder.type('Name of company you work in', 'Jubeiha School')
  await holder.type('Job title', 'Teacher')
  await holder.choose('Work address - city', 'Amman')
  await holder.type('Work address -  street', 'Queen Rania Street')
  await holder.type('Work address - building number', '7')
  await holder.tap('Next')
  await holder.type('Gross monthly income (JOD)', '650')
  await holder.tap('Next')
  await holder.choose('What led you to Rudaza', 'Salary')
  await holder.tap(/^I (agree|have read|confirm|declare)/i)
  await holder.tap('Next')
  await enterCode(holder, sandbox, number)
  const refusal = { Response: -1, Msg: 'This PIN is too easy' }
  await sandbox.rule({ name: 'VQ_ConfirmSetPIN', reply: refusal })
  await holder.type('Code, 4 digits', '1990')
  await holder.tap('Create')
  await holder.see(refusal.Msg)
  await holder.tap('Done')
  await holder.type('Code, 4 digits', '7391')
  await holder.tap('Create')
  await holder.see('Completed successfully')
  await holder.tap('Done')
  await holder.see('Home')
})

onPhones('personal data is updated with a card and a face', async ({ start, sandbox }) => {
  const number = '0790000018'
  await sandbox.patch({ wallets: { [number]: { kyc: { asked: ['idenCard', 'TAKESELFI'] } } } })
  const { wallets } = await sandbox.state()
  const person = peopleOf(await sandbox.state()).find(
    ({ nationalId }) => nationalId === wallets[number]!.nationalId,
  )!
  const holder = await start()
  await signIn(holder, sandbox, number)
  await holder.tap('Update Now')
  await holder.tap(/^I Agree to/)
  await holder.tap('Start Update')
  await holder.tap('Next')
  await scanCard(holder, person)
  await showFace(holder)
  await holder.see('Confirm Your Information')
  await holder.see(person.name.english)
  await holder.tap(/^(Next|Confirm)$/)
  await holder.see('Success')
  const { sent } = (await sandbox.state()).wallets[number]!.kyc
  expect(sent).toMatchObject({ documentNumber: person.documentNumber })
})

onPhones('a new PIN is set, and a bill paid with it', async ({ start, sandbox }) => {
  const number = '0790000003'
  const holder = await start()
  await enterNumber(holder, number)
  await enterPassword(holder)
  await proveIdentity(holder, number)
  // The boxes keep the focus under the message.
  await holder.type('Code, 5 digits', '00000')
  await holder.tap('Done')
  await enterCode(holder, sandbox, number)
  await holder.tap('Forgot your PIN?')
  await proveIdentity(holder, number)
  await enterCode(holder, sandbox, number)
  await choosePin(holder, '4826')
  await holder.see('PIN Code successfully changed')
  await holder.tap('Done')

  await holder.tap('Pay bills')
  for (const name of ['E-fawateercom', 'Phone and internet', 'Barq Fibre', 'Fibre subscription'])
    await holder.tap(name)
  await holder.type('Billing number', '064651230')
  await holder.tap('Inquiry')
  await holder.tap('Pay')
  await holder.tap('PIN Code')
  for (const key of '4826') await holder.tap(key)
  await holder.see('Success')
  const [paid] = (await sandbox.state()).wallets[number]!.transactions
  expect(paid!.party).toBe('064651230')
})
