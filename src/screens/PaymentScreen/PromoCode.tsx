import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { ink, space } from '../../shared/theme'

type Props = {
  /** The promo code that the shown price includes. */
  applied: string
  typed: string
  onType: (typed: string) => void
  /** What the code gives, such as a discount. */
  description?: string
  /** The code is only checked when the payment is made. */
  isUnpriced: boolean
  isBusy: boolean
  /** An empty text removes the code. */
  onApply: (promoCode: string) => void
}

export function PromoCode(props: Props) {
  const { applied, typed, onType, description, isUnpriced, isBusy, onApply } = props
  const remove = () => {
    onType('')
    onApply('')
  }
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <VQTextField
          title={t(
            !applied
              ? 'DigitalVoucher.AddPromoCode'
              : isUnpriced
                ? 'DigitalVoucher.PromoCodeAdded'
                : 'DigitalVoucher.PromoCodeApplied',
          )}
          placeholder={t('DigitalVoucher.EnterPromoCode')}
          autoComplete="off"
          value={applied || typed}
          editable={!applied}
          onChange={onType}
          onSubmitEditing={() => onApply(typed.trim())}
          description={applied && (isUnpriced ? t('DigitalVoucher.PromoCodeLater') : description)}
        />
      </View>
      <VQButton
        key={applied ? 'remove' : 'apply'}
        type={applied ? 'outline' : 'solid'}
        title={t(applied ? 'DigitalVoucher.Remove' : 'DigitalVoucher.Apply')}
        loading={isBusy}
        onPress={applied ? remove : () => onApply(typed.trim())}
        width={88}
        mainStyle={styles.button}
        style={[styles.body, applied ? styles.remove : styles.apply]}
        titleStyle={{ color: applied ? AppColors.errorRed : AppColors.outlineBlue }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  // Offsets the room that the field reserves for its message.
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: space.s,
    marginBottom: -space.l,
  },
  field: { flex: 1 },
  button: { alignSelf: 'flex-start', marginTop: 10 },
  body: { height: 56 },
  // Tinted rather than solid, so that "Pay" is the page's only prominent button.
  apply: { backgroundColor: ink.tint },
  remove: { borderColor: AppColors.errorRed },
})
