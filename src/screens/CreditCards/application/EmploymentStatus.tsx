import Armchair from 'lucide/dist/esm/icons/armchair.mjs'
import BriefcaseBusiness from 'lucide/dist/esm/icons/briefcase-business.mjs'
import GraduationCap from 'lucide/dist/esm/icons/graduation-cap.mjs'
import Stethoscope from 'lucide/dist/esm/icons/stethoscope.mjs'
import Store from 'lucide/dist/esm/icons/store.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { getEmploymentStatuses } from '../../../services/creditCardServices'
import type { Drawing } from '../../../shared/components/content/Icon'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { AnswerView } from '../../../shared/components/lists/AnswerView'
import { ink, space } from '../../../shared/theme'
import { useAnswer } from '../../../shared/useAnswer'
import { useDraftPage } from '../../../shared/useDraftPage'
import { IconTiles } from './IconTiles'
import { application } from './pages'
import { StepScreen } from './StepScreen'

const icons: Record<string, Drawing> = {
  1: BriefcaseBusiness,
  2: Armchair,
  3: Store,
  4: Stethoscope,
  5: GraduationCap,
}

/** Asks for the applicant's employment status. */
export function EmploymentStatus() {
  const page = useDraftPage(application, 'EmploymentStatus')
  const statuses = useAnswer(getEmploymentStatuses)
  const { employmentStatus } = page.values
  return (
    <StepScreen
      step={2}
      heading={t('CreditCardRequest.employmenStatus')}
      onNext={page.submit}
      isComplete={page.isComplete}
    >
      <AnswerView answer={statuses} waiting={{ height: 220, marginVertical: 10 }}>
        {(rows) => (
          <IconTiles
            label={t('CreditCardRequest.employmenStatus')}
            columns={3}
            tiles={rows.map(({ Value, Txt }) => ({ value: Value, text: Txt, icon: icons[Value] }))}
            value={employmentStatus}
            onChange={page.field('employmentStatus').onChange}
          />
        )}
      </AnswerView>
      {!!employmentStatus && (
        <View style={styles.fields}>
          <FormFields asked={page.asked} form={page} />
        </View>
      )}
    </StepScreen>
  )
}

const styles = StyleSheet.create({
  fields: {
    marginTop: space.xl,
    paddingTop: space.l,
    borderTopWidth: 1,
    borderTopColor: ink.line,
  },
})
