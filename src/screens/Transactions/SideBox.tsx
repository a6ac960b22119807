import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { TransactionTotals } from '../../services/spending'
import { AppColors } from '../../shared/colors'
import { Amount } from '../../shared/components/content/Amount'
import { AppText } from '../../shared/components/content/AppText'
import { ForwardIcon, Icon } from '../../shared/components/content/Icon'
import { useFit } from '../../shared/components/content/useFit'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { directions, type Direction } from '../../shared/components/lists/TransactionRow'
import { textSizes } from '../../shared/textSizes'
import { ink, radius, smooth, space } from '../../shared/theme'
import { toFils } from '../../utils/amounts'

/** "1,250.5". Undefined for an unknown total. */
const rounded = (total: number) =>
  Number.isNaN(total) ? undefined : total.toFixed(1).replace(/\B(?=(\d{3})+\.)/g, ',')

type Props = { direction: Direction; side?: TransactionTotals; onPress: () => void }

/** The total of deposits or expenses. A press opens its categories. */
export function SideBox({ direction, side, onPress }: Props) {
  const { icon, color, label } = directions[direction]
  const title = useFit(t(label), textSizes.text.fontSize)
  const isEmpty = !side?.TransactionDetails.length
  return (
    <Touchable
      disabled={isEmpty}
      onPress={onPress}
      style={[styles.box, isEmpty ? styles.empty : styles.filled]}
    >
      <View style={styles.line}>
        <Icon of={icon} mirrored size={18} color={isEmpty ? ink.muted : color} />
        <AppText
          numberOfLines={1}
          {...title.fit}
          color={ink.soft}
          style={[styles.label, { fontSize: title.fontSize }]}
        >
          {t(label)}
        </AppText>
        {!isEmpty && <ForwardIcon size={16} color={AppColors.outlineBlue} />}
      </View>
      <Amount
        fils={side ? toFils(side.TotalAmount) : NaN}
        // Without a report the total is unknown, not zero.
        short={side && (isEmpty ? '00.00' : rounded(side.TotalAmount))}
        size="subtitle"
        color={isEmpty ? ink.muted : ink.strong}
      />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    flexBasis: 120,
    gap: space.xs,
    paddingVertical: space.l,
    paddingHorizontal: space.m,
    ...smooth(radius.card),
  },
  filled: { backgroundColor: ink.tint },
  empty: { backgroundColor: ink.fill },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flex: 1 },
})
