import BellOff from 'lucide/dist/esm/icons/bell-off.mjs'
import BellRing from 'lucide/dist/esm/icons/bell-ring.mjs'
import Fingerprint from 'lucide/dist/esm/icons/fingerprint-pattern.mjs'
import KeyRound from 'lucide/dist/esm/icons/key-round.mjs'
import Languages from 'lucide/dist/esm/icons/languages.mjs'
import LockKeyhole from 'lucide/dist/esm/icons/lock-keyhole.mjs'
import Smartphone from 'lucide/dist/esm/icons/smartphone.mjs'
import { useState } from 'react'
import { t, useLanguage } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { UpdateDisturbMode } from '../../services/accountUpdateServices'
import { renew } from '../../session/useSession'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { VQSwitch } from '../../shared/components/choices/VQSwitch'
import type { Drawing } from '../../shared/components/content/Icon'
import { ListItem } from '../../shared/components/lists/ListItem'
import { LostPart } from '../../shared/components/lists/LostPart'
import { Skeleton } from '../../shared/components/lists/Skeleton'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { space } from '../../shared/theme'
import { changePart } from '../../shared/changePart'
import { noAnswer } from '../../shared/messages'
import { useLanguageSwitch } from '../../shared/useLanguageSwitch'
import { useLostRecord } from '../../shared/useLostRecord'
import { useStep } from '../../shared/useStep'
import { changeHolder, holderNow, useAppSelector } from '../../store/store'
import { LanguagePopUp, supportedLanguages } from './LanguagePopUp'
import { MenuGroup } from './MenuGroup'
import type { ProfileStackRoutes } from './routes'

/** The holder's settings, with links to change the password and the PIN. */
export default function Settings({ navigation }: ScreenProps<'Settings', ProfileStackRoutes>) {
  const { isSlience, isAllowToSend, enableSmartLogin } = useAppSelector(
    ({ userSettings }) => userSettings.UserSettings,
  )
  const language = useLanguage()
  const [isChoosing, setChoosing] = useState(false)
  const switchTo = useLanguageSwitch()
  const { run } = useStep()
  const lostRecord = useLostRecord()

  /** The service takes both flags, and another phone may have changed the other one. */
  const saveFlags = (change: { isSlience: boolean } | { isAllowToSend: boolean }) =>
    run(async ({ ask, wait, tell }) => {
      if (!(await wait(renew()))) return tell(noAnswer())
      const { walletId = '', isSlience = false, isAllowToSend = false } = holderNow()
      await changePart(
        `notifications ${walletId}`,
        { isSlience, isAllowToSend },
        (flags) => ({ ...flags, ...change }),
        async (flags) => {
          await ask(UpdateDisturbMode({ walletId, ...flags }))
          changeHolder({ ...flags, isOutdated: false })
        },
      )
    })

  const current = supportedLanguages.find(({ value }) => value === language)!
  return (
    <BaseScreen>
      <TobNavBar title={t('profile.Settings')} />
      <ScrollView contentContainerStyle={{ paddingVertical: space.s }}>
        <MenuGroup>
          <ListItem
            icon={KeyRound}
            title={t('profile.ChangePassword')}
            onPress={() => navigation.navigate('ChangePassword')}
          />
          <ListItem
            icon={LockKeyhole}
            title={t('profile.PinOption')}
            onPress={() => navigation.navigate('ChangePin')}
          />
          {lostRecord?.isLoading && <Skeleton style={{ height: 150 }} />}
          {lostRecord && !lostRecord.isLoading && (
            <LostPart answer={lostRecord} style={{ paddingVertical: space.l }}>
              {t('profile.dontDisturb')} · {t('profile.UseHighPrioitynotifications')}:
            </LostPart>
          )}
          {!lostRecord && (
            <SwitchItem
              icon={BellOff}
              title={t('profile.dontDisturb')}
              description={t('profile.disturbDes')}
              value={isSlience}
              onChange={(value) => saveFlags({ isSlience: value })}
            />
          )}
          {!lostRecord && (
            <SwitchItem
              icon={BellRing}
              title={t('profile.UseHighPrioitynotifications')}
              description={t('profile.notifcationDes')}
              value={isAllowToSend}
              onChange={(value) => saveFlags({ isAllowToSend: value })}
            />
          )}
          <SwitchItem
            icon={Fingerprint}
            title={t('profile.SmartLogin')}
            description={t('profile.SLDescription')}
            value={enableSmartLogin}
            onChange={(value) => changeHolder({ enableSmartLogin: value })}
          />
          <ListItem
            icon={Languages}
            title={t('profile.Language')}
            description={t(`profile.${current.name}`)}
            onPress={() => setChoosing(true)}
          />
          <ListItem
            icon={Smartphone}
            title={t('profile.YourDevices')}
            onPress={() => navigation.navigate('YourDevices')}
          />
        </MenuGroup>
      </ScrollView>
      <LanguagePopUp
        visible={isChoosing}
        onClose={() => setChoosing(false)}
        onButtonPress={(chosen) => void switchTo(chosen)}
      />
    </BaseScreen>
  )
}

type SwitchProps = {
  icon: Drawing
  title: string
  description: string
  value?: boolean
  onChange: (value: boolean) => void
}

const SwitchItem = ({ value = false, onChange, ...texts }: SwitchProps) => (
  <ListItem {...texts} right={<VQSwitch label={texts.title} value={value} onChange={onChange} />} />
)
