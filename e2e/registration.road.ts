import type { Page } from '@playwright/test'
import { drawDocument } from '../sandbox/identityCards'
import { peopleOf } from '../sandbox/people'
import { scanCard, see } from './captures'
import { showPictureToCamera, showPersonToCamera } from './fakeCamera'
import { expect, road } from './road'
import type { Sandbox } from './sandbox'
import { enterCode, home } from './signIn'

// The camera and its readers load first; videos and uploads take their time on a busy machine.
const patience = { timeout: 60_000 }

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click(patience)
const fill = (page: Page, field: string, text: string) =>
  page.getByLabel(field, { exact: true }).fill(text)
const pick = async (page: Page, field: string, row: string) => {
  await page.getByRole('button', { name: new RegExp(`^${field}`) }).click()
  await page.getByRole('dialog').getByRole('option', { name: row }).click()
}
const english = {
  start: ['Get Started', 'Agree With All', /Dive In/, 'Phone Number', 'Send Code', 'Password'],
  create: 'Create',
  scan: 'Scan ID',
  next: 'Next',
  confirm: 'Confirm',
  video: 'Start video',
  videoPage: /^A short video/,
  face: ['Move Your Face To Right', 'Move Your Face To Left', 'Blink Your Eyes', 'Please Smile'],
} as const
const arabic = {
  start: [
    ...['إبدأ', 'أوافق على جميع', 'جاهز؟ لننطلق!', 'رقم الهاتف', 'إرسال الرمز'],
    'كلمة المرور',
  ],
  create: 'إنشاء',
  scan: 'مسح الهوية',
  next: 'التالي',
  confirm: 'تأكيد',
  video: 'بدء التصوير',
  videoPage: /^فيديو قصير/,
  face: ['حرّك وجهك إلى اليمين', 'حرّك وجهك إلى اليسار', 'ارمش بعينيك', 'ابتسم من فضلك'],
} as const
type Words = typeof english | typeof arabic

/** The terms, the number with its code, the password. */
async function begin(page: Page, sandbox: Sandbox, number: string, words: Words = english) {
  const [start, agree, ready, phone, send, password] = words.start
  await page
    .getByRole('button', { name: start, exact: true })
    .or(page.getByRole('link', { name: /Register Now/ }))
    .click()
  await page.getByRole('checkbox', { name: agree as string }).check()
  await press(page, ready!)
  await fill(page, phone as string, number)
  await press(page, send!)
  await enterCode(page, sandbox, number)
  await fill(page, password as string, 'Wallet-2027')
  await press(page, words.create)
}

/** Passes the liveness check and records the video. `show` makes the simulated face do a movement. */
async function proveFace(
  page: Page,
  show: (step: number) => Promise<void>,
  words: Words = english,
) {
  await press(page, words.next)
  for (const [step, prompt] of words.face.entries()) {
    await expect(page.getByText(prompt)).toBeVisible(patience)
    await show(step)
  }
  await press(page, words.confirm)
  // Screen readers say the step's own name, not the one of the step before.
  await expect(page.getByRole('group', { name: words.videoPage })).toBeVisible(patience)
  await press(page, words.video)
}

const faces = [
  { yawAngle: 20 },
  { yawAngle: -20 },
  { leftEyeOpenProbability: 0.1 },
  { smilingProbability: 0.9 },
]
const steered = (page: Page) => (step: number) => see(page, { faces: [faces[step]!] })

