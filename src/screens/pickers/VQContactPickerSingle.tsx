import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { ContactPicker } from '../../shared/components/people/ContactPicker'

/** Picks one contact for the calling screen. */
export default function VQContactPickerSingle({
  navigation,
  route,
}: ScreenProps<'VQContactPickerSingle'>) {
  return (
    <BaseScreen>
      <ContactPicker
        navigation={navigation}
        selectSingleContact
        headerText={t('General.SelectContact')}
        onSubmit={(contact) => {
          route.params.onAddContacts?.(contact)
          navigation.goBack()
        }}
      />
    </BaseScreen>
  )
}
