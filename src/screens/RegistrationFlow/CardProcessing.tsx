import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { classicCard } from '../capture/card/cardKinds'
import { CardScan } from '../capture/card/CardScan'
import type { ClassicStackRoutes } from './routes'
import { useCardReading } from './useCardReading'

/** Reads the national ID card. */
export const CardProcessing = ({
  navigation,
}: ScreenProps<'CardProcessing', ClassicStackRoutes>) => (
  <CardScan
    kind={classicCard}
    name={t('NewRegistration.NationalID')}
    onRead={useCardReading(navigation)}
    onGiveUp={navigation.goBack}
    onLeave={navigation.goBack}
  />
)
