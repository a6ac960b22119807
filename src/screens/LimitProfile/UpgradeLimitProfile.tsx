import { useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import {
  GetLimitActivities,
  GetLimitReasons,
  RequestToUpgradeLimit,
} from '../../services/limitProfiles'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { AuthPopup } from '../../shared/components/popups/AuthPopup'
import { recordsOf, type AskedField } from '../../shared/askedFields'
import { beginDraft, useDraft } from '../../shared/useDraft'
import { useForm } from '../../shared/useForm'
import { useStep } from '../../shared/useStep'
import { fillLimitRequest } from '../../store/flowForms'
import { holderNow } from '../../store/store'
import { noteRules } from './noteField'

const asked = (): AskedField<typeof fillLimitRequest.empty>[] => [
  {
    name: 'ReasonId',
    as: 'pick',
    title: t('ZUZLimitProfile.WhyNeedThisProfile'),
    placeholder: t('ZUZLimitProfile.Select'),
    rows: GetLimitReasons,
    show: 'Txt',
    keeps: 'Value',
    required: t('General.SelectOption'),
  },
  {
    name: 'ActivityId',
    as: 'pick',
    title: t('ZUZLimitProfile.WalletActivity'),
    placeholder: t('ZUZLimitProfile.Select'),
    rows: GetLimitActivities,
    show: 'Txt',
    keeps: 'Value',
    required: t('General.SelectOption'),
  },
  {
    name: 'Note',
    as: 'text',
    title: t('ZUZLimitProfile.Notes'),
    placeholder: t('ZUZLimitProfile.AddNote'),
    ...noteRules(),
  },
]

/** Form to request the next limit profile. */
export default function UpgradeLimitProfile({ navigation }: ScreenProps<'UpgradeLimitProfile'>) {
  const { isBusy, run } = useStep()
  const [isAsking, setAsking] = useState(false)
  const fields = asked()
  // Kept while the holder goes back to look at the limits again.
  const draft = useDraft(fillLimitRequest)
  const form = useForm({
    draft,
    fields: recordsOf(fields),
    onSubmit: () => setAsking(true),
  })
  const goHome = () => navigation.navigate('HomeScreen')

  const send = () =>
    run(async ({ ask, tell }) => {
      const { UpgradeStatus } = holderNow()
      // Statuses 5 and 6: the holder is near the limit.
      const RequestType = ['5', '6'].includes(String(UpgradeStatus)) ? '1' : '6'
      // Status 7: the upgrade was granted already, and the form only collects the reasons. For all others, also if
      // another phone has changed the status, the operator reviews the request.
      const succeed = () => {
        beginDraft(fillLimitRequest)
        tell(
          UpgradeStatus === '7'
            ? {
                icon: 'success',
                title: t('ZUZLimitProfile.Congrats'),
                text: t('ZUZLimitProfile.ProfileUpgraded'),
                onPress: goHome,
              }
            : {
                icon: 'underReview',
                title: t('ZUZLimitProfile.UnderReview'),
                text: t('ZUZLimitProfile.RequestUnderReview'),
                onPress: goHome,
              },
        )
      }
      await ask(RequestToUpgradeLimit({ ...form.values, RequestType }), {
        title: t('General.RequestError'),
        onRead(outcome) {
          if (outcome === 'refused') return goHome()
          // No response came. If the status is still the same, the form stays for another try.
          if (holderNow().UpgradeStatus !== UpgradeStatus) succeed()
        },
      })
      succeed()
    })

  return (
    <>
      <FormScreen
        title={t('ZUZLimitProfile.UpgradeProfileLimitTitle')}
        heading={t('ZUZLimitProfile.UpgradeProfileLimitTitle')}
        footer={
          <VQButton type="solid" title={t('General.Next')} loading={isBusy} onPress={form.submit} />
        }
      >
        <FormFields asked={fields} form={form} />
      </FormScreen>
      <AuthPopup
        visible={isAsking}
        onClose={() => setAsking(false)}
        headerTitle={t('ZUZLimitProfile.UpgradeProfileLimitTitle')}
        description={t('ZUZLimitProfile.VerifyUsing')}
        onHolder={() => void send()}
        wrongPin={{
          icon: 'error',
          title: t('ZUZLimitProfile.Error'),
          text: t('Login.InvalidPinCode'),
        }}
      />
    </>
  )
}
