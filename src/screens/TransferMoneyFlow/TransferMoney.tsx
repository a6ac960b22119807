import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Segments } from '../../shared/components/choices/Segments'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { Alias } from './Alias'
import { CliqNotice } from './CliqNotice'
import { IBAN } from './IBAN'
import type { TransferStackRoutes } from './routes'

type Props = ScreenProps<'TransferMoney', TransferStackRoutes>

/** Sends money to a wallet, by its number or alias, or to a bank account. */
export function TransferMoney({ navigation, route }: Props) {
  return (
    <BaseScreen>
      <TobNavBar title={t('TransferMoney.TransferMoney')} />
      <Segments
        // A receiver who was chosen on another page starts a new, empty form.
        key={route.params?.selectedPhone}
        tabs={[
          {
            title: t('cliqBeforeandafter.Cliq'),
            content: (
              <>
                <CliqNotice />
                <Alias navigation={navigation} route={route} />
              </>
            ),
          },
          {
            title: t('IBAN.IBAN'),
            content: (
              <>
                <CliqNotice />
                <IBAN navigation={navigation} />
              </>
            ),
          },
        ]}
      />
    </BaseScreen>
  )
}
