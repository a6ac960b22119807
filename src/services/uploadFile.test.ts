import { expect, test } from 'vitest'
import { partOf, type UploadKind } from './uploadFile'

type Case = [
  isClassic: boolean,
  isListed: boolean,
  subFolder: string,
  kind: UploadKind,
  uri: string,
  type: string | undefined,
  name: string,
  sentType: string,
]
const [jpeg, pdf, mp4] = ['image/jpeg', 'application/pdf', 'video/mp4']

test.each<Case>([
  [true, true, 'Registrations', 'image', 'file:///a.JPG', undefined, '__id.jpg', jpeg],
  [true, true, 'Registrations', 'image', 'file:///a.png', undefined, '__id.pdf', pdf],
  [
    true,
    true,
    'Registrations',
    'image',
    'blob:http://127.0.0.1/1-2',
    'image/png',
    '__id.jpg',
    jpeg,
  ],
  [true, true, 'Registrations', 'image', 'blob:http://127.0.0.1/1-2', pdf, '__id.pdf', pdf],
  [true, true, 'Registrations', 'video', 'file:///a.mov', undefined, '__id.mp4', mp4],
  [true, true, 'CreditCardRequests', 'image', 'file:///a.pdf', pdf, '__id.pdf', pdf],
  [true, true, 'CreditCardRequests', 'image', 'file:///a.png', 'image/png', '__id.jpg', jpeg],
  [true, false, 'Feedback', 'image', 'file:///a.png', undefined, '__id.jpg', jpeg],
  [false, false, 'Registrations', 'video', 'file:///a.mov', undefined, '__id.mp4', mp4],
  [false, true, 'Registrations', 'image', 'file:///a.png', undefined, '__id.jpg', jpeg],
  [false, true, 'UpdateKYC', 'image', 'file:///a.mov', 'video', '__id.mp4', mp4],
])(
  'classic %s, listed %s, %s, %s: %s of type %s travels as %s',
  (isClassic, isListed, subFolder, kind, uri, type, name, sentType) => {
    const file = { uri, name: '_id', type }
    expect(partOf(file, { isClassic, isListed, subFolder, kind })).toEqual({ name, type: sentType })
  },
)
