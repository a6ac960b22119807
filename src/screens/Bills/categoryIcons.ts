import Activity from 'lucide/dist/esm/icons/activity.mjs'
import CloudLightning from 'lucide/dist/esm/icons/cloud-lightning.mjs'
import Database from 'lucide/dist/esm/icons/database.mjs'
import DollarSign from 'lucide/dist/esm/icons/dollar-sign.mjs'
import FaceSmiling from 'lucide/dist/esm/icons/face-slightly-smiling.mjs'
import Heart from 'lucide/dist/esm/icons/heart.mjs'
import Layers from 'lucide/dist/esm/icons/layers.mjs'
import LifeBuoy from 'lucide/dist/esm/icons/life-buoy.mjs'
import PenTool from 'lucide/dist/esm/icons/pen-tool.mjs'
import Rss from 'lucide/dist/esm/icons/rss.mjs'
import Share from 'lucide/dist/esm/icons/share-2.mjs'
import ShoppingCart from 'lucide/dist/esm/icons/shopping-cart.mjs'
import Speaker from 'lucide/dist/esm/icons/speaker.mjs'
import TrendingDown from 'lucide/dist/esm/icons/trending-down.mjs'
import TrendingUp from 'lucide/dist/esm/icons/trending-up.mjs'
import Umbrella from 'lucide/dist/esm/icons/umbrella.mjs'
import Zap from 'lucide/dist/esm/icons/zap.mjs'
import type { Drawing } from '../../shared/components/content/Icon'

/** Icons by category code. Other categories have none. */
export const categoryIcons: Partial<Record<string, Drawing>> = {
  FUGS: Zap,
  FIFS: TrendingUp,
  ASSO: Database,
  ECOM: ShoppingCart,
  CHRT: Share,
  EDUC: PenTool,
  BKSV: DollarSign,
  TELC: Rss,
  OTHR: Activity,
  UTIL: CloudLightning,
  INSR: LifeBuoy,
  GOVT: Layers,
  TRSV: TrendingDown,
  ENTR: FaceSmiling,
  TRAN: Umbrella,
  MEDI: Heart,
  MDIA: Speaker,
}