road('a Jordanian opens a wallet with an ID card and a face', async ({ open, sandbox }) => {
  road.slow()
  const number = '0791112233'
  const page = await open('en', {
    phone: {
      position: { latitude: 31.9506, longitude: 35.9237 },
      permissions: { location: 'granted' },
    },
    expected: [/ERR_EMPTY_RESPONSE/],
  })
  await begin(page, sandbox, number)
  await pick(page, 'Nationality', 'Jordan')
  await pick(page, 'ID type', 'National Number')
  await press(page, 'Scan ID')

  const rana = peopleOf(await sandbox.state())[0]!
  await showPictureToCamera(page, drawDocument(rana, 'front'))
  await press(page, 'Next')
  await press(page, 'Confirm')
  await showPictureToCamera(page, drawDocument(rana, 'back'))
  await press(page, 'Confirm')
  await showPersonToCamera(page, rana)
  const looks = [{ turned: 30 }, { turned: -30 }, { eyes: 'closed' }, { isSmiling: true }] as const
  await proveFace(page, (step) => showPersonToCamera(page, rana, looks[step]))

  await expect(page.getByText('Rana Sami Khalil Odeh')).toBeVisible(patience)
  await press(page, 'Confirm')
  await expect(page.getByLabel('Street')).toHaveValue('Rainbow Street, Amman, Jordan')
  await fill(page, 'Building number', '12')
  await fill(page, 'Apartment number', '3')
  await press(page, 'Next')

  await pick(page, 'What is the nature of your work', 'Education')
  await fill(page, 'Name of company you work in', 'Jubeiha School')
  await fill(page, 'Job title', 'Teacher')
  await pick(page, 'Work address - city', 'Amman')
  await fill(page, 'Work address -  street', 'Queen Rania Street')
  await fill(page, 'Work address - building number', '7')
  await press(page, 'Next')
  const income = page.getByLabel('Gross monthly income (JOD)')
  await income.pressSequentially('650.5')
  await expect(income).toHaveValue('650')
  await press(page, 'Next')

  await pick(page, 'What led you to Rudaza', 'Salary')
  await page.getByRole('checkbox').click()
  await press(page, 'Next')
  const choosePin = async () => {
    await enterCode(page, sandbox, number)
    await page.getByLabel('Code, 4 digits').pressSequentially('7391')
  }
  await sandbox.rule({ name: 'VQ_ConfirmSetPIN', drop: 'before' })
  await choosePin()
  await press(page, 'Create')
  await expect(page.getByText('enter a new code and the PIN again')).toBeVisible()
  await press(page, 'Done')
  await choosePin()
  // The wallet and its PIN exist. Each retry must repeat only the request whose response was lost.
  for (const name of ['Registrations/Get', 'Registrations/UpdateIsSetPin'])
    await sandbox.rule({ name, drop: 'after' })
  await press(page, 'Create')
  await press(page, 'Retry')
  await press(page, 'Retry')
  await expect(page.getByText('Completed successfully')).toBeVisible(patience)
  expect(await sandbox.requests('VQ_ConfirmSetPIN')).toHaveLength(2)
  await press(page, 'Done')
  await expect(home(page)).toBeVisible()
})

