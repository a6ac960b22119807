import { t } from '../../i18n'
import { wayOf } from '../../shared/draftPages'
import { useDraftPage } from '../../shared/useDraftPage'
import { kycUpdate } from './pages'
import { useSubmission } from './useSubmission'

type PageName = (typeof kycUpdate.pages)[number]['name']

/** `useDraftPage` for a page of the update. The last page submits the update. */
export function useSection(name: PageName) {
  const submit = useSubmission()
  const page = useDraftPage(kycUpdate, name, {
    onSubmit(answers, next) {
      const isLast = wayOf(kycUpdate, answers).way.at(-1)?.name === name
      if (isLast) void submit(answers)
      else next()
    },
  })
  const end = name === 'Fillinformation' ? 'UpdateKYCNew.Confirm' : 'UpdateKYCNew.Done'
  return { ...page, button: t(page.step === page.steps ? end : 'UpdateKYCNew.Next') }
}
