import { afterEach, expect, test, vi } from 'vitest'
import { partOf, pathsOf, post } from './uploadFile'

const [jpeg, pdf, mp4] = ['image/jpeg', 'application/pdf', 'video/mp4']

test.each([
  ['file:///a.JPG', undefined, '', '__id.jpg', jpeg],
  ['file:///a.png', 'image', '', '__id.jpg', jpeg],
  ['file:///a.PDF', 'image', '', '__id.pdf', pdf],
  ['content://media/7', pdf, '', '__id.pdf', pdf],
  ['blob:http://127.0.0.1/1-2', 'image', pdf, '__id.pdf', pdf],
  ['blob:http://127.0.0.1/1-2', undefined, 'image/png', '__id.jpg', jpeg],
  ['file:///a.mov', 'video', '', '__id.mp4', mp4],
  ['blob:http://127.0.0.1/1-2', 'video', 'video/webm;codecs=vp9', '__id.webm', 'video/webm'],
])(
  '%s of type %s with a content of type "%s" is uploaded as %s',
  (uri, type, content, name, sent) => {
    expect(partOf({ uri, name: '_id', type }, content)).toEqual({ name, type: sent })
  },
)

const sent = (...names: string[]) => names.map((name) => ({ uri: '', name }))
const stored = (...paths: string[]) => paths.map((uploadURL) => ({ uploadURL }))

test.each([
  [
    sent('_front', '_back'),
    stored('a/__back.jpg', 'a/__front.jpg'),
    ['a/__front.jpg', 'a/__back.jpg'],
  ],
  [sent('Doc_1', 'Doc_10'), stored('_Doc_10.jpg', '_Doc_1.jpg'), ['_Doc_1.jpg', '_Doc_10.jpg']],
  [
    sent('Pay slip', 'Pay slip'),
    stored('1/_Pay%20slip.jpg', '2/_Pay slip.pdf'),
    ['1/_Pay%20slip.jpg', '2/_Pay slip.pdf'],
  ],
  [sent('Doc_1', 'Doc_10'), stored('_Doc_10.jpg'), null],
  [sent('_video'), stored('a/1.mp4'), ['a/1.mp4']],
  [sent('_video'), [], null],
  [sent('_video'), null, null],
])('of %j the server stores %j', (files, data, paths) => {
  if (paths) expect(pathsOf(files, data)).toEqual(paths)
  else expect(() => pathsOf(files, data)).toThrow()
})

afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

test('an upload is aborted after 30 seconds without progress, and not before', async () => {
  vi.useFakeTimers()
  const request = {
    status: 0,
    upload: { onprogress() {} },
    open() {},
    setRequestHeader() {},
    send() {},
    onloadend() {},
    abort: () => request.onloadend(),
  }
  vi.stubGlobal('XMLHttpRequest', function () {
    return request
  })
  const ended = vi.fn()
  post('', new FormData()).catch(ended)
  for (let minute = 0; minute < 4; minute++) {
    await vi.advanceTimersByTimeAsync(29_000)
    request.upload.onprogress()
  }
  expect(ended).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(30_000)
  expect(ended).toHaveBeenCalledOnce()
})
