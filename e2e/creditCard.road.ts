import type { Page } from '@playwright/test'
import { testFile } from './files'
import { authorise } from './pay'
import { expect, road, shot } from './road'
import type { Sandbox } from './sandbox'
import { home, signIn } from './signIn'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const next = (page: Page) => page.getByRole('button', { name: 'Next', exact: true })
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
const tile = (page: Page, name: string) => page.getByRole('radio', { name })

async function pick(page: Page, name: RegExp, row: string) {
  await button(page, name).click()
  await page.getByRole('option', { name: row, exact: true }).click()
}

/** Opens the first question from the home page. */
async function begin(page: Page, sandbox: Sandbox) {
  await signIn(page, sandbox)
  await home(page).waitFor()
  await page.getByRole('button', { name: 'Credit Card' }).first().click()
  const start = button(page, "Ready! Let's Get Started")
  await expect(start).toBeDisabled()
  await page.getByRole('checkbox', { name: /^I Agree to/ }).click()
  await shot(page, 'landing')
  await start.click()
}

async function addFile(page: Page, name: RegExp, file: string, upload = 'Upload Document') {
  await button(page, name).click()
  const chooser = page.waitForEvent('filechooser')
  await button(page, upload).click()
  await (await chooser).setFiles(testFile(file))
}

async function fillAddress(page: Page) {
  await pick(page, /^City/, 'Irbid')
  await field(page, 'Area').fill('University quarter')
  await field(page, 'Street').fill('12 Olive Street')
  await shot(page, 'address')
  await next(page).click()
}

async function proveIdentity(page: Page) {
  await field(page, 'National number').fill('')
  await page.keyboard.insertText('999 000 0001')
  await button(page, 'Check').click()
  await shot(page, 'signature')
  await button(page, 'Confirm').click()
}

const received = async (sandbox: Sandbox) =>
  (await sandbox.state()).wallets['0790000001']!.creditCardApplication
const sent = async (sandbox: Sandbox) =>
  (await sandbox.requests('VQ_CC_SubmitCCRequestV1')).map(({ params }) => Object(params))

road('an employee applies with documents, and signs with the PIN', async ({ open, sandbox }) => {
  const page = await open()
  await begin(page, sandbox)
  // Answers to questions that no longer apply are not sent.
  await tile(page, 'Retired').click()
  await field(page, 'Monthly Salary').fill('900')
  await tile(page, 'Employee').click()
  await pick(page, /^Company Name/, 'Other')
  await field(page, 'Enter Company Name').fill('Nobody')
  await pick(page, /^Company Name/, 'Shifa Hospital')
  await expect(next(page)).toBeDisabled()
  await field(page, 'Monthly Salary').pressSequentially('1600.5')
  await shot(page, 'employment')
  await next(page).click()
  await tile(page, 'Platinum').click()
  await page.getByRole('slider').press('ArrowLeft')
  await shot(page, 'offers')
  await next(page).click()

  await addFile(page, /^Salary slip/, 'slip.pdf')
  await addFile(page, /^Social security/, 'report.pdf')
  await sandbox.rule({ name: 'UploadFiles/UploadMultiFiles', reply: { succeeded: true, data: [] } })
  await next(page).click()
  await button(page, 'Done').click()
  await shot(page, 'documents')
  await next(page).click()
  await fillAddress(page)

  await tile(page, 'Recommended By').click()
  await field(page, 'Recommended By Number').fill('0761234567')
  await next(page).click()
  await expect(page.getByText('should start with 07')).toBeVisible()
  await field(page, 'Recommended By Number').fill('0791234567')
  await shot(page, 'referral')
  await next(page).click()

  await field(page, 'National number').fill('9990000002')
  await button(page, 'Check').click()
  await expect(page.getByText('Invalid national number')).toBeVisible()
  await proveIdentity(page)
  await authorise(page, '1111')
  await expect(page.getByText('Invalid pin code')).toBeVisible()
  await button(page, 'Done').click()
  await button(page, 'Confirm').click()
  await authorise(page)
  await shot(page, 'summary')
  await button(page, 'Submit').click()
  await button(page, 'Done').click()
  await expect(page.getByText('Application Status')).toBeVisible()
  await shot(page, 'status')
  expect(await sent(sandbox)).toMatchObject([
    {
      OtherCompanyName: '',
      CompanyName: '10003',
      monthlySalary: '1600',
      ImgSalarySlipPath: expect.stringMatching(/__salarySlip\.pdf$/),
      Cardlimit: '4750',
      AuthType: 'pinCode',
    },
  ])
  await page.evaluate(() => phone.back())
  await expect(home(page)).toBeVisible()
})

