import { t } from '../../i18n'
import type { Routes, ScreenProps } from '../../navigation/routes'
import { GetPublicToken, RenewToken } from '../../services/core/tokens'
import { AppText } from '../../shared/components/content/AppText'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { VQButton } from '../../shared/components/buttons/VQButton'

type Way = {
  title: string
  route: keyof Routes
  params?: { screen: string }
  token?: () => Promise<unknown>
  /** Waits for the token before opening the route. */
  waits?: boolean
}

const ways = (): Way[] => [
  { title: t('Home'), route: 'HomeScreen', token: RenewToken },
  {
    title: t('General.signUp'),
    route: 'RegistrationStackScreen',
    params: { screen: 'SignInForm' },
    token: GetPublicToken,
  },
  { title: 'Sign In', route: 'LoginStackScreen', token: GetPublicToken },
  { title: 'Digital Vouchers', route: 'MainDigitalVouchers', token: RenewToken, waits: true },
  { title: 'Recharge', route: 'RechargeStackScreen', token: RenewToken, waits: true },
  { title: 'Corporate', route: 'CorporateSlackScreen', token: RenewToken, waits: true },
  { title: 'Merchant', route: 'Merchant' },
  { title: t('CICO.CashIn'), route: 'CashInStackScreen', token: RenewToken },
  { title: 'Cash Out', route: 'CashOutStackScreen', token: RenewToken },
  {
    title: 'International Remittances',
    route: 'InternationalRemittancesSlackScreen',
    token: RenewToken,
    waits: true,
  },
  { title: t('TransferMoney.Transfer'), route: 'TransferMoneySlackSlackScreen' },
  { title: 'My Profile', route: 'MyProfileStackScreen', token: RenewToken },
  { title: 'Cards', route: 'CardsStackScreen' },
]

/** Menu of the main flows, for developers. */
export default function Intro({ navigation }: ScreenProps<'Intro'>) {
  const open = async ({ route, params, token, waits }: Way) => {
    const preparing = token?.()
    if (waits) await preparing
    navigation.dispatch({ type: 'NAVIGATE', payload: { name: route, params } })
  }
  return (
    <ScrollView contentContainerStyle={{ padding: 20, gap: 40 }}>
      <AppText role="heading" bold={false} size="title" textAlign="center">
        Intro
      </AppText>
      {ways().map((way) => (
        <VQButton key={way.route} type="solid" title={way.title} onPress={() => void open(way)} />
      ))}
    </ScrollView>
  )
}
