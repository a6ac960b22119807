import { onPhones } from './everywhere'
import type { PhoneHolder } from './phone/phoneHolder'
import { road, withScreenshots } from './road'
import { signIn } from './signIn'

/** These show what another page hands them. The roads of their flows open them. */
const led = new Set(
  `BillerServices PrepaidServiceOptions BillInquiry PayAllFavorite EditFavorites ACTAmount
  AgEngInquiryCategories CardCvv CreditCardCvv CardHistory CardHistoryDetails CreditCardHistory
  CCHistoryDetails CreditCardsSOA CashInOtp CashOutOtp PaymentSummary PaymentOutSummary
  SetPinOTPShared SetNewPinShared COServices COPaymentForm DocumentsReaderKYC MapSelectionKYC
  DocumentID VerifyAlreadyLoggedIn PaymentScreen RuzOvErivDetails SearchPicker VQContactPickerMulti
  MapSelection ChangeAlias ResetPin ForgetPinOTP PromotionDetails RarodoDetails Offers
  RechargeFlowConfirmPaymentMS HistoryDetails EditName UnblockUser RequestInformation
  IndividualSummary HistoryInformation BeneficiaryList ListOfContacts TapToPay TapToPayMaskGroup
  AddCardTapToPay Categories TransactionWithCategories TransactionsDetails GeneralTransactions
  CardsTransactions DownloadStatment TransactionDetails SplitInvoice ManageLists VoucherDetails
  DigitalVouchersDetails`.split(/\s+/),
)

const strangers = /^(Registration|Resubmission|Login|OnBoard|Set|Verif|Splash)/

onPhones('every page opens', async ({ os, start, sandbox }) => {
  road.setTimeout(600_000)
  // Both languages are looked at on each phone; one is enough to see that a page opens.
  const languages = withScreenshots
    ? (['en', 'ar'] as const)
    : ([os === 'ios' ? 'ar' : 'en'] as const)
  for (const language of languages) {
    // This page is led to by answers that its question needs.
    const holder = await start({ language, expected: [/^VQ_CC_GetEligibleCardsInfo/] })
    await signIn(holder, sandbox)
    await openAll(holder, language)
  }
})

async function openAll(holder: PhoneHolder, language: string) {
  const { phone } = holder
  const { troubles } = phone.engine
  const { navigationRef } = phone.navigation()
  await holder.see(/^(Home|الرئيسية)$/)
  const [home] = navigationRef.getRootState().routes as [{ name: string }]

  const open = async (name: string, screen?: string) => {
    if (led.has(screen ?? name)) return
    const earlier = troubles.length
    const page = { name, params: screen && { screen } }
    const routes = name === home.name ? [page] : [home, page]
    navigationRef.reset(phone.engine.given({ index: routes.length - 1, routes }))
    await phone.settle()
    const place = screen ? `${name}, ${screen}` : name
    if (withScreenshots) await holder.shot(`${language} ${place}`)
    // What a page says at once would lie over the next one.
    for (const button of ['Done', 'تم'])
      if (holder.texts().includes(button)) await holder.tap(button)
    for (const trouble of troubles.splice(earlier)) troubles.push(`${place}: ${trouble}`)
  }
  const names = navigationRef.getRootState().routeNames
  const isForStrangers = (name: string) => strangers.test(name)
  // These come last, since some of them sign the holder out.
  for (const name of [
    ...names.filter((one) => !isForStrangers(one)),
    ...names.filter(isForStrangers),
  ]) {
    await open(name)
    // Some names lead to a page in another stack.
    const last = navigationRef.getRootState().routes.at(-1)!
    const inner = last.name === name ? last.state?.routeNames : undefined
    for (const screen of inner ?? []) await open(name, screen)
  }
}