road(
  'a resident corrects a refused registration, and a lost answer opens no second wallet',
  async ({ open, sandbox }) => {
    const number = '0782223344'
    const page = await open('ar', {
      phone: { permissions: { location: 'denied' } },
      expected: [/RegisterWalletNew/, /MWBridge/],
    })
    const takeDay = async (field: string) => {
      await page.getByRole('button', { name: field }).click()
      await page.getByRole('dialog').getByRole('button', { name: 'تأكيد' }).click()
    }
    await begin(page, sandbox, number, arabic)
    await pick(page, 'الجنسية', 'مصر')
    await pick(page, 'نوع الهوية', 'رقم جواز السفر')
    await pick(page, 'هل لديك وثائق أخرى', 'إذن إقامة')
    await press(page, arabic.scan)
    await see(page, {})
    await press(page, arabic.next)
    await press(page, 'التقط صورة')
    await press(page, arabic.confirm)
    await press(page, 'التقط صورة')
    await proveFace(page, steered(page), arabic)

    await press(page, 'تحديث')
    await expect(page.getByText('مطلوب!').first()).toBeVisible()
    for (const [part, inEnglish, inArabic] of [
      ['الاسم الأول', 'Mina', 'مينا'],
      ['الاسم الثاني', 'Adel', 'عادل'],
      ['الاسم الثالث', 'Fouad', 'فؤاد'],
      ['اسم العائلة', 'Mansour', 'منصور'],
    ] as const) {
      await fill(page, `${part} (بالإنجليزية)`, inEnglish)
      await fill(page, `${part} (بالعربية)`, inArabic)
    }
    await page.getByRole('radio', { name: 'ذكر' }).click()
    await takeDay('تاريخ الميلاد')
    await fill(page, 'رقم جواز السفر', 'A27418356')
    await takeDay('تاريخ انتهاء الوثيقة')
    await press(page, 'تحديث')

    await pick(page, 'المدينة', 'إربد')
    await fill(page, 'حدد موقع الشارع على الخريطة', ' University Street ')
    await fill(page, 'رقم المبنى', '5')
    await fill(page, 'رقم الشقة', '9')
    await press(page, arabic.next)
    await page.getByRole('radio', { name: 'لا' }).first().click()
    await fill(page, 'مصدر الدخل', 'الأهل')
    await fill(page, 'إجمالي الدخل الشهري', '350')
    await press(page, arabic.next)
    await pick(page, 'ما الغرض', 'استلام الراتب')
    await pick(page, 'مكان الولادة', 'مصر')
    await fill(page, 'رمز الدعوة (اختياري)', 'FRIEND 27 ')
    await page.getByRole('checkbox').click()

    await sandbox.rule({
      name: 'Registrations/Create',
      reply: { succeeded: false, msg: 'Please check your income', data: null },
    })
    await press(page, arabic.next)
    await press(page, 'تم')
    await press(page, 'رجوع')
    await fill(page, 'إجمالي الدخل الشهري', '400')
    await press(page, arabic.next)
    // The wallet opens, but the response is lost. The retry is refused, since the wallet exists.
    await sandbox.rule({ name: 'Registrations/RegisterWalletNew', drop: 'after' })
    await sandbox.rule({ name: 'isValidRudazaNumber', drop: 'before', times: 2 })
    await press(page, arabic.next)
    await press(page, 'إعادة الإرسال')
    await press(page, 'إعادة الإرسال')
    await enterCode(page, sandbox, number)
    await page.getByRole('textbox').pressSequentially('7391')
    await press(page, arabic.create)
    await expect(page.getByText('تم بنجاح')).toBeVisible(patience)

    const sent = await sandbox.requests('Registrations/Create')
    expect(sent.at(-1)!.params).toMatchObject({
      firstNameFront: 'Mina',
      AnnualIncome: '4800',
      WorkPlace: 'Unemployed',
      CompanyName: '',
      Address_City: 'Irbid',
      Address_Street: 'University Street',
      ReferralCode: 'FRIEND 27',
    })
  },
)

road(
  'a card is looked up again once the registry is back, another one is scanned instead, a minor is sent to a shop, and the next applicant gets an empty form',
  async ({ open, sandbox }) => {
    const page = await open('en', {
      phone: { permissions: { location: 'denied' } },
      expected: [/ERR_EMPTY_RESPONSE/],
    })
    await begin(page, sandbox, '0773334455')
    await pick(page, 'Nationality', 'Jordan')
    await pick(page, 'ID type', 'National Number')
    await press(page, 'Scan ID')
    const people = peopleOf(await sandbox.state())
    const child = people.find(({ about }) => about === 'is under age')!
    const parent = people[0]!
    await scanCard(page, parent, () => sandbox.patch({ registry: { isDown: true } }))
    await expect(page.getByText(/You can’t register now/)).toBeVisible()
    await press(page, 'Done')

    await sandbox.patch({ registry: { isDown: false } })
    await press(page, 'Scan ID')
    await expect(page.getByText('Smile for your selfie!')).toBeVisible()
    await press(page, 'Back')
    // After going back from there, the applicant scans a card again.
    await press(page, 'Scan ID')
    await expect(page.getByText('Prepare your ID')).toBeVisible()
    await scanCard(page, parent, () =>
      sandbox.rule({ name: 'VQ_KYC_CSPDDataInfo', drop: 'before', times: 2 }),
    )
    await proveFace(page, steered(page))
    await expect(page.getByRole('button', { name: 'Leave registration' })).toBeVisible(patience)
    await press(page, 'Retry')
    await expect(page.getByText(parent.name.english)).toBeVisible()
    await page.getByRole('link', { name: 'Scan again' }).click()
    await scanCard(page, child)
    // The selfie and the video are kept.
    await press(page, 'Next')
    await press(page, 'Confirm')
    await expect(page.getByText(child.name.english)).toBeVisible(patience)
    await press(page, 'Confirm')
    await expect(page.getByText(/get in touch with our Rudaza shops/)).toBeVisible()
    await press(page, 'Done')

    await begin(page, sandbox, '0774445566')
    await expect(page.getByRole('button', { name: 'Nationality', exact: true })).toBeVisible()
  },
)
