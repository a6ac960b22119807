import { publicService } from './core/defineService'
import { filled, record, rows, type ReadBy } from './core/read'

export const occasion = record({ ID: filled, Desc: filled })
export type Occasion = ReadBy<typeof occasion>

/** What a group may be asked for money for. */
export const getOccasions = publicService('VQ_TR_GetOccasionsList', ['LanguageID'], rows(occasion))
