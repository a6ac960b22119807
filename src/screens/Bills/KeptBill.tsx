import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { ForwardIcon } from '../../shared/components/content/Icon'
import { Touchable, type TouchableProps } from '../../shared/components/buttons/Touchable'
import { ink, radius, smooth, space } from '../../shared/theme'
import { useBillNames } from './useBillNames'

const tones = { plain: ink.soft, good: AppColors.green, bad: AppColors.errorRed }

export type KeptBillProps = Pick<
  TouchableProps,
  'onPress' | 'role' | 'aria-checked' | 'disabled'
> & {
  bill: FavoriteRecord
  /** Before the names: a mark, or what became of its payment. */
  mark?: ReactNode
  /** What is due, or what became of it. */
  right?: ReactNode
  /** What the holder reads beneath the names; "bad" is not to be missed. */
  notice?: { text: string; tone?: keyof typeof tones }
}

/** A bill that the holder has kept. */
export function KeptBill({ bill, mark, right, notice, ...touch }: KeptBillProps) {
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
          <AppText size="note" color={tones[notice.tone ?? 'plain']}>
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
