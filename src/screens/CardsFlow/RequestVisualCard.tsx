import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs'
import { useContext } from 'react'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { RudazaVCardCreate } from '../../services/cards'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { Notice } from '../../shared/components/pages/Notice'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { useStep } from '../../shared/useStep'
import type { CardStackRoutes } from './routes'

/** Stands for the new card until the server tells its own. */
const madeCard = { cardNumber: '0000', expiryDate: '12/30' }

/** Gets a card that exists on the phone alone. */
export default function RequestVisualCard({
  navigation,
}: ScreenProps<'RequestVisualCard', CardStackRoutes>) {
  const { say } = useContext(MessageContext)
  const { run } = useStep()
  const create = () =>
    run(async ({ ask }) => {
      await ask(RudazaVCardCreate(), { title: t('General.Errors.error') })
      say({
        icon: 'success',
        title: t('cards.Success'),
        onPress: () => navigation.navigate('ChargeVisualCard', madeCard),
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
