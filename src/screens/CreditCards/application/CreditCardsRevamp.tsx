import BriefcaseBusiness from 'lucide/dist/esm/icons/briefcase-business.mjs'
import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs'
import FileUp from 'lucide/dist/esm/icons/file-up.mjs'
import Fingerprint from 'lucide/dist/esm/icons/fingerprint-pattern.mjs'
import MapPinHouse from 'lucide/dist/esm/icons/map-pin-house.mjs'
import Signature from 'lucide/dist/esm/icons/signature.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { AppColors } from '../../../shared/colors'
import { TextLink } from '../../../shared/components/buttons/TextLink'
import { VQButton } from '../../../shared/components/buttons/VQButton'
import { CheckBox } from '../../../shared/components/choices/CheckBox'
import { AppText } from '../../../shared/components/content/AppText'
import { Icon } from '../../../shared/components/content/Icon'
import { ItemContainers } from '../../../shared/components/lists/ItemContainers'
import { Moving } from '../../../shared/components/motion/Moving'
import { FormScreen } from '../../../shared/components/pages/FormScreen'
import { TermsAndConditionsSheet } from '../../../shared/components/popups/TermsAndConditionsSheet'
import { ink, smooth, space } from '../../../shared/theme'
import type { ApplicationRoutes } from '../routes'

const steps = () => [
  {
    of: BriefcaseBusiness,
    title: t('CreditCardRequest.EmploymentStatus'),
    description: t('CreditCardRequest.LetUsKnowYour'),
  },
  {
    of: CreditCard,
    title: t('CreditCardRequest.Eligible card type & limit'),
    description: t('CreditCardRequest.Choose your card and set your preferred limit.'),
  },
  {
    of: FileUp,
    title: t('CreditCardRequest.Upload documents'),
    description: t('CreditCardRequest.Upload your documents in a snap!'),
  },
  {
    of: MapPinHouse,
    title: t('CreditCardRequest.Delivery address'),
    description: t('CreditCardRequest.Enter your address for free delivery!'),
  },
  {
    of: Fingerprint,
    title: t('CreditCardRequest.Verify your identity'),
    description: t('CreditCardRequest.Enter your wallet PIN or fingerprint'),
  },
]

/** Introduction to the application: its steps, and the terms to accept. */
export function CreditCardsRevamp({
  navigation,
}: ScreenProps<'CreditCardsRevamp', ApplicationRoutes>) {
  const [hasAgreed, setAgreed] = useState(false)
  const [isReading, setReading] = useState(false)
  return (
    <FormScreen
      onBack={() => navigation.navigate('HomeScreen')}
      heading={t('CreditCardRequest.LetsGetStarted')}
      under={
        <View style={styles.note}>
          <Icon of={Signature} size={20} color={AppColors.outlineBlue} />
          <AppText color={AppColors.outlineBlue} style={styles.words}>
            {t('CreditCardRequest.YouNeedToSign')}
          </AppText>
        </View>
      }
      footer={
        <Moving at={{}} from={BELOW} duration={500} delay={1200}>
          <CheckBox
            value={hasAgreed}
            onChange={setAgreed}
            label={t('CreditCardRequest.IAgreeTo') + t('CreditCardRequest.Terms&Conditions')}
            title={[
              t('CreditCardRequest.IAgreeTo'),
              <TextLink key="terms" onPress={() => setReading(true)}>
                {t('CreditCardRequest.Terms&Conditions')}
              </TextLink>,
            ]}
          />
          <VQButton
            type="solid"
            title={t('CreditCardRequest.LetsGetStartedButton')}
            disabled={!hasAgreed}
            onPress={() => navigation.navigate('EmploymentStatus')}
          />
        </Moving>
      }
    >
      {steps().map(({ of, ...texts }, index) => (
        <ItemContainers
          key={index}
          type="CCRequest"
          icon={<Icon of={of} size={22} color={AppColors.outlineBlue} />}
          {...texts}
          // The order sets the delay of the animation. The last two steps appear together.
          order={index < 3 ? index + 1 : 5}
          filled={index ? 0 : 1}
        />
      ))}
      {isReading && (
        <TermsAndConditionsSheet
          screenName="CreditCardRequest"
          screenType="1=>TermsAndConditions"
          visible
          onClose={() => setReading(false)}
        />
      )}
    </FormScreen>
  )
}

const BELOW = { opacity: 0, y: 50 }

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    marginTop: space.l,
    padding: space.m,
    backgroundColor: ink.tint,
    ...smooth(10),
  },
  words: { flex: 1 },
})
