import { drawDocument } from './identityCards'
import { peopleOf } from './people'
import { escape } from './pictures'
import type { State } from './state'

/** A page with all people's documents, to show to a phone's camera or to save as pictures. */
export const drawPeoplePage = (state: State) => `<!doctype html>
<html lang="en">
<meta charset="utf-8" />
<meta name="viewport" content="width=device-width" />
<title>People</title>
<style>
  body { margin: 0; padding: 32px; font: 16px system-ui; color: #081e42; background: #f3f3f3 }
  section { max-width: 1100px; margin: 0 auto 40px }
  div { display: flex; flex-wrap: wrap; gap: 24px }
  img { width: min(100%, 538px) }
  h2 { margin: 0 0 12px; font-size: 20px }
</style>
${peopleOf(state)
  .map((person) => {
    const sides =
      person.document === 'passport' ? (['front'] as const) : (['front', 'back'] as const)
    const picture = (side: (typeof sides)[number]) =>
      `<img src="data:image/svg+xml;base64,${Buffer.from(drawDocument(person, side)).toString('base64')}" alt="${side}" />`
    return `<section><h2>${escape(person.name.english)} ${escape(person.about)}</h2>
<div>${sides.map(picture).join('')}</div></section>`
  })
  .join('\n')}
</html>`
