import Sprout from 'lucide/dist/esm/icons/sprout.mjs'
import { isRTL, t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { VQBillGetBillersByCategory } from '../../services/bills'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { useAnswer } from '../../shared/useAnswer'
import { ChoicePage } from './ChoicePage'
import { NameRow } from './NameRow'

/** Such as "Membership Services", in the word order of the language. */
export const associationTitle = (names: { english: string; arabic: string }) =>
  isRTL() ? `${t('Bills.Services')} ${names.arabic}` : `${names.english} ${t('Bills.Services')}`

/** The services that the agricultural engineers' association bills. */
export function AgEngAssociationBills({
  navigation,
}: {
  navigation: Pick<Navigation, 'navigate'>
}) {
  const services = useAnswer(VQBillGetBillersByCategory, { CategoryCode: 'NGO' })
  return (
    <ChoicePage heading={t('Bills.AgriculturalEngTitle')}>
      <AnswerList
        answer={services}
        keyOf={({ serviceTypeField }) => serviceTypeField}
        renderRow={({ serviceTypeField, enDescField, arDescField }) => (
          <NameRow
            title={associationTitle({ english: enDescField, arabic: arDescField })}
            onPress={() =>
              navigation.navigate('AgEngInquiryCategories', {
                serviceType: serviceTypeField,
                serviceTypeAr: arDescField,
                serviceTypeEn: enDescField,
              })
            }
          />
        )}
        empty={{ icon: Sprout, title: t('Bills.NoServices') }}
        rowHeight={56}
      />
    </ChoicePage>
  )
}
