import { Circle, Path, Rect } from '../../platform/svg'
import { AppColors } from '../../shared/colors'
import { SlideArt } from '../../assets/svg/SlideArt'

const { appBlue, green, lightBlue: navy, outlineBlue, outlineBlueV2: pale, white } = AppColors

/** Drawing of a shopping bag, a parcel and a completed payment. */
export const ShopArt = () => (
  <SlideArt>
    <Rect x={28} y={106} width={72} height={66} rx={10} fill={outlineBlue} />
    <Path d="M48 106h15v66H48z" fill={pale} opacity={0.4} />
    <Path d="M28 128h72" stroke={navy} strokeWidth={3} opacity={0.4} />
    <Path
      d="M92 66h92l9 98a12 12 0 0 1-12 13H95a12 12 0 0 1-12-13z"
      fill={white}
      stroke={white}
      strokeWidth={6}
      strokeLinejoin="round"
    />
    <Path
      d="M114 84V58a24 24 0 0 1 48 0v26"
      stroke={appBlue}
      strokeWidth={7}
      strokeLinecap="round"
    />
    <Path
      d="M138 146c-34-22-17-42 0-28 17-14 34 6 0 28z"
      fill={appBlue}
      stroke={appBlue}
      strokeWidth={3}
      strokeLinejoin="round"
    />
    <Circle cx={186} cy={158} r={27} fill={navy} />
    <Circle cx={186} cy={158} r={21} fill={green} />
    <Path
      d="M177 158.5l6.5 6.5 12-13"
      stroke={white}
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </SlideArt>
)
