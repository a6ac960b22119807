import SlidersHorizontal from 'lucide/dist/esm/icons/sliders-horizontal.mjs'
import Unplug from 'lucide/dist/esm/icons/unplug.mjs'
import { useContext, useState } from 'react'
import { t } from '../../../i18n'
import type { Navigation, ScreenProps } from '../../../navigation/routes'
import { ListItem } from '../../../shared/components/lists/ListItem'
import { AnswerView } from '../../../shared/components/lists/AnswerView'
import { BaseScreen } from '../../../shared/components/pages/BaseScreen'
import { ScrollView } from '../../../shared/components/pages/ScrollView'
import { TobNavBar } from '../../../shared/components/pages/TobNavBar'
import { MessageContext } from '../../../shared/components/popups/MessageProvider'
import { space } from '../../../shared/theme'
import { useLostRecord } from '../../../shared/useLostRecord'
import { useAppSelector } from '../../../store/store'
import { MenuGroup } from '../MenuGroup'
import { CliqOffer } from './CliqOffer'
import { CliqTermsLink } from './CliqTermsLink'

/** Offers CliQ to wallets without it. For all others, opens the CliQ menu. */
export default function Cliq({ navigation }: ScreenProps<'Cliq'>) {
  const isMember = useAppSelector(({ userSettings: { UserSettings: holder } }) => {
    return holder.isLinked && ['true', '1'].includes(String(holder.IsCliqRegistered))
  })
  const lostRecord = useLostRecord()
  if (lostRecord)
    return (
      <BaseScreen>
        <TobNavBar title={t('profile.Cliq')} />
        <AnswerView answer={lostRecord}>{() => null}</AnswerView>
      </BaseScreen>
    )
  return isMember ? <Member navigation={navigation} /> : <Offer navigation={navigation} />
}

function Offer({ navigation }: { navigation: Navigation }) {
  const [isAgreed, setAgreed] = useState(false)
  return (
    <CliqOffer
      terms={{
        value: isAgreed,
        onChange: setAgreed,
        label: t('profile.CliqTerms'),
        title: <CliqTermsLink navigation={navigation} />,
      }}
      button={t('profile.Subscribe')}
      onAgreed={() => navigation.navigate('SubscribeOTP')}
    />
  )
}

function Member({ navigation }: { navigation: Navigation }) {
  const { confirm } = useContext(MessageContext)
  const leave = () =>
    confirm({
      icon: 'error',
      title: t('profile.Warning'),
      text: t('profile.unRegisterCliq'),
      button: t('profile.Confirm'),
      hasCross: true,
      onPress: () => navigation.navigate('UnRegisterSendOTP', { ForceUpdate: 'false' }),
    })
  return (
    <BaseScreen>
      <TobNavBar title={t('profile.Cliq')} />
      <ScrollView contentContainerStyle={{ paddingVertical: space.s }}>
        <MenuGroup>
          <ListItem
            icon={SlidersHorizontal}
            title={t('profile.CliqManag')}
            onPress={() => navigation.navigate('CliqManagement')}
          />
          <ListItem icon={Unplug} title={t('profile.UnsubscribeCliQ')} onPress={leave} />
        </MenuGroup>
      </ScrollView>
    </BaseScreen>
  )
}
