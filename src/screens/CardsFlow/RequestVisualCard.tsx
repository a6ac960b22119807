import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { RudazaVCardCreate } from '../../services/cards'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Notice } from '../../shared/components/pages/Notice'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { useStep } from '../../shared/useStep'
import type { CardStackRoutes } from './routes'

/** Placeholder, since the server's reply has no data of the new card. */
const placeholderCard = { cardNumber: '0000', expiryDate: '12/30' }

/** Creates a virtual card. */
export default function RequestVisualCard({
  navigation,
}: ScreenProps<'RequestVisualCard', CardStackRoutes>) {
  const { run } = useStep()
  const create = () =>
    run(async ({ ask, tell }) => {
      await ask(RudazaVCardCreate(), { title: t('General.Errors.error') })
      tell({
        icon: 'success',
        title: t('cards.Success'),
        onPress: () => navigation.navigate('ChargeVisualCard', placeholderCard),
      })
    })
  return (
    <BaseScreen>
      <TobNavBar title={t('cards.myCard')} />
      <Notice
        fills
        art={<IconArt of={CreditCard} size={160} />}
        heading={t('cards.Virtual.Title')}
        text={t('cards.Virtual.Line')}
      >
        <VQButton type="solid" title={t('cards.Virtual.Get')} onPress={() => void create()} />
      </Notice>
    </BaseScreen>
  )
}
