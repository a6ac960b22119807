import Share2 from 'lucide/dist/esm/icons/share-2.mjs'
import UserRoundCheck from 'lucide/dist/esm/icons/user-round-check.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { space } from '../../../shared/theme'
import { useDraftPage } from '../../../shared/useDraftPage'
import { IconTiles } from './IconTiles'
import { application } from './pages'
import { StepScreen } from './StepScreen'

/** Asks how the applicant heard about the card. Optional. */
export function HearAboutUs() {
  const page = useDraftPage(application, 'HearAboutUs')
  const heading = t('CreditCardRequest.HearAboutUs')
  return (
    <StepScreen step={10} heading={heading} onNext={page.submit}>
      <IconTiles
        label={heading}
        columns={2}
        tiles={[
          { value: '1', text: t('CreditCardRequest.socialMedia'), icon: Share2 },
          { value: '2', text: t('CreditCardRequest.recommendedBy'), icon: UserRoundCheck },
        ]}
        value={page.values.ReferralTypeIDField}
        onChange={page.field('ReferralTypeIDField').onChange}
      />
      <View style={styles.fields}>
        <FormFields asked={page.asked} form={page} />
      </View>
    </StepScreen>
  )
}

const styles = StyleSheet.create({ fields: { marginTop: space.xl } })
