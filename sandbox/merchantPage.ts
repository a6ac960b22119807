import { encodeQR } from 'qr'
import { dinars } from './money'
import { escape } from './pictures'
import type { State } from './state'

/** A page with the merchants' QR codes, to scan with a phone or to save as pictures. */
export const drawMerchantPage = ({ merchants, merchantCodes }: State) => `<!doctype html>
<html lang="en">
<meta charset="utf-8" />
<meta name="viewport" content="width=device-width" />
<title>Merchants</title>
<style>
  body { margin: 0; padding: 32px; font: 16px system-ui; color: #081e42; background: #f3f3f3 }
  main { display: flex; flex-wrap: wrap; gap: 24px; justify-content: center }
  figure { margin: 0; padding: 24px; width: 260px; text-align: center; background: #fff; border-radius: 16px }
  img { width: 100%; image-rendering: pixelated }
  figcaption { margin-top: 8px; font-weight: 700 }
  p { margin: 4px 0 0 }
</style>
<main>
${Object.entries(merchantCodes)
  .map(
    ([text, { merchant, amount }]) => `<figure>
  <img src="${encodeQR(text, 'data-url', { scale: 10, border: 4 })}" alt="" />
  <figcaption>${escape(merchants[merchant]?.title.english ?? merchant)}</figcaption>
  <p>${amount ? `${dinars(amount)} JOD` : 'no amount'}</p>
</figure>`,
  )
  .join('\n')}
</main>
</html>`
