/** Which parts of a name a nationality requires, and whether in Arabic too. */
type NameRules = {
  firstName: boolean
  secondName: boolean
  thirdName: boolean
  lastName: boolean
  arabic: boolean
}

const rules = (parts: string, arabic = true): NameRules => ({
  firstName: true,
  secondName: parts.includes('second'),
  thirdName: parts.includes('third'),
  lastName: true,
  arabic,
})

/** The nationalities are spelled exactly as the server's English names. */
const table: [nationalities: string[], NameRules][] = [
  [['Morocco', 'Algeria', 'Mauritania'], rules('first last')],
  [
    [
      ...['United Arab Emirates', 'Lebanon', 'Saudi Arabia', 'Iraq', 'Syrian Arab Republic'],
      ...['Occupied Palestinian Territory', 'Palestinian', 'Tunisia', 'Afghanistan'],
    ],
    rules('first second last'),
  ],
  [
    [
      ...['Oman', 'Qatar', 'Bahrain', 'Kuwait', 'Sudan', 'Egypt', 'Yemen'],
      ...['Libyan Arab Jamahiriya', 'Jordan'],
    ],
    rules('first second third last'),
  ],
  [['Somalia'], rules('first second last', false)],
]

export const checkNationalityRules = (nationality = '') =>
  table.find(([names]) => names.includes(nationality))?.[1] ?? rules('first last', false)
