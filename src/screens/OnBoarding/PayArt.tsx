import { Circle, G, Path, Rect } from '../../platform/svg'
import { AppColors } from '../../shared/colors'
import { SlideArt } from '../../assets/svg/SlideArt'

const { appBlue, lightBlue: navy, outlineBlue, outlineBlueV2: pale, white } = AppColors

/** Drawing of a card, a QR code and a phone that pays. */
export const PayArt = () => (
  <SlideArt>
    <G transform="rotate(-12 120 100)">
      <Rect x={48} y={42} width={142} height={92} rx={14} fill={outlineBlue} />
    </G>
    <G transform="rotate(4 120 100)">
      <Rect x={52} y={62} width={148} height={96} rx={14} fill={white} />
      <Rect x={66} y={78} width={26} height={20} rx={5} fill={appBlue} />
      <Path
        d="M106 80a12 12 0 0 1 0 16M114 75a20 20 0 0 1 0 26M122 70a28 28 0 0 1 0 36"
        stroke={navy}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Circle cx={168} cy={138} r={10} fill={appBlue} />
      <Circle cx={181} cy={138} r={10} fill={navy} opacity={0.85} />
    </G>
    <Rect x={34} y={112} width={70} height={70} rx={16} fill={navy} />
    <Path
      d="M49 127h14v14H49zM75 127h14v14H75zM49 153h14v14H49z"
      stroke={white}
      strokeWidth={5}
      strokeLinejoin="round"
    />
    <Path d="M75 153h5M89 153v5M77 167h12" stroke={pale} strokeWidth={5} strokeLinecap="round" />
  </SlideArt>
)
