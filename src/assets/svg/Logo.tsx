import { Circle, Path, Rect, Svg } from '../../platform/svg'
import { AppColors } from '../../shared/colors'
import { ink } from '../../shared/theme'

/** The symbol of Rudaza: an r over a coin. */
export const Mark = ({ size = 48, onDark = false }) => (
  <Svg width={size} height={size} viewBox="0 0 48 48">
    <Rect width={48} height={48} rx={14} fill={onDark ? AppColors.white : ink.strong} />
    <Path
      d="M16 35V24a10 10 0 0 1 10-10"
      stroke={onDark ? ink.strong : AppColors.white}
      strokeWidth={6.5}
      strokeLinecap="round"
    />
    <Circle cx={31} cy={30} r={5.5} fill={AppColors.appBlue} />
  </Svg>
)

/** The lettering beside the symbol. It is an image, so screen readers need the name as a text too. */
export const Wordmark = ({ height = 24, color = ink.strong as string }) => (
  <Svg width={height * 4.25} height={height} viewBox="0 0 136 32">
    <Path
      d="M3 27v-8a8 8 0 0 1 8-8M18 11v8.5a7.5 7.5 0 0 0 15 0V11M58 3v24M58 19a8 8 0 1 1-16 0a8 8 0 0 1 16 0M84 11v16M84 19a8 8 0 1 1-16 0a8 8 0 0 1 16 0M93 11h13L93 27h13M131 11v16M131 19a8 8 0 1 1-16 0a8 8 0 0 1 16 0"
      stroke={color}
      strokeWidth={4.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
