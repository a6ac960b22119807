import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { Sheet } from '../../shared/components/popups/Sheet'
import { VQButton } from '../../shared/components/buttons/VQButton'

type DateSheetProps = { onConfirm(): void; onCancel(): void; children: ReactNode }

export const DateSheet = ({ onConfirm, onCancel, children }: DateSheetProps) => (
  <Sheet
    visible
    onClose={onCancel}
    label={t('General.SelectOption')}
    footer={
      <View style={styles.buttons}>
        <VQButton title={t('General.Cancel')} type="outline" width="48%" onPress={onCancel} />
        <VQButton title={t('profile.Confirm')} type="solid" width="48%" onPress={onConfirm} />
      </View>
    }
  >
    {children}
  </Sheet>
)

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
})
