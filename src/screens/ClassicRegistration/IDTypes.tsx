import { t } from '../../i18n'
import { SearchPickerList } from '../../shared/components/lists/SearchPickerList'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { useAnswer } from '../../shared/useAnswer'
import { useDraftPage } from '../../shared/useDraftPage'
import { fetchIDTypes } from '../../store/classicLookups'
import { classicRegistration } from './pages'

/** The ID types of the chosen nationality. */
export function IDTypes() {
  const { values, change, next } = useDraftPage(classicRegistration, 'IDTypes')
  const types = useAnswer(fetchIDTypes, { NationalityCode: values.Nationality?.Value })
  return (
    <BaseScreen>
      <SearchPickerList
        title={t('Registration.SelectIDtype')}
        rows={types}
        nameProp="Txt"
        onItemSelected={(IDType) => {
          change({ IDType })
          next()
        }}
      />
    </BaseScreen>
  )
}
