import { messageArt } from '../../assets/svg/messageArt'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Notice } from '../../shared/components/pages/Notice'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'

/** Outcome of a tap-to-pay payment. */
export default function TapToPay({ navigation, route }: ScreenProps<'TapToPay'>) {
  const { type, title, description } = route.params
  const Picture = messageArt[type === 'success' ? 'success' : 'waiting']
  return (
    <BaseScreen>
      <TobNavBar title={t('TapToPay.TapToPay')} type="arrow" />
      <Notice fills art={<Picture size={160} />} heading={title} text={description}>
        <VQButton
          type="solid"
          title={t('TapToPay.Done')}
          onPress={() => navigation.navigate('HomeScreen')}
        />
      </Notice>
    </BaseScreen>
  )
}
