import {
  ClassicGetBackProcessedText,
  ClassicGetFrontProcessedText,
  GetBackProcessedText,
  GetFrontProcessedText,
  GetGazaFrontProcessedText,
} from './cardTexts'

export type Side = 'front' | 'back'

/** How a flow scans a card. */
export type CardKind<Front = unknown, Back = unknown> = {
  order: readonly [Side, Side]
  /** Parse the recognised text of a side. They return undefined until all data are found. */
  front: (text: string) => Front | undefined
  back: (text: string) => Back | undefined
  /**
   * "confirmed": the holder confirms each photo, and has two minutes for each side. "shown": a sheet
   * announces each side, and there is no time limit.
   */
  way: 'confirmed' | 'shown'
  /** The scan fails at the second timeout of the front. */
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
