import { expect, test } from 'vitest'
import { acceptedRowsOf, contentOf, itemsOf, replyOf, rowsOf } from './payloads'

const rows = [{ Value: '1' }]
const accepted = { Response: 2, Msg: '', Data: rows }
const refused = { Response: 0, Msg: 'No', Data: rows }
const bare = { Response: 1, Msg: '' }
const envelope = { succeeded: true, msg: '', data: { items: rows } }
const refusedEnvelope = { ...envelope, succeeded: false }
const emptyEnvelope = { ...envelope, data: null }

const table: [(payload: never) => unknown, [payload: unknown, expected: unknown][]][] = [
  [
    rowsOf,
    [
      [accepted, rows],
      [refused, rows],
      [bare, []],
      [null, []],
    ],
  ],
  [
    acceptedRowsOf,
    [
      [accepted, rows],
      [refused, []],
      [bare, []],
      [null, []],
    ],
  ],
  [
    replyOf,
    [
      [accepted, accepted],
      [refused, refused],
      [null, {}],
    ],
  ],
  [
    itemsOf,
    [
      [envelope, rows],
      [refusedEnvelope, []],
      [emptyEnvelope, []],
    ],
  ],
  [
    (payload) => contentOf(payload, 'none'),
    [
      [envelope, { items: rows }],
      [refusedEnvelope, 'none'],
      [emptyEnvelope, 'none'],
    ],
  ],
]

test.each(table)('%o gives what a slice keeps', (map, cases) => {
  for (const [payload, expected] of cases) expect(map(payload as never)).toEqual(expected)
})
