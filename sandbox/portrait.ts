/** A person's pose and expression. */
export type Look = {
  /** Degrees to the person's own right. */
  turned?: number
  eyes?: 'open' | 'closed'
  isSmiling?: boolean
}

export type Looks = {
  skin: string
  hair: string
  clothes: string
  hasLongHair?: boolean
  hasBeard?: boolean
}

const radians = (degrees: number) => (degrees * Math.PI) / 180

/**
 * Draws a person's head and shoulders, 200 by 240. The features are projected from an ellipsoid that turns, so
 * that face detection finds the face and measures its angle.
 */
export function drawPortrait(looks: Looks, { turned = 0, eyes = 'open', isSmiling }: Look = {}) {
  const { skin, hair, clothes, hasLongHair, hasBeard } = looks
  /** Projects a point, given by its angles to the side and up, and its distance from the surface. */
  const at = (side: number, up: number, out = 1) => {
    const angle = Math.max(-90, Math.min(90, side - turned))
    const x = 100 + 62 * out * Math.cos(radians(up)) * Math.sin(radians(angle))
    const y = 112 - 82 * out * Math.sin(radians(up))
    return `${x.toFixed(1)} ${y.toFixed(1)}`
  }
  const line = (points: [side: number, up: number, out?: number][]) =>
    `M${points.map((point) => at(...point)).join('L')}`
  const steps = Array.from({ length: 13 }, (_, step) => step / 6 - 1)
  /** A horizontal curve whose middle is `rise` higher than its ends. */
  const arc = (side: number, up: number, width: number, rise: number) =>
    steps.map((step): [number, number] => [side + step * width, up + rise * (1 - step * step)])

  const eye = (side: number) => {
    const isOpen = eyes === 'open'
    const lid = arc(side, 9, 11, 5)
    const shape = `${line([...lid, ...arc(side, 9, 11, -3.5).reverse()])}Z`
    const [x, y] = at(side, 10).split(' ')
    const ball = `<clipPath id="eye${side}"><path d="${shape}"/></clipPath><path d="${shape}" fill="#fff"/>
<g clip-path="url(#eye${side})"><circle cx="${x}" cy="${y}" r="5.500" fill="#4a2f1d"/><circle cx="${x}" cy="${y}" r="2.500" fill="#120a06"/></g>`
    return `${isOpen ? ball : `<path d="${shape}" fill="#7a4a30" fill-opacity=".2"/>`}
<path d="${line(isOpen ? lid : arc(side, 8, 11, -2.5))}" fill="none" stroke="#2a1a12" stroke-width="${isOpen ? 2.5 : 3.5}"/>
<path d="${line(arc(side, 20, 13, 4))}" fill="none" stroke="${hair}" stroke-width="5" stroke-linecap="round"/>`
  }
  /** The side of the nose that gets the shadow. */
  const shade = turned > 0 ? -1 : 1
  const wide = isSmiling ? 31 : 21
  const corners = isSmiling ? 5 : 0
  const lips = (rise: number) =>
    steps.map((step): [number, number] => [
      step * wide,
      -34 + corners * step * step + rise * (1 - step * step),
    ])
  const [shift] = at(0, 0).split(' ').map(Number)
  const far = (shift! - 100) * 0.25

  return `<radialGradient id="skin" cx="${0.5 + (shift! - 100) / 200}" cy=".45" r=".65"><stop offset=".5" stop-color="${skin}"/><stop offset="1" stop-color="#7a4a30"/></radialGradient>
${hasLongHair ? `<path d="M${28 - far} 110Q${22 - far} 14 100 14T${172 - far} 110V200H${28 - far}Z" fill="${hair}"/>` : `<ellipse cx="${100 - far}" cy="92" rx="68" ry="72" fill="${hair}"/>`}
<path d="M76 170h48v34H76z" fill="#a8714e"/><path d="M10 240q6-46 64-50 26 22 52 0 58 4 64 50z" fill="${clothes}"/>
<clipPath id="head"><ellipse cx="100" cy="112" rx="62" ry="82"/></clipPath>
<g clip-path="url(#head)"><path d="M0 0h200v240H0z" fill="url(#skin)"/>
<path d="${line(arc(0, 22, 90, 26))}V0H0V112Z" fill="${hair}"/>
${hasBeard ? `<path d="${line(arc(0, -12, 90, -10))}V240H0V112Z" fill="${hair}" opacity=".6"/>` : ''}</g>
${eye(-25)}${eye(25)}
<path d="${line(
    [
      [-4, 8, 1.02],
      [-5, -6, 1.1],
      [-11, -13, 1.06],
      [-6, -17, 1.08],
      [0, -18, 1.1],
      [6, -17, 1.08],
      [11, -13, 1.06],
    ].map(([side, up, out]) => [side! * shade, up!, out!]),
  )}" fill="none" stroke="#7a4a30" stroke-width="2.500" stroke-linejoin="round"/>
<path d="${line([
    [0, 5, 1.05],
    [0, -10, 1.18],
  ])}" stroke="#fff" stroke-opacity=".3" stroke-width="6" stroke-linecap="round"/>
<path d="${line([...lips(2.5), ...lips(-6).reverse()])}Z" fill="#a8453f"/>
<path d="${line(lips(-1))}" fill="none" stroke="#5e1f1c" stroke-width="1.500"/>`
}
