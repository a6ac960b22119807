/*
 * Draws the illustrations for messages and maps icon names to them. Each one passes its size to
 * `Art`, which supplies the tinted circle and the dots, and adds its own shapes in the 96 by 96
 * coordinates. Shapes are painted in the order written, so later ones cover earlier ones, and
 * several drawings depend on that. Callers pick a component from `messageArt` by a `MessageIcon`
 * key.
 */
import type { ComponentType } from 'react'
import { Circle, G, Path, Rect } from '../../platform/svg'
import { AppColors } from '../../shared/colors'
import { Art, type ArtProps } from './Art'

/**
 * Two colours get local names here: `navy` is the palette's `lightBlue`, and `pale` is its
 * `outlineBlueV2`.
 */
const { appBlue, errorRed, green, lightBlue: navy, outlineBlueV2: pale, white } = AppColors
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const

const Success = ({ size }: ArtProps) => (
  <Art size={size} tone="green">
    <Circle cx={48} cy={48} r={26} fill={green} />
    <Path d="M36.5 48.5l8 8 15-16" stroke={white} strokeWidth={5} {...round} />
  </Art>
)

const Reject = ({ size }: ArtProps) => (
  <Art size={size} tone="red">
    <Circle cx={48} cy={48} r={26} fill={errorRed} />
    <Path d="M39 39l18 18M57 39L39 57" stroke={white} strokeWidth={5} {...round} />
  </Art>
)

/**
 * The stroke in the fill's own colour rounds the corners of the triangle and widens it by 5 on
 * each side. The dot of the exclamation mark is a line only 0.1 long, visible because its round
 * caps make it 5.5 wide.
 */
const Failure = ({ size }: ArtProps) => (
  <Art size={size} tone="red">
    <Path
      d="M48 26L72 67H24Z"
      fill={errorRed}
      stroke={errorRed}
      strokeWidth={10}
      strokeLinejoin="round"
    />
    <Path d="M48 40v12M48 62v.1" stroke={white} strokeWidth={5.5} {...round} />
  </Art>
)

/**
 * The white disc over the blue one leaves a rim of 26 - 19 = 7.
 */
const Waiting = ({ size }: ArtProps) => (
  <Art size={size}>
    <Circle cx={48} cy={48} r={26} fill={appBlue} />
    <Circle cx={48} cy={48} r={19} fill={white} />
    <Path d="M48 37v11l7 5" stroke={navy} strokeWidth={4} {...round} />
  </Art>
)

/**
 * The handle comes before the lens so that the lens's outline covers its inner end.
 */
const UnderReview = ({ size }: ArtProps) => (
  <Art size={size}>
    <Rect x={27} y={22} width={36} height={48} rx={7} fill={white} />
    <Path d="M36 34h18M36 43h18M36 52h9" stroke={appBlue} strokeWidth={4} {...round} />
    <Path d="M67 69l7 7" stroke={navy} strokeWidth={6} {...round} />
    <Circle cx={60} cy={61} r={10.5} fill={pale} stroke={navy} strokeWidth={4} />
  </Art>
)

/**
 * The dashes are the teeth. The circumference is 2π × 24 ≈ 150.8, and one dash with its gap is
 * 18.85, which gives 8 even teeth; a new radius needs new dash lengths. A dash spans about 26
 * degrees, so turning by -13 centres the first tooth on the horizontal axis. The disc of 21.5
 * overlaps the teeth, which start at 24 - 4.5 = 19.5, so no gap shows.
 */
const Setting = ({ size }: ArtProps) => (
  <Art size={size}>
    <Circle
      cx={48}
      cy={48}
      r={24}
      stroke={appBlue}
      strokeWidth={9}
      strokeDasharray="10.85 8"
      transform="rotate(-13 48 48)"
    />
    <Circle cx={48} cy={48} r={21.5} fill={appBlue} />
    <Circle cx={48} cy={48} r={9} fill={white} />
  </Art>
)

/**
 * The white ribbon is last because it crosses both lid and box, from 37 down to 72, where the box
 * ends (46 + 26).
 */
const Gift = ({ size }: ArtProps) => (
  <Art size={size}>
    <Path
      d="M48 37c-5-12-17-12-17-5 0 4 6 5 17 5 11 0 17-1 17-5 0-7-12-7-17 5z"
      stroke={navy}
      strokeWidth={4}
      {...round}
    />
    <Rect x={28} y={46} width={40} height={26} rx={6} fill={appBlue} />
    <Rect x={24} y={37} width={48} height={12} rx={4} fill={navy} />
    <Rect x={44} y={37} width={8} height={35} fill={white} />
  </Art>
)

const Message = ({ size }: ArtProps) => (
  <Art size={size}>
    <Path
      d="M34 28h28a10 10 0 0 1 10 10v14a10 10 0 0 1-10 10H46L35 71v-9h-1a10 10 0 0 1-10-10V38a10 10 0 0 1 10-10z"
      fill={appBlue}
    />
    <Path d="M36 40h24M36 50h14" stroke={white} strokeWidth={4.5} {...round} />
  </Art>
)

/**
 * The shackle's ends reach down to 46, below the body's top edge at 43, so the body drawn after it
 * hides them.
 */
const Lock = ({ size }: ArtProps) => (
  <Art size={size}>
    <Path d="M37 46v-8a11 11 0 0 1 22 0v8" stroke={navy} strokeWidth={5} {...round} />
    <Rect x={28} y={43} width={40} height={30} rx={9} fill={appBlue} />
    <Path d="M48 55v6" stroke={white} strokeWidth={6} {...round} />
  </Art>
)

/**
 * An element rather than a component: it takes no props, and both NFC drawings insert it as it is.
 */
const phone = (
  <G>
    <Rect x={25} y={24} width={28} height={48} rx={7} fill={navy} />
    <Rect x={29} y={29} width={20} height={34} rx={3} fill={white} />
  </G>
)

const Nfc = ({ size }: ArtProps) => (
  <Art size={size}>
    {phone}
    <Path
      d="M60 40a14 14 0 0 1 0 16M67 35a23 23 0 0 1 0 26"
      stroke={appBlue}
      strokeWidth={4}
      {...round}
    />
  </Art>
)

/**
 * The card is drawn after the phone because it overlaps the phone's right part, from 40 to 53.
 */
const NfcEnable = ({ size }: ArtProps) => (
  <Art size={size}>
    {phone}
    <Rect x={40} y={38} width={34} height={22} rx={5} fill={appBlue} />
    <Path d="M40 46h34" stroke={navy} strokeWidth={4} />
    <Path d="M46 54h8" stroke={white} strokeWidth={3} {...round} />
  </Art>
)

/** The illustration above a message, by the icon name of the message. */
export const messageArt = {
  success: Success,
  reject: Reject,
  error: Failure,
  setting: Setting,
  gift: Gift,
  waiting: Waiting,
  Msg: Message,
  Lock,
  Lock1: Lock,
  NFCEnable: NfcEnable,
  Nfc,
  underReview: UnderReview,
} satisfies Record<string, ComponentType<ArtProps>>

/**
 * Derived from the keys, which `satisfies` keeps as literals while checking the values, so a new
 * entry extends this type by itself.
 */
export type MessageIcon = keyof typeof messageArt
