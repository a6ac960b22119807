import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { ForwardIcon } from '../../shared/components/content/Icon'
import { Touchable, type TouchableProps } from '../../shared/components/buttons/Touchable'
import { ink, radius, smooth, space } from '../../shared/theme'
import { useBillNames } from './useBillNames'

type Props = Pick<TouchableProps, 'onPress' | 'role' | 'aria-checked' | 'disabled'> & {
  bill: FavoriteRecord
  /** Before the names: a mark, or what became of its payment. */
  mark?: ReactNode
  /** What is due, or what became of it. */
  right?: ReactNode
  /** A line that the holder must not miss; `isGood` says that nothing is to be done. */
  notice?: { text: string; isGood?: boolean }
}

/** A bill that the holder has kept. */
export function KeptBill({ bill, mark, right, notice, ...touch }: Props) {
  const { biller, service } = useBillNames(bill)
  const content = (
    <>
      {mark}
      <View style={styles.texts}>
        <AppText bold size="label" color={ink.strong}>
          {bill.billName || biller}
        </AppText>
        <AppText size="note" color={ink.soft}>
          {bill.billName ? `${biller} · ${service}` : service}
        </AppText>
        <AppText size="note" color={ink.soft}>
          {bill.billerNumber}
        </AppText>
        {notice && (
          <AppText
            size="note"

            color={notice.isGood ? AppColors.green : AppColors.errorRed}
          >
            {notice.text}
          </AppText>
        )}
      </View>
      {right ?? <ForwardIcon />}
    </>
  )
  if (!touch.onPress) return <View style={styles.card}>{content}</View>
  return (
    <Touchable {...touch} style={styles.card}>
      {content}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginHorizontal: space.xl,
    marginVertical: space.xs + 2,
    padding: space.m,
    borderWidth: 1,
    borderColor: ink.hairline,
    ...smooth(radius.card),
  },
  texts: { flex: 1 },
})
