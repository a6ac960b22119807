import {
  ClassicGetBackProcessedText,
  ClassicGetFrontProcessedText,
  GetBackProcessedText,
  GetFrontProcessedText,
  GetGazaFrontProcessedText,
} from './cardTexts'

export type Side = 'front' | 'back'

/** How a flow has a card read. */
export type CardKind<Front = unknown, Back = unknown> = {
  order: readonly [Side, Side]
  /** What a side needs to say; nothing is read before all of it is found. */
  front: (text: string) => Front | undefined
  back: (text: string) => Back | undefined
  /**
   * "confirmed": the holder looks at each photo, and has two minutes to get it. "shown": each side is
   * first shown to the holder, who then has all the time there is.
   */
  way: 'confirmed' | 'shown'
  /** The second time that the front takes too long is the last one. */
  endsWithTime?: boolean
}

const kind = <Front, Back>(rules: CardKind<Front, Back>) => rules

export const nationalIdCard = kind({
  order: ['front', 'back'],
  front: GetFrontProcessedText,
  back: GetBackProcessedText,
  way: 'confirmed',
})

export const gazaStripCard = kind({ ...nationalIdCard, front: GetGazaFrontProcessedText })

export const classicCard = kind({
  order: ['back', 'front'],
  front: ClassicGetFrontProcessedText,
  back: ClassicGetBackProcessedText,
  way: 'shown',
})

export const renewedCard = kind({
  ...classicCard,
  order: ['front', 'back'],
  way: 'confirmed',
  endsWithTime: true,
})
