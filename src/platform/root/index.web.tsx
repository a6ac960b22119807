// Live reload while developing, and the parts of the build that come by `import()`. The rest of the
// package stays out.
import 'expo/src/async-require/setup'
import 'expo/src/async-require/index'
import type { ComponentType } from 'react'
import { AppRegistry } from 'react-native'

// A link that is no anchor, as all of ours, gets no click from the browser when Enter is pressed.
document.addEventListener(
  'keydown',
  ({ key, repeat, target }) => {
    const isLink = target instanceof HTMLElement && target.matches('[role=link]:not(a)')
    if (isLink && key === 'Enter' && !repeat) target.click()
  },
  true,
)

/** Until the client is drawn, the page shows what its HTML holds. */
export const drawRoot = (App: ComponentType, ready: Promise<unknown>) =>
  void ready.then(
    () => {
      AppRegistry.registerComponent('Rudaza', () => App)
      const rootTag = document.getElementById('root') as never
      AppRegistry.runApplication('Rudaza', { rootTag, initialProps: {} })
    },
    () => {
      const again = document.createElement('button')
      again.textContent = 'Try again · حاول مرة أخرى'
      again.onclick = () => location.reload()
      again.style.cssText = 'margin:auto;padding:12px 24px;font:16px sans-serif'
      document.getElementById('root')?.replaceChildren(again)
    },
  )
