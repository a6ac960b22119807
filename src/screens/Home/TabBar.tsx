import BadgePercent from 'lucide/dist/esm/icons/badge-percent.mjs'
import House from 'lucide/dist/esm/icons/house.mjs'
import Plus from 'lucide/dist/esm/icons/plus.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import ScanQrCode from 'lucide/dist/esm/icons/scan-qr-code.mjs'
import WalletCards from 'lucide/dist/esm/icons/wallet-cards.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t, type TextKey } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import type { TabBarProps } from '../../navigation/tabsOf'
import { nfc } from '../../platform/nfc'
import { useSafeAreaInsets } from '../../platform/safeArea'
import { AppColors } from '../../shared/colors'
import { useIsLow } from '../../shared/screen'
import { edge, ink, space } from '../../shared/theme'
import { AppText } from '../../shared/components/content/AppText'
import { Icon, type Drawing } from '../../shared/components/content/Icon'
import { Moving } from '../../shared/components/motion/Moving'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { holderNow } from '../../store/store'
import { openScanner } from './openScanner'
import { PayFan } from './PayFan'

const slots: Record<string, { label: TextKey; icon: Drawing }> = {
  MainPage: { label: 'Home', icon: House },
  transactions: { label: 'Transactions.Home', icon: ReceiptText },
  offers: { label: 'Promotion.Home', icon: BadgePercent },
  location: { label: 'cards.myCard', icon: WalletCards },
}

/** Index of the middle button among the routes. */
const CENTRE = 2

/** Floating tab bar. Two of its buttons open screens above the tabs. */
export function TabBar({ state, navigation: tabs }: TabBarProps) {
  const [isFanOpen, setFanOpen] = useState(false)
  const navigation = tabs as unknown as Navigation
  // Stay above the navigation bar of Android phones.
  const bottom = Math.max(30, useSafeAreaInsets().bottom + space.xs)
  const isLow = useIsLow()

  function press(name: string, key: string, isFocused: boolean) {
    setFanOpen(false)
    if (name === 'transactions') return navigation.navigate('TransactionsHome')
    const event = tabs.emit({ type: 'tabPress', target: key, canPreventDefault: true })
    if (!isFocused && !event.defaultPrevented) tabs.navigate(name)
  }

  function pressCentre() {
    if (nfc.isOffered) return setFanOpen(!isFanOpen)
    if (holderNow().IsActive) openScanner(navigation)
    else navigation.navigate('TempBasicScreenQR')
  }

  function drawSlot({ name, key }: TabBarProps['state']['routes'][number]) {
    const { label, icon } = slots[name]!
    const isFocused = key === state.routes[state.index]?.key
    const color = isFocused ? AppColors.outlineBlue : AppColors.yps
    return (
      <Touchable
        key={key}
        role="tab"
        aria-selected={isFocused}
        onPress={() => press(name, key, isFocused)}
        style={styles.slot}
      >
        <View style={[styles.icon, isFocused && styles.chosen]}>
          <Icon of={icon} size={20} color={color} />
        </View>
        <AppText bold={isFocused} size="tiny" numberOfLines={1} color={color}>
          {t(label)}
        </AppText>
      </Touchable>
    )
  }

  return (
    <>
      {!isLow && <View style={[styles.fade, { height: bottom + 104 }]} />}
      {nfc.isOffered && (
        <PayFan visible={isFanOpen} onClose={() => setFanOpen(false)} navigation={navigation} />
      )}
      <View role="tablist" style={[styles.bar, isLow ? { top: '100%' } : { bottom }]}>
        {/* Two groups of equal width keep the button in the middle. Inside, wider labels get more room. */}
        <View role="presentation" style={styles.side}>
          {state.routes.slice(0, CENTRE).map(drawSlot)}
        </View>
        <Touchable
          role="tab"
          label={t('TapToPay.ScanCode')}
          aria-expanded={nfc.isOffered ? isFanOpen : undefined}
          onPress={pressCentre}
          style={styles.centre}
        >
          <Moving at={{ rotate: isFanOpen ? -45 : 0 }} duration={100}>
            <Icon of={isFanOpen ? Plus : ScanQrCode} size={26} color={AppColors.white} />
          </Moving>
        </Touchable>
        <View role="presentation" style={styles.side}>
          {state.routes.slice(CENTRE + 1).map(drawSlot)}
        </View>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  // Fades the page out behind the bar, so that rows don't look cut off.
  fade: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    pointerEvents: 'none',
    // Fully white from the bar's upper edge downwards.
    backgroundImage: 'linear-gradient(rgba(255, 255, 255, 0), #FFFFFF 30%)',
  },
  bar: {
    position: 'absolute',
    start: '5%',
    end: '5%',
    height: 64,
    borderRadius: 32,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 6,
    backgroundColor: AppColors.white,
    boxShadow: '0px 8px 28px rgba(8, 30, 66, 0.18)',
    ...edge,
  },
  side: { flex: 1, height: '100%', flexDirection: 'row' },
  slot: { flexGrow: 1, flexShrink: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
  icon: { width: 40, maxWidth: '100%', alignItems: 'center', paddingVertical: 3, borderRadius: 13 },
  chosen: { backgroundColor: ink.tint },
  centre: {
    width: 52,
    height: 52,
    marginHorizontal: 2,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.outlineBlue,
  },
})
