import ArrowUp from 'lucide/dist/esm/icons/arrow-up.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import KeyRound from 'lucide/dist/esm/icons/key-round.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Icon } from '../../shared/components/content/Icon'
import { Panel } from '../../shared/components/content/Panel'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { VQSwitch } from '../../shared/components/choices/VQSwitch'
import { ink, space } from '../../shared/theme'
import { CardDeck } from './CardDeck'
import { LimitPanel } from './LimitPanel'

const cards = ['001', '007', '030'].map((Program, index) => ({
  CardNumber: `000000000000000${index}`,
  ExpiryDate: '12/30',
  NameOnCard: '',
  Status: 'Active',
  Program,
}))
/** In fils. */
const MOST = 1_500_000

/** Preview of virtual cards with sample data. Its controls don't call the server. */
export default function MyCards() {
  const [selected, setSelected] = useState(0)
  const [isOn, setOn] = useState<Record<string, boolean>>({})
  const [limits, setLimits] = useState([400_000, 200_000, 1_000_000])
  const switches = [
    { name: t('cards.Virtual.ActivateCard'), note: t('cards.Virtual.ActivateCardReason') },
    { name: t('CreditCards.ActivePOS') },
    { name: t('CreditCards.ActivateATM') },
    { name: t('CreditCards.ActivateECom') },
  ]
  const tiles = [
    { icon: ReceiptText, name: t('cards.Virtual.History') },
    { icon: KeyRound, name: t('cards.viewPin') },
  ]
  return (
    <BaseScreen>
      <TobNavBar title={t('cards.myCard')} />
      <ScrollView contentContainerStyle={styles.page}>
        <CardDeck cards={cards} selected={selected} onSelect={setSelected} />
        <View style={styles.panels}>
          <View style={styles.tiles}>
            {tiles.map(({ icon, name }) => (
              <Panel key={name} style={styles.tile}>
                <Icon of={icon} color={AppColors.outlineBlue} />
                <AppText color={ink.strong} textAlign="center">
                  {name}
                </AppText>
              </Panel>
            ))}
          </View>
          {switches.map(({ name, note }) => (
            <Panel key={name} style={styles.row}>
              <View style={styles.grows}>
                <AppText size="label" color={ink.strong}>
                  {name}
                </AppText>
                {note && (
                  <AppText size="small" color={ink.soft}>
                    {note}
                  </AppText>
                )}
              </View>
              <VQSwitch
                label={name}
                value={!!isOn[name]}
                onChange={(next) => setOn({ ...isOn, [name]: next })}
              />
            </Panel>
          ))}
          <View style={styles.row}>
            <AppText bold color={ink.strong}>
              {t('profile.Limits')}:
            </AppText>
            <View style={styles.period}>
              <AppText color={ink.soft}>{t('profile.PerMonth')}</AppText>
              <Icon of={ArrowUp} size={16} color={ink.soft} />
            </View>
          </View>
          {limits.map((amount, index) => {
            const set = (next: number) => setLimits(limits.with(index, next))
            return (
              <LimitPanel
                key={index}
                channel="1"
                isActive
                isUsable
                amount={amount}
                most={MOST}
                onSave={set}
              />
            )
          })}
        </View>
      </ScrollView>
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  page: { paddingBottom: space.xxl },
  panels: { paddingHorizontal: space.xl, gap: space.m },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  grows: { flex: 1 },
  tiles: { flexDirection: 'row', gap: space.m },
  tile: { flex: 1, alignItems: 'center', gap: space.s },
  period: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
})
