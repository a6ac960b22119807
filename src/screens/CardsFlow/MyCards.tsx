import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppText } from '../../shared/components/content/AppText'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Panel } from '../../shared/components/content/Panel'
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
const MOST = 1500

/** A card screen to look at: nothing on it reaches a real card. */
export default function MyCards() {
  const [selected, setSelected] = useState(0)
  const [isOn, setOn] = useState<Record<string, boolean>>({})
  const [limits, setLimits] = useState([400, 200, 1000])
  const switches = [
    t('cards.Virtual.ActivateCard'),
    t('CreditCards.ActivePOS'),
    t('CreditCards.ActivateATM'),
    t('CreditCards.ActivateECom'),
  ]
  return (
    <BaseScreen>
      <TobNavBar title={t('cards.myCard')} />
      <ScrollView contentContainerStyle={styles.page}>
        <CardDeck cards={cards} arts={[]} selected={selected} onSelect={setSelected} />
        <View style={styles.panels}>
          {switches.map((name) => (
            <Panel key={name} style={styles.row}>
              <AppText size="label" color={ink.strong}>
                {name}
              </AppText>
              <VQSwitch
                label={name}
                value={!!isOn[name]}
                onChange={(next) => setOn({ ...isOn, [name]: next })}
              />
            </Panel>
          ))}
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
})
