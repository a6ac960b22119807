/*
 * Two static drawings share one frame: `Framed` sets the size and draws the corner marks after its
 * children, so the marks lie on top. The shapes are painted in the order in which they are
 * written.
 */
import type { ReactNode } from 'react'
import { Art } from '../../assets/svg/Art'
import { Circle, Path, Rect } from '../../platform/svg'
import { AppColors } from '../colors'

/**
 * `lightBlue` goes by the name `navy` here.
 */
const { appBlue, lightBlue: navy, outlineBlue, white } = AppColors
/**
 * Without `as const` both values would widen to `string`, which props that take a fixed set of
 * words refuse.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const
const SIZE = 190

/** A drawing inside the corner marks of a camera's window. */
const Framed = ({ children }: { children: ReactNode }) => (
  <Art size={SIZE}>
    {children}
    <Path
      d="M17 33v-6a6 6 0 0 1 6-6h6M67 21h6a6 6 0 0 1 6 6v6M79 63v6a6 6 0 0 1-6 6h-6M29 75h-6a6 6 0 0 1-6-6v-6"
      stroke={navy}
      strokeWidth={3}
      {...round}
    />
  </Art>
)

/**
 * The card reaches from 23 to 73 across and from 32 to 64 down, centred on 48 like the corner
 * marks, which run from 17 to 79.
 */
export const CardPreparationArt = () => (
  <Framed>
    <Rect x={23} y={32} width={50} height={32} rx={5} fill={white} />
    <Rect x={23} y={32} width={50} height={8} rx={4} fill={appBlue} />
    <Circle cx={34} cy={49} r={4} fill={outlineBlue} />
    <Path d="M27 60c.6-4.500 3-6 7-6s6.400 1.500 7 6z" fill={outlineBlue} />
    <Path d="M47 47h20M47 53h20M47 59h11" stroke={appBlue} strokeWidth={2.5} {...round} />
  </Framed>
)

/**
 * The order matters: the head covers the top of the neck, the hair covers the head, and the eyes
 * and mouth come last.
 */
export const FacePreparationArt = () => (
  <Framed>
    <Path d="M28 70c2-9 9-13 20-13s18 4 20 13z" fill={appBlue} />
    <Path d="M42 52h12v9a6 6 0 0 1-12 0z" fill="#F2C6A0" />
    <Circle cx={48} cy={42} r={14} fill="#F9D7B5" />
    <Path
      d="M34 41c-1-11 6-17 14-17s15 6 14 17c-3-2-4-6-5-9-5 3-14 4-19 3-1 2-2 5-4 6z"
      fill={navy}
    />
    <Circle cx={43} cy={43} r={1.7} fill={navy} />
    <Circle cx={53} cy={43} r={1.7} fill={navy} />
    <Path d="M42.500 48.500q5.500 5 11 0" stroke={navy} strokeWidth={2} {...round} />
  </Framed>
)
