import { Defs, LinearGradient, Path, Rect, Stop, Svg } from '../../platform/svg'

const WIDTH = 1170
const HEIGHT = 844

/** The outline of a row of hills, `low` points below the top of the picture. */
const ridge = (low: number, wave: number) => (x: number) =>
  low + 26 * Math.sin(x / 150 + wave) + 12 * Math.sin(x / 61 + wave * 2)

/** A row of flat-roofed houses with a few lit windows. */
function town(top: (x: number) => number, seed: number) {
  let houses = ''
  let windows = ''
  for (let x = -10, i = seed; x < WIDTH; i++) {
    const width = 24 + ((i * 37) % 23)
    const height = 22 + ((i * 53) % 41)
    const y = Math.round(top(x + width / 2) - height)
    houses += `M${x} ${y}h${width}V${HEIGHT}H${x}z`
    if (i % 3 !== 1) windows += `M${x + 7} ${y + 9}h4v6h-4z`
    if (i % 4 === 0) windows += `M${x + width - 11} ${y + 22}h4v6h-4z`
    x += width
  }
  return { houses, windows }
}

const far = town(ridge(566, 0.4), 5)
const near = town(ridge(640, 2.2), 11)

/** One landmark for each slide: the columns of the temple, a mosque, and the new towers. */
const LANDMARKS =
  'M286 476h52v10h-52zM291 486h9v70h-9zM324 486h9v70h-9z' +
  'M640 520a32 32 0 0 1 64 0v50h-64zM670 478h4v14h-4zM724 446l7-14 7 14v120h-14z' +
  'M1030 430l34-14v150h-34zM1072 462h26v110h-26z'

/** The hills of Amman at night, as wide as all slides together. */
export const Hills = ({ width, height }: { width: number; height: number }) => (
  <Svg width={width} height={height} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} preserveAspectRatio="none">
    <Defs>
      <LinearGradient id="night" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#081E42" />
        <Stop offset="0.7" stopColor="#1D4C8F" />
      </LinearGradient>
    </Defs>
    <Rect width={WIDTH} height={HEIGHT} fill="url(#night)" />
    <Path d={LANDMARKS + far.houses} fill="#153D77" />
    <Path d={far.windows} fill="#8FC6FF" opacity={0.5} />
    <Path d={near.houses} fill="#0B2750" />
    <Path d={near.windows} fill="#8FC6FF" opacity={0.8} />
  </Svg>
)
