import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { CarriedPayment } from '../../payments/carryOut'
import type { Payment } from '../../payments/descriptor'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { CheckBox } from '../../shared/components/choices/CheckBox'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { receiverOf } from '../../utils/mobileNumbers'

/** Whether the payee is not among the favourites yet. */
export function isNewPayee({ FavoriteData }: Payment, favourites: FavoriteRecord[]) {
  const { type, searchValue } = FavoriteData ?? { type: '1', searchValue: '' }
  if (!searchValue) return true
  const isPayee = (row: FavoriteRecord) =>
    type === '1'
      ? receiverOf(row.favoriteContent) === receiverOf(searchValue)
      : row.billerNumber === searchValue
  return !favourites.some((row) => row.favType === type && isPayee(row))
}

type Props = {
  carried: CarriedPayment
  /** The name of a bill was left empty. */
  isNameMissing: boolean
}

export function FavouriteOffer({ carried, isNameMissing }: Props) {
  const { isWanted, name } = carried.state().favourite
  const change = (wish: { isWanted?: boolean; name?: string }) =>
    carried.send({ type: 'favourite', ...wish })
  const error = isNameMissing && !name.trim() ? t('PaymentFlow.EnterBillName') : ''
  return (
    <View style={styles.offer}>
      <CheckBox
        title={t('PaymentFlow.AddFavorite')}
        value={isWanted}
        onChange={(isWanted) => change({ isWanted })}
      />
      {isWanted && carried.rules.isNamed && (
        <VQTextField
          title={t('Bills.BillerName')}
          isFocus={false}
          placeholder={t('Bills.BillerName')}
          value={name}
          onChange={(name) => change({ name })}
          error={error}
          description={error}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  offer: { marginTop: 4 },
})
