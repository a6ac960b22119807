import { expect, test } from 'vitest'
import { htmlText } from './htmlText'

test.each([
  ['<p>At any  agent.</p><p>Or &amp; here</p>', 'At any agent.\nOr & here'],
  ['<ul><li>One</li><li>Two</li></ul>', '• One\n• Two'],
  ['<script>steal()</script><b onclick="x">5 &lt; 6</b>&#39;', "5 < 6'"],
])('%j reads %j', (html, text) => expect(htmlText(html)).toBe(text))
