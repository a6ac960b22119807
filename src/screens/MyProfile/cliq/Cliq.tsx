import SlidersHorizontal from 'lucide/dist/esm/icons/sliders-horizontal.mjs'
import Unplug from 'lucide/dist/esm/icons/unplug.mjs'
import Zap from 'lucide/dist/esm/icons/zap.mjs'
import { useContext, useState } from 'react'
import { ScrollView } from 'react-native'
import { IconArt } from '../../../assets/svg/Art'
import { t } from '../../../i18n'
import type { Navigation, ScreenProps } from '../../../navigation/routes'
import { VQButton } from '../../../shared/components/buttons/VQButton'
import { CheckBox } from '../../../shared/components/choices/CheckBox'
import { ListItem } from '../../../shared/components/lists/ListItem'
import { BaseScreen } from '../../../shared/components/pages/BaseScreen'
import { Notice } from '../../../shared/components/pages/Notice'
import { TobNavBar } from '../../../shared/components/pages/TobNavBar'
import { MessageContext } from '../../../shared/components/popups/MessageProvider'
import { space } from '../../../shared/theme'
import { useAppSelector } from '../../../store/store'
import { MenuGroup } from '../MenuGroup'
import { CliqTermsLink } from './CliqTermsLink'

/** Offers CliQ to a wallet that doesn't take part, and leads all others to what they have there. */
export default function Cliq({ navigation }: ScreenProps<'Cliq'>) {
  const isMember = useAppSelector(({ userSettings: { UserSettings: holder } }) => {
    return !!holder.isLinked && ['true', '1'].includes(String(holder.IsCliqRegistered))
  })
  return isMember ? <Member navigation={navigation} /> : <Offer navigation={navigation} />
}

function Offer({ navigation }: { navigation: Navigation }) {
  const { say } = useContext(MessageContext)
  const [isAgreed, setAgreed] = useState(false)
  const subscribe = () => {
    if (isAgreed) return navigation.navigate('SubscribeOTP')
    say({
      icon: 'error',
      title: t('profile.PleaseTryAgain'),
      text: t('profile.ApproveCliqTerms'),
    })
  }
  return (
    <BaseScreen>
      <TobNavBar />
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Notice
          fills
          art={<IconArt of={Zap} size={160} />}
          heading={t('profile.CliqReg')}
          text={t('profile.CliqDes')}
        >
          <CheckBox
            selected={isAgreed}
            onChange={setAgreed}
            label={`CliQ ${t('profile.TermsAndConditions')}`}
            title={<CliqTermsLink navigation={navigation} />}
            containerStyle={{ justifyContent: 'center' }}
          />
          <VQButton type="solid" title={t('profile.Subscribe')} onPress={subscribe} />
        </Notice>
      </ScrollView>
    </BaseScreen>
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
