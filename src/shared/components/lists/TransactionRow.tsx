import ArrowDownLeft from 'lucide/dist/esm/icons/arrow-down-left.mjs'
import ArrowUpRight from 'lucide/dist/esm/icons/arrow-up-right.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { ink, space } from '../../theme'
import { AppText } from '../content/AppText'
import { Icon, type Drawing } from '../content/Icon'
import { ListItem } from './ListItem'

/** The colours and icons of incoming and outgoing money. */
export const directions = {
  in: { icon: ArrowDownLeft, color: AppColors.green, label: 'Transactions.Deposits' },
  out: { icon: ArrowUpRight, color: AppColors.outlineBlue, label: 'Transactions.Expenses' },
} as const
export type Direction = keyof typeof directions

type Props = {
  icon?: Drawing
  title: string
  date: string
  /** Formatted, with its currency. */
  amount: string
  /** The colour of the amount. */
  color?: string
  /** Shows the direction of the money under the amount. */
  direction?: Direction
  onPress: () => void
}

/** A transaction in a list. */
export function TransactionRow({ icon, title, date, amount, color, direction, onPress }: Props) {
  const side = direction && directions[direction]
  return (
    <View style={styles.row}>
      <ListItem
        left={<View style={styles.noIcon} />}
        icon={icon}
        title={title}
        description={date}
        onPress={onPress}
        right={
          <View style={styles.end}>
            <AppText bold size="label" color={color ?? ink.strong}>
              {amount}
            </AppText>
            {side && (
              <View style={styles.direction}>
                <Icon of={side.icon} mirrored size={14} color={side.color} />
                <AppText size="note" color={ink.soft}>
                  {t(side.label)}
                </AppText>
              </View>
            )}
          </View>
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: space.xl },
  noIcon: { width: 40 },
  end: { alignItems: 'flex-end' },
  direction: { flexDirection: 'row', alignItems: 'center', gap: 2 },
})
