import X from 'lucide/dist/esm/icons/x.mjs'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import type { PhoneContact } from '../../../store/flowForms'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { AppText } from '../content/AppText'
import { FieldMessage } from './FieldMessage'
import { IconButton } from '../buttons/IconButton'

type Props = {
  contact: PhoneContact
  onRemovePress: () => void
  error?: string
}

/** Replaces the number field once a contact is picked. */
export const SelectedContactCard = ({ contact, onRemovePress, error }: Props) => {
  const { name, number, image } = contact
  return (
    <View style={styles.field}>
      <View style={[styles.card, !!error && { borderColor: AppColors.errorRed }]}>
        {!!image && <Image source={{ uri: image }} style={styles.image} />}
        <View style={styles.texts}>
          {name.trim() ? (
            <>
              <AppText bold={false} size="heading">
                {number}
              </AppText>
              <AppText numberOfLines={1} color={ink.soft}>
                {name}
              </AppText>
            </>
          ) : (
            <AppText bold={false} size="heading" color={ink.soft}>
              {number}
            </AppText>
          )}
        </View>
        <IconButton
          of={X}
          size={22}
          color={AppColors.black}
          label={t('General.Clear')}
          onPress={onRemovePress}
        />
      </View>
      <FieldMessage text={error} isError />
    </View>
  )
}

const styles = StyleSheet.create({
  field: { marginTop: 10 },
  card: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: 20,
    paddingEnd: 5,
    borderWidth: 1.4,
    borderRadius: 10,
    borderCurve: 'continuous',
    borderColor: AppColors.gray,
    backgroundColor: AppColors.white,
  },
  image: { width: 50, height: 50, borderRadius: 5, marginEnd: 10 },
  texts: { flex: 1 },
})
