import { Circle, Path, Rect } from '../../platform/svg'
import { AppColors } from '../../shared/colors'
import { SlideArt } from '../../assets/svg/SlideArt'

const { appBlue, lightBlue: navy, outlineBlueV2: pale, white } = AppColors

/** Drawing of a phone with full signal, a coin and a clock. */
export const TopupArt = () => (
  <SlideArt>
    <Rect x={70} y={18} width={88} height={164} rx={18} fill={white} />
    <Rect x={77} y={25} width={74} height={150} rx={12} fill={pale} />
    <Rect x={101} y={31} width={26} height={6} rx={3} fill={white} />
    <Path
      d="M91 122v-8M105 122v-19M119 122v-31M133 122v-44"
      stroke={appBlue}
      strokeWidth={9}
      strokeLinecap="round"
    />
    <Rect x={87} y={142} width={54} height={18} rx={9} fill={navy} />
    <Circle cx={162} cy={66} r={37} fill={navy} />
    <Circle cx={162} cy={66} r={22} fill={appBlue} />
    <Path d="M162 57v18M153 66h18" stroke={white} strokeWidth={5} strokeLinecap="round" />
    <Path
      d="M162 36a30 30 0 1 1-28.5 20.7"
      stroke={white}
      strokeWidth={4.5}
      strokeLinecap="round"
    />
  </SlideArt>
)
