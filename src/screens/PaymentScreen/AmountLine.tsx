import Pencil from 'lucide/dist/esm/icons/pencil.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AmountField } from '../../shared/components/fields/AmountField'
import { AppText } from '../../shared/components/content/AppText'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { ink, space } from '../../shared/theme'
import { plainDinars, shortMoney, type Fils } from '../../utils/amounts'

type Props = {
  amount: Fils
  /** The amount that the holder typed instead. */
  typed: string | null
  onChange: (amount: string) => void
}

/** An amount that the holder may change. */
export function AmountLine({ amount, typed, onChange }: Props) {
  const [isEditing, setEditing] = useState(false)
  if (isEditing)
    return (
      <View style={styles.field}>
        <AmountField value={typed ?? plainDinars(amount)} onChange={onChange} autoFocus />
      </View>
    )
  return (
    <ValueRow
      label={t('PaymentFlow.Amount')}
      value={
        <View style={styles.line}>
          <AppText size="label" color={ink.strong}>
            {shortMoney(amount)}
          </AppText>
          <IconButton
            of={Pencil}
            size={18}
            color={AppColors.outlineBlue}
            label={t('PaymentFlow.EditAmount')}
            onPress={() => setEditing(true)}
          />
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({
  // The field has margins of its own.
  field: { paddingTop: space.m },
  // Offsets the padding of the icon's touch area, so that the row keeps its height.
  line: { flexDirection: 'row', alignItems: 'center', marginVertical: -10, marginEnd: -10 },
})
