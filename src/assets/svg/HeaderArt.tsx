import { useId } from 'react'
import { Circle, ClipPath, Defs, G, Path, Svg } from '../../platform/svg'
import { AppColors } from '../../shared/colors'

const HILL = 'M0 0h377v226c-62 54-128 70-204 60C104 277 48 262 0 232z'

/** The background of a header. It stretches to its container, and white texts are placed over it. */
export function HeaderArt() {
  // The id must be unique on the page: browsers use the first clip path with an id, and ignore it
  // when that one is hidden.
  const clip = useId()
  return (
    <Svg width="100%" height="100%" viewBox="0 0 377 294" preserveAspectRatio="none">
      <Defs>
        <ClipPath id={clip}>
          <Path d={HILL} />
        </ClipPath>
      </Defs>
      <Path d={HILL} fill={AppColors.outlineBlue} />
      <G clipPath={`url(#${clip})`}>
        <Circle cx={330} cy={250} r={130} fill={AppColors.appBlue} opacity={0.35} />
        <Circle cx={40} cy={300} r={110} fill={AppColors.appBlue} opacity={0.22} />
        <Circle cx={300} cy={20} r={90} fill={AppColors.white} opacity={0.05} />
      </G>
    </Svg>
  )
}
