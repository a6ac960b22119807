import { privateService } from './defineService'

/** `RequestType` is "2" or "5" to keep the current profile, "4" to take note of an answer. */
export type UpgradeLimitRequest = {
  RequestType: string
  ReasonId: string
  ActivityId: string
  Note: string
  Documents: string
  EXT1: string
  EXT2: string
  EXT3: string
}

export const RequestToUpgradeLimit = privateService<UpgradeLimitRequest>(
  'VQ_RequestToUpgradeLimit',
  'TL',
)
