import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import KeyRound from 'lucide/dist/esm/icons/key-round.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { nfc } from '../../platform/nfc'
import { ChangeRudazaCardStatus, type CardRecord } from '../../services/cards'
import { removePhoneCard } from '../../services/tapToPay'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Icon, type Drawing } from '../../shared/components/content/Icon'
import { Panel } from '../../shared/components/content/Panel'
import { LostPart } from '../../shared/components/lists/LostPart'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { VQSwitch } from '../../shared/components/choices/VQSwitch'
import { ink, smooth, space } from '../../shared/theme'
import { lostOf } from '../../shared/useAnswer'
import { useStep } from '../../shared/useStep'
import { cardId } from '../../store/cardId'
import { holderNow } from '../../store/store'
import { AppleWalletRow } from './AppleWalletRow'
import { CardLimits } from './CardLimits'
import { isExpired } from './expiry'
import { CardLimitMaxima, type LimitPeriod } from './limits'
import { ManagePinCode } from './ManagePinCode'
import type { CardStackRoutes } from './routes'
import { SpentAmount, useSpent } from './SpentAmount'
import { TapToPayRow } from './TapToPayRow'
import { useCardLimits } from './useCardLimits'

type Props = {
  card: CardRecord
  navigation: Navigation<CardStackRoutes>
  /** State of the period whose limits are shown. The parent keeps it when another card is selected. */
  limitPeriod: [LimitPeriod, (period: LimitPeriod) => void]
}

/** Actions and limits of a prepaid card. Give it the card's id as `key`, so that no state is reused. */
export function CardDetails({ card, navigation, limitPeriod }: Props) {
  const [isPinShown, setPinShown] = useState(false)
  const [level] = useState(() => holderNow().ProfileLevel)
  const hasExpired = isExpired(card.ExpiryDate)
  const isActive = card.Status === 'Active' && !hasExpired
  const switchCard = useCardStatus(card)
  const params = { kind: 'DebitCard', id: cardId(card) } as const
  const spent = useSpent(card)
  const limits = useCardLimits(card, 'DebitCard')
  const lost = lostOf(spent.answer, limits.risks, limits.contactless)

  return (
    <View style={styles.panel}>
      <Panel style={styles.row}>
        <View style={styles.texts}>
          <AppText bold size="body" color={ink.strong}>
            {t('cards.ActivateCard')}
          </AppText>
          <AppText size="note" color={ink.soft}>
            {t('cards.CardDes')}
          </AppText>
        </View>
        <VQSwitch
          label={t('cards.ActivateCard')}
          value={isActive}
          disableSwitch={hasExpired}
          onChange={() => void switchCard()}
        />
      </Panel>
      <AppleWalletRow card={card} />
      {nfc.isOffered && <TapToPayRow card={card} navigation={navigation} />}
      {lost && (
        <Panel>
          <LostPart answer={lost}>{t('General.MayBeIncomplete')}</LostPart>
        </Panel>
      )}
      <SpentAmount {...spent} />
      <View style={styles.entries}>
        <Entry
          icon={ReceiptText}
          title={t('cards.historyButton')}
          disabled={hasExpired || !['Active', 'Blocked'].includes(card.Status)}
          onPress={() => navigation.navigate('CardHistory', params)}
        />
        <Entry
          icon={KeyRound}
          title={t('cards.ManagePIN')}
          disabled={!isActive}
          onPress={() => setPinShown(true)}
        />
      </View>
      <CardLimits
        limits={limits}
        maximaOf={(channel) => CardLimitMaxima(level, channel)}
        isUsable={isActive}
        period={limitPeriod[0]}
        onPeriod={limitPeriod[1]}
      />
      <ManagePinCode
        visible={isPinShown}
        onClose={() => setPinShown(false)}
        card={params}
        navigation={navigation}
      />
    </View>
  )
}

/** Returns a function that freezes an active card and activates a frozen one. */
function useCardStatus({ CardNumber, Status }: CardRecord) {
  const { run } = useStep()
  return () =>
    run(async ({ ask, wait }) => {
      const next = Status === 'Active' ? '3' : '2'
      const change = ChangeRudazaCardStatus({ CardNumber, Status: next })
      const { outcome } = await wait(change)
      // The copy for tap to pay on the phone doesn't follow the card's status, so remove it. Without an answer the
      // card may be frozen too.
      if (outcome !== 'refused' && nfc.isOffered) await removePhoneCard(CardNumber)
      await ask(change)
    })
}

type EntryProps = { icon: Drawing; title: string; disabled: boolean; onPress: () => void }

const Entry = ({ icon, title, disabled, onPress }: EntryProps) => (
  <Touchable
    disabled={disabled}
    onPress={onPress}
    style={[styles.entry, disabled && styles.disabled]}
  >
    <Icon of={icon} color={disabled ? AppColors.gray : AppColors.outlineBlue} />
    <AppText size="label" color={disabled ? AppColors.gray : ink.strong}>
      {title}
    </AppText>
  </Touchable>
)

const styles = StyleSheet.create({
  panel: { paddingHorizontal: space.xl, gap: space.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  texts: { flex: 1, gap: 2 },
  entries: { flexDirection: 'row', gap: space.m },
  entry: {
    flex: 1,
    minHeight: 88,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    borderWidth: 1,
    borderColor: ink.hairline,
    backgroundColor: AppColors.white,
    ...smooth(16),
  },
  disabled: { backgroundColor: AppColors.backgroundGray },
})
