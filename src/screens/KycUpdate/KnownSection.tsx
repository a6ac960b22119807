import type { ComponentType } from 'react'
import { t } from '../../i18n'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { useDraft } from '../../shared/useDraft'
import { fillUpdateKycFlowForm } from '../../store/kycUpdate'
import { asksFor, type Section } from './inquiry'
import { KnownCard } from './KnownCard'
import { knownRows } from './known'

/** A screen that only shows a section of the record. */
export const viewOf = (section: Section) =>
  function KnownSection() {
    return (
      <FormScreen heading={t(`UpdateKYCNew.${section}`)}>
        <KnownCard rows={knownRows[section]} />
      </FormScreen>
    )
  }

/** A screen that draws `Page` when its section needs an update, and else only shows the section. */
export function orView<Props extends object>(section: Section, Page: ComponentType<Props>) {
  const View = viewOf(section)
  return function SectionScreen(props: Props) {
    const { values } = useDraft(fillUpdateKycFlowForm)
    return asksFor(values, section) ? <Page {...props} /> : <View />
  }
}
