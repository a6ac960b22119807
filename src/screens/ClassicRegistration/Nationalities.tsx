import { t } from '../../i18n'
import { SearchPickerWithFlag } from '../../shared/components/lists/SearchPickerWithFlag'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { useAnswer } from '../../shared/useAnswer'
import { useDraftPage } from '../../shared/useDraftPage'
import { fetchNationalities } from '../../store/classicLookups'
import { classicRegistration } from './pages'

export function Nationalities() {
  const { change, next } = useDraftPage(classicRegistration, 'Nationalities')
  return (
    <BaseScreen>
      <SearchPickerWithFlag
        title={t('Registration.SelectNationality')}
        rows={useAnswer(fetchNationalities)}
        nameProp="Txt"
        onItemSelected={(Nationality) => {
          change({ Nationality })
          next()
        }}
      />
    </BaseScreen>
  )
}
