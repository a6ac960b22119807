import { expect, road, shot } from './road'

road('a contact becomes the recipient', async ({ open }) => {
  const contacts = [
    { name: 'Sara Khalil', numbers: ['+962 79 123 4567'] },
    { name: 'John Smith', numbers: ['+7 912 345 67 89'] },
  ]
  const page = await open('en', { path: '/?kit=Fields', phone: { contacts } })
  const pick = async (name: string) => {
    await page.getByRole('button', { name: 'Select Contact' }).click()
    const contacts = page.getByRole('dialog')
    await contacts.getByRole('textbox').fill(name)
    await contacts.getByRole('button', { name }).click()
    await expect(contacts).toBeHidden()
  }
  const recipient = page.getByRole('textbox', { name: 'Mobile number' })

  await pick('sara')
  await expect(page.getByText('Sara Khalil').first()).toBeVisible()
  await shot(page, 'picked')
  await page.getByRole('button', { name: 'Clear' }).click()
  await expect(recipient).toHaveValue('')

  // The first digits of this foreign number are the number of another wallet.
  await pick('john')
  await expect(page.getByText('Please enter a correct mobile number').last()).toBeVisible()
  await page.getByRole('button', { name: 'Clear' }).click()

  await page.evaluate(() => void (phone.permissions = { contacts: 'blocked' }))
  await page.getByRole('button', { name: 'Select Contact' }).click()
  await page.getByRole('dialog', { name: 'Permission Denied' }).getByRole('button').click()
  await expect(recipient).toBeVisible()
})

road('a code is pasted with the message around it', async ({ open }) => {
  const page = await open('ar', { path: '/?kit=Fields' })
  const code = page.getByRole('textbox', { name: 'الرمز, 5 أرقام' })
  await code.click()
  // It replaces what was typed.
  await page.keyboard.type('12')
  await page.keyboard.insertText('رمز التحقق، صالح لـ ٥ دقائق: ١٢٣٤٥')
  await expect(page.getByText('VQOTP: 12345')).toBeVisible()

  // A tap on the boxes clears a complete code.
  await code.blur()
  await code.click()
  await expect(page.getByText('VQOTP: 12345')).toBeHidden()
})
