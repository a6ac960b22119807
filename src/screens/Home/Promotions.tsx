import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Box } from '../../shared/components/content/Box'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { space } from '../../shared/theme'
import { PromotionBanners } from './PromotionBanners'

/** Screen with nothing but the home page's banners. */
export default function Promotions({ navigation }: ScreenProps<'Promotions'>) {
  return (
    <BaseScreen>
      <TobNavBar title={t('Promotion.offers')} />
      <Box mt={space.xl}>
        <PromotionBanners navigation={navigation} />
      </Box>
    </BaseScreen>
  )
}
