import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { space } from '../../shared/theme'
import { useForm } from '../../shared/useForm'
import type { BillStackRoutes } from './routes'
import { useBillNames } from './useBillNames'
import { useSavedBill } from './useSavedBill'

/** Renames or removes a saved bill. */
export function EditFavorites({
  navigation,
  route,
}: ScreenProps<'EditFavorites', BillStackRoutes>) {
  const bill = route.params.item
  const { biller, service } = useBillNames(bill)
  const { rename, remove } = useSavedBill(navigation)
  const leave = () => navigation.goBack()
  const { field, submit } = useForm({
    initial: { nickName: bill.billName },
    onSubmit: ({ nickName }) => void rename(bill, nickName, leave),
  })

  return (
    <FormScreen
      title={t('Bills.EditBillTitle')}
      footer={
        <View style={styles.buttons}>
          <VQButton
            type="solid"
            width="48%"
            title={t('TransactionHistory.save')}
            onPress={submit}
          />
          <VQButton
            type="outline"
            width="48%"
            title={t('Bills.Delete')}
            onPress={() => void remove(bill, leave)}
          />
        </View>
      }
    >
      <View style={styles.fields}>
        <VQTextField
          title={t('Bills.billName')}
          placeholder={t('Bills.billName')}
          {...field('nickName')}
        />
        {(
          [
            ['Bills.BillerName', biller],
            ['Bills.ServiceName', service],
            ['Bills.BillNumber', bill.billerNumber],
          ] as const
        ).map(([title, value]) => (
          <VQTextField
            key={title}
            title={t(title)}
            placeholder={t(title)}
            editable={false}
            value={value}
          />
        ))}
      </View>
    </FormScreen>
  )
}

const styles = StyleSheet.create({
  fields: { paddingTop: space.xl },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
})
