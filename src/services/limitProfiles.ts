import { privateService } from './core/defineService'

/** `RequestType` is "2" or "5" to keep the current profile, "4" to take note of an answer. */
export const RequestToUpgradeLimit = privateService('VQ_RequestToUpgradeLimit', 'TL', [
  'RequestType',
  'ReasonId',
  'ActivityId',
  'Note',
  'Documents',
  'EXT1',
  'EXT2',
  'EXT3',
])
