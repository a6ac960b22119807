import { plainStore } from '../plainStore'
import type { DurableStore } from './types'

export const durableStore: DurableStore = plainStore
