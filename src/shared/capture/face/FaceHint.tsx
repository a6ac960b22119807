import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Circle, Ellipse, Path, Svg } from '../../../platform/svg'
import { AppColors } from '../../colors'
import { Swaying } from '../../components/motion/Swaying'
import type { Place } from '../../components/motion/motionTypes'
import type { LivenessAction } from './detections'

const SIZE = 76
const line = { stroke: AppColors.white, strokeWidth: 3, strokeLinecap: 'round' } as const

const Layer = ({ children }: { children: ReactNode }) => (
  <Svg width={SIZE} height={SIZE} viewBox="0 0 76 76">
    {children}
  </Svg>
)
const Eyes = () => (
  <>
    <Circle cx={29} cy={33} r={3} fill={AppColors.white} />
    <Circle cx={47} cy={33} r={3} fill={AppColors.white} />
  </>
)
const ClosedEyes = () => <Path {...line} d="M25 33q4 4 8 0M43 33q4 4 8 0" />
const Mouth = () => <Path {...line} d="M31 50h14" />
const Smile = () => <Path {...line} d="M28 47q10 10 20 0" />

const hidden = { opacity: 0 }
/** `still` is always drawn. `moving` sways between its place and `to`. */
const looks: Record<LivenessAction, { still?: ReactNode; moving: ReactNode; to: Place }> = {
  TURN_HEAD_RIGHT: {
    moving: (
      <>
        <Eyes />
        <Mouth />
      </>
    ),
    to: { x: 11 },
  },
  TURN_HEAD_LEFT: {
    moving: (
      <>
        <Eyes />
        <Mouth />
      </>
    ),
    to: { x: -11 },
  },
  NOD: {
    moving: (
      <>
        <Eyes />
        <Mouth />
      </>
    ),
    to: { y: -9 },
  },
  BLINK: {
    still: (
      <>
        <ClosedEyes />
        <Mouth />
      </>
    ),
    moving: <Eyes />,
    to: hidden,
  },
  SMILE: {
    still: (
      <>
        <Eyes />
        <Smile />
      </>
    ),
    moving: null,
    to: hidden,
  },
}

/** An animated face that shows the movement to do, mirrored like the camera's picture. */
export function FaceHint({ action }: { action: LivenessAction }) {
  const { still, moving, to } = looks[action]
  return (
    <View style={{ width: SIZE, height: SIZE }}>
      <Layer>
        <Ellipse
          cx={38}
          cy={38}
          rx={25}
          ry={32}
          stroke={AppColors.white}
          strokeWidth={3}
          opacity={0.6}
        />
        {still}
      </Layer>
      <Swaying key={action} to={to} duration={900} style={StyleSheet.absoluteFill}>
        <Layer>{moving}</Layer>
      </Swaying>
    </View>
  )
}
