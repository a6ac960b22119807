import { onPhones } from './everywhere'
import type { PhoneHolder } from './phone/phoneHolder'
import { road, withScreenshots } from './road'
import { samplesOf } from './routeSamples'
import { signIn } from './signIn'

/** This screen throws unless an update of personal data asks for photos of documents. */
const NEEDS_UPDATE = 'DocumentsReaderKYC'

/** Some of these screens sign the holder out, so they are opened last. */
const signsOut = /^(Registration|Resubmission|Login|OnBoard|Boarding|Intro|Waller|Set|Verif|Splash)/

onPhones('every page opens', async ({ os, start, sandbox }) => {
  road.setTimeout(600_000)
  // Screenshots are taken in both languages. Without them, one language for each phone saves time.
  const languages = withScreenshots
    ? (['en', 'ar'] as const)
    : ([os === 'ios' ? 'ar' : 'en'] as const)
  // The demo wallet has a prepaid card only. The screens of credit cards need one too.
  const { creditCards } = (await sandbox.state()).wallets['0790000002']!
  await sandbox.patch({ wallets: { '0790000001': { creditCards } } })
  for (const language of languages) {
    // The screen "EligibleCards" sends answers of the screens before it, which are empty here.
    const holder = await start({ language, expected: [/^VQ_CC_GetEligibleCardsInfo/] })
    await signIn(holder, sandbox)
    await holder.see(/^(Home|الرئيسية)$/)
    await openAll(holder, language, await samplesOf(holder.phone, sandbox))
  }
})

async function openAll(
  holder: PhoneHolder,
  language: string,
  samples: Partial<Record<string, object>>,
) {
  const { phone } = holder
  const { troubles } = phone.engine
  const { navigationRef } = phone.navigation()
  const [home] = navigationRef.getRootState().routes as [{ name: string }]

  const open = async (name: string, screen?: string) => {
    const earlier = troubles.length
    const given = samples[screen ?? name]
    const page = { name, params: screen ? { screen, params: given } : given }
    const routes = name === home.name ? [page] : [home, page]
    navigationRef.reset(phone.engine.given({ index: routes.length - 1, routes }))
    await phone.settle()
    const place = screen ? `${name}, ${screen}` : name
    if (withScreenshots) await holder.shot(`${language} ${place}`)
    // Closes a pop-up that the page has opened, which would cover the next page. It may be closing already.
    for (const button of ['Done', 'تم'])
      if (holder.texts().includes(button))
        await holder.tap(button).catch((error) => {
          if (holder.texts().includes(button)) throw error
        })
    for (const trouble of troubles.splice(earlier)) troubles.push(`${place}: ${trouble}`)
  }
  const names = navigationRef.getRootState().routeNames
  for (const name of [
    ...names.filter((one) => !signsOut.test(one)),
    ...names.filter((one) => signsOut.test(one)),
  ]) {
    await open(name)
    const last = navigationRef.getRootState().routes.at(-1)!
    // A route may redirect to another stack.
    if (last.name !== name || !last.state) continue
    const { routeNames, routes } = last.state
    const isLeft = (screen: string) => screen !== routes.at(-1)!.name && screen !== NEEDS_UPDATE
    for (const screen of routeNames.filter(isLeft)) await open(name, screen)
  }
}
