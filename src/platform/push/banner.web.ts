import type { PushMessage } from './types'

const SHOWN_FOR = 5000

const style =
  'position:fixed;inset-inline:0;top:12px;z-index:99;margin-inline:auto;width:min(360px,100% - 24px);' +
  'display:grid;gap:2px;padding:12px 16px;border:0;border-radius:16px;text-align:start;' +
  'background:#202224;color:#fff;font:14px/1.4 system-ui;box-shadow:0 8px 24px rgb(8 30 66/.3)'

/** Simulates a system notification. */
export function showBanner({ title, body }: PushMessage) {
  const banner = document.createElement('button')
  banner.dir = 'auto'
  banner.style.cssText = style
  banner.append(document.createElement('strong'), document.createElement('span'))
  banner.children[0]!.textContent = title
  banner.children[1]!.textContent = body
  const region = document.createElement('div')
  region.role = 'alert'
  region.append(banner)
  document.body.append(region)
  const end = () => region.remove()
  banner.onclick = end
  setTimeout(end, SHOWN_FOR)
}
