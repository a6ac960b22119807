import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { holderNow } from '../../store/store'
import { sendParts } from '../../shared/capture/sendParts'
import { SendStep } from '../../shared/capture/SendStep'
import { needsNoForm, firstCaptureScreen, nothingCaptured, unsentParts } from './captures'
import { isJordanian } from './inquiry'
import { KnownCard } from './KnownCard'
import { knownRows } from './known'
import type { KycUpdateStackRoutes } from './routes'
import { useSection } from './useSection'

/**
 * Asks for the holder's personal data, after uploading what was captured. When only photos and a video
 * were required, the update is sent without showing the form.
 */
export function Fillinformation({
  navigation,
}: ScreenProps<'Fillinformation', KycUpdateStackRoutes>) {
  const page = useSection('Fillinformation')
  const parts = unsentParts(page.values)
  if (parts.length)
    return (
      <SendStep
        send={() => sendParts(parts, 'UpdateKYC', holderNow().walletId ?? '')}
        onSent={(sent) => {
          page.change(({ paths }) => ({ paths: { ...paths, ...sent } }))
          if (needsNoForm(page.values)) page.submit()
        }}
        onLeave={navigation.goBack}
        onRetake={() => {
          page.change(nothingCaptured)
          navigation.replace(firstCaptureScreen(page.now()))
        }}
      />
    )
  const heading = isJordanian(page.values) ? 'ConfirmYourInformation' : 'FillYourInformation'
  return (
    <FormScreen
      heading={t(`UpdateKYCNew.${heading}`)}
      footer={<VQButton type="solid" title={page.button} onPress={page.submit} />}
    >
      <KnownCard rows={knownRows.IDInformation} />
      <FormFields asked={page.asked} form={page} />
    </FormScreen>
  )
}
