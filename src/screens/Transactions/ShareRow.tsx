import Pencil from 'lucide/dist/esm/icons/pencil.mjs'
import Trash from 'lucide/dist/esm/icons/trash.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AmountField } from '../../shared/components/fields/AmountField'
import { AppText } from '../../shared/components/content/AppText'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { UserCard } from '../../shared/components/people/UserCard'
import { ink, space } from '../../shared/theme'
import type { PhoneContact } from '../../store/flowForms'
import { money, toFils, type Fils } from '../../utils/amounts'

type Props = {
  contact: PhoneContact
  fils: Fils
  /** The invoice's amount. A single share must be smaller. */
  total: Fils
  isEdited: boolean
  onEdit: () => void
  onSave: (fils: Fils) => void
  onRemove: () => void
}

/** One person's share of an invoice, with an editable amount. */
export function ShareRow({ contact, fils, total, isEdited, onEdit, onSave, onRemove }: Props) {
  const { name, number, image } = contact
  return (
    <View role="listitem">
      <View style={styles.row}>
        <UserCard name={name} phoneNumber={number} imageUri={image} />
        <AppText bold size="label" color={ink.strong}>
          {money(fils)}
        </AppText>
        <IconButton
          of={isEdited ? Trash : Pencil}
          size={18}
          color={isEdited ? AppColors.errorRed : AppColors.outlineBlue}
          label={`${t(isEdited ? 'General.Remove' : 'General.Edit')} ${name.trim() || number}`}
          onPress={isEdited ? onRemove : onEdit}
        />
      </View>
      {isEdited && <Editor total={total} onSave={onSave} />}
    </View>
  )
}

function Editor({ total, onSave }: Pick<Props, 'total' | 'onSave'>) {
  const [text, setText] = useState('')
  const typed = toFils(text)
  const isWrong = typed >= total || typed === 0
  const canSave = typed > 0 && !isWrong
  const save = () => canSave && onSave(typed)
  return (
    <View style={styles.editor}>
      <View style={styles.amount}>
        <AmountField
          autoFocus
          value={text}
          onChange={setText}
          onSubmitEditing={save}
          error={isWrong ? ' ' : ''}
        />
      </View>
      <TextLink
        onPress={save}
        aria-disabled={!canSave}
        color={canSave ? AppColors.outlineBlue : AppColors.gray}
        style={styles.save}
      >
        {t('TransactionHistory.save')}
      </TextLink>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.xs, paddingVertical: space.s },
  editor: { flexDirection: 'row', alignItems: 'flex-start' },
  amount: { flex: 1 },
  save: { paddingHorizontal: 10, marginTop: 28 },
})