road('a student applies in Arabic, and signs with biometrics', async ({ open, sandbox }) => {
  const page = await open('en', { phone: { biometrics: { kind: 'face', answers: ['success'] } } })
  await signIn(page, sandbox)
  await home(page).waitFor()
  await page.evaluate(() => phone.navigate('OnBoarding'))
  await button(page, 'عربي').click()
  await page.evaluate(() => phone.navigate('CreditCardRequestScreen'))
  await page.getByRole('checkbox', { name: /^أوافق/ }).click()
  await shot(page, 'landing')
  await button(page, 'جاهز! لنبدأ').click()
  const goOn = button(page, 'التالي')
  await tile(page, 'طالب').click()
  await pick(page, /^السنة الدراسية/, 'السنة الثالثة')
  await shot(page, 'employment')
  await goOn.click()
  await expect(page.getByRole('slider')).toBeVisible()
  await shot(page, 'offer')
  await goOn.click()
  for (const name of [/^Student certificate/, /^Student ID/])
    await addFile(page, name, 'card.png', 'إرفاق مستند')
  await shot(page, 'documents')
  await goOn.click()
  await pick(page, /^المدينة/, 'إربد')
  await field(page, 'المنطقة').fill('الحي الشرقي')
  await field(page, 'الشارع').fill('شارع الزيتون')
  await shot(page, 'address')
  await goOn.click()
  await shot(page, 'referral')
  await goOn.click()
  await field(page, 'الرقم الوطني').fill('9990000001')
  await button(page, 'تحقق').click()
  await shot(page, 'signature')
  await button(page, 'تأكيد').click()
  await button(page, 'بصمة الوجه').click()
  await shot(page, 'summary')
  await button(page, 'إرسال').click()
  await page.getByRole('dialog').getByRole('button').click()
  await expect(page.getByText('حالة الطلب')).toBeVisible()
  await shot(page, 'status')
  expect(await sent(sandbox)).toMatchObject([{ AuthType: 'biometric', monthlySalary: '' }])
})

road('an application whose response is lost is never sent twice', async ({ open, sandbox }) => {
  const page = await open('en', { expected: [/ERR_EMPTY_RESPONSE/] })
  await begin(page, sandbox)
  await tile(page, 'Employee').click()
  await pick(page, /^Company Name/, 'Voza')
  await next(page).click()
  await tile(page, 'Standard').click()
  await next(page).click()
  await fillAddress(page)
  await next(page).click()
  await proveIdentity(page)
  await authorise(page)

  await sandbox.rule({ name: 'VQ_CC_SubmitCCRequestV1', drop: 'before' })
  await button(page, 'Submit').click()
  await expect(page.getByText('It may have been done all the same')).toBeVisible()
  await button(page, 'Done').click()
  expect(await received(sandbox)).toBeNull()

  // Before a retry the client asks the server whether it received the application.
  await sandbox.rule({ name: 'VQ_CC_GetRequestStatus', drop: 'before' })
  await button(page, 'Submit').click()
  await button(page, 'Done').click()
  expect(await sent(sandbox)).toHaveLength(1)

  await sandbox.rule({ name: 'VQ_CC_SubmitCCRequestV1', drop: 'after' })
  await button(page, 'Submit').click()
  await expect(page.getByText('Success')).toBeVisible()
  await button(page, 'Done').click()
  await expect(page.getByText('Application Status')).toBeVisible()
  expect(await sent(sandbox)).toHaveLength(2)
})
