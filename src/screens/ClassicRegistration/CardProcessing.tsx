import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { useDraftPage } from '../../shared/useDraftPage'
import { classicCard } from '../../shared/capture/card/cardKinds'
import { CardScan } from '../../shared/capture/card/CardScan'
import { classicRegistration } from './pages'
import type { ClassicStackRoutes } from './routes'
import { useCardReading } from './useCardReading'

/** Scans the national ID card. */
export function CardProcessing({ navigation }: ScreenProps<'CardProcessing', ClassicStackRoutes>) {
  const page = useDraftPage(classicRegistration, 'CardProcessing', {
    // Back must not return to the scanner of a card that was read.
    open: (name) => navigation.replace(name),
  })
  return (
    <CardScan
      kind={classicCard}
      name={t('NewRegistration.NationalID')}
      onRead={useCardReading(page, navigation.isFocused)}
      onGiveUp={navigation.goBack}
      onLeave={navigation.goBack}
    />
  )
}
