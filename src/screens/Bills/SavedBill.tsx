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

export type SavedBillProps = Pick<
  TouchableProps,
  'onPress' | 'role' | 'aria-checked' | 'disabled'
> & {
  bill: FavoriteRecord
  /** Drawn before the names: a check mark, or the outcome of the payment. */
  mark?: ReactNode
  /** Drawn at the end of the row, such as the amount due. */
  right?: ReactNode
  /** A text below the names. "bad" makes it stand out. */
  notice?: { text: string; tone?: keyof typeof tones }
}

/** The row of a saved bill. */
export function SavedBill({ bill, mark, right, notice, ...touch }: SavedBillProps) {
  const { biller, service } = useBillNames(bill)
  const content = (
    <>
      {mark}
      <View style={styles.texts}>
        <AppText bold size="label" color={ink.strong}>
          {bill.billName || biller}
        </AppText>
        <AppText size="note" color={ink.soft}>
          {[bill.billName && biller, service].filter(Boolean).join(' · ')}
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
