import Ban from 'lucide/dist/esm/icons/ban.mjs'
import History from 'lucide/dist/esm/icons/rotate-ccw-clock.mjs'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { AppColors } from '../../shared/colors'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Icon } from '../../shared/components/content/Icon'
import { Segments } from '../../shared/components/choices/Segments'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { ReceivedRequest } from './ReceivedRequest'
import type { RequestStackRoutes } from './routes'
import { SentRequest } from './SentRequest'

/** The money requests that the holder has received and sent. */
export function TransferRequest({
  navigation,
}: ScreenProps<'TransferRequest', RequestStackRoutes>) {
  return (
    <BaseScreen>
      <TobNavBar
        title={t('RequestMoney.PendingRequest')}
        icon={<Icon of={Ban} size={22} color={AppColors.black} />}
        iconLabel={t('RequestMoney.BlockList')}
        onRightPress={() => navigation.navigate('BlockList')}
        secondIcon={<Icon of={History} size={22} color={AppColors.black} />}
        secondIconLabel={t('RequestMoney.MoneyRequestHistory')}
        onSecondScreenName={() => navigation.navigate('RequestHistory')}
      />
      <Segments
        tabs={[
          { title: t('RequestMoney.Sent'), content: <SentRequest navigation={navigation} /> },
          {
            title: t('RequestMoney.Received'),
            content: <ReceivedRequest navigation={navigation} />,
          },
        ]}
      />
    </BaseScreen>
  )
}
