import { expect, test } from 'vitest'
import { pageOf } from './page'

test.each([
  ['<div><h2 class="a">Terms of <b>Use</b></h2><p>One</p></div>', '<div><p>One</p></div>'],
  ['<h2>Fees</h2><p>One</p>', '<h2>Fees</h2><p>One</p>'],
])('removes a heading that repeats the title: %s', (html, shown) =>
  expect(pageOf({ html, title: 'Terms of use', dir: 'ltr' })).toMatch(new RegExp(`${shown}$`)),
)
