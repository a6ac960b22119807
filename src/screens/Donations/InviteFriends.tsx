import HandHeart from 'lucide/dist/esm/icons/hand-heart.mjs'
import Share2 from 'lucide/dist/esm/icons/share-2.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { storePage } from '../../platform/links/storePage'
import { AppColors } from '../../shared/colors'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { Icon } from '../../shared/components/content/Icon'
import { Notice } from '../../shared/components/pages/Notice'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { useShare } from '../../shared/useShare'
import type { DonationStackRoutes } from './routes'

/** Shares an invitation to donate to the same charity. */
export function InviteFriends({
  navigation,
  route,
}: ScreenProps<'InviteFriends', DonationStackRoutes>) {
  const share = useShare()
  async function invite() {
    const provider = route.params?.corporateData?.provider ?? ''
    const words = [t('CorporateFlow.CanSupport'), provider, t('CorporateFlow.DonatingLink')]
    const message = [...words, await storePage()].map((word) => word.trim()).join(' ')
    await share(message)
    navigation.navigate('HomeScreen')
  }
  return (
    <FormScreen
      title={t('CorporateFlow.InviteFriends')}
      footer={
        <VQButton
          type="solid"
          title={t('CorporateFlow.InviteFriends')}
          icon={<Icon of={Share2} size={20} color={AppColors.white} />}
          onPress={() => void invite()}
        />
      }
    >
      <Notice
        fills
        art={<IconArt of={HandHeart} size={180} />}
        heading={t('CorporateFlow.ShareExperienceTo')}
        text={t('CorporateFlow.Description')}
      />
    </FormScreen>
  )
}
