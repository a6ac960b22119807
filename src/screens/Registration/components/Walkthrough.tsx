import ContactRound from 'lucide/dist/esm/icons/contact-round.mjs'
import KeyRound from 'lucide/dist/esm/icons/key-round.mjs'
import ScanFace from 'lucide/dist/esm/icons/scan-face.mjs'
import Smartphone from 'lucide/dist/esm/icons/smartphone.mjs'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { t, type TextKey } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { GetPublicToken } from '../../../services/core/tokens'
import { AppColors } from '../../../shared/colors'
import { VQButton } from '../../../shared/components/buttons/VQButton'
import { Icon, type Drawing } from '../../../shared/components/content/Icon'
import { ItemContainers } from '../../../shared/components/lists/ItemContainers'
import { FormScreen } from '../../../shared/components/pages/FormScreen'
import { space } from '../../../shared/theme'
import type { RegistrationStackRoutes } from '../routes'
import { TermsBlock, useAgreement } from './TermsBlock'

const stages: { icon: Drawing; title: TextKey; text: TextKey }[] = [
  {
    icon: Smartphone,
    title: 'NewRegistration.mobileNumber',
    text: 'NewRegistration.mobileNumberDescription',
  },
  {
    icon: ScanFace,
    title: 'NewRegistration.scanID',
    text: 'NewRegistration.scanIDDescription',
  },
  {
    icon: ContactRound,
    title: 'NewRegistration.KnowYou',
    text: 'NewRegistration.KnowYouDescription',
  },
  {
    icon: KeyRound,
    title: 'NewRegistration.Credentials',
    text: 'NewRegistration.CredentialsDescription',
  },
]

/** An overview of the registration, with the terms to agree to. */
export function Walkthrough({ navigation }: ScreenProps<'Walkthrough', RegistrationStackRoutes>) {
  const agreement = useAgreement()
  useEffect(() => void GetPublicToken().catch(() => {}), [])
  // Whoever comes back from the login may be another person, who has agreed to nothing.
  const forgetConsent = useEffectEvent(() => agreement.agreeToAll(false))
  useEffect(() => navigation.getParent()?.addListener('blur', forgetConsent), [navigation])
  return (
    <FormScreen
      heading={t('NewRegistration.journey')}
      text={t('NewRegistration.journeyDescription')}
      footer={
        <VQButton
          type="solid"
          title={t('NewRegistration.ready')}
          disabled={!agreement.isComplete}
          onPress={() => navigation.navigate('Registration')}
        />
      }
    >
      <View style={styles.stages}>
        {stages.map(({ icon, title, text }, index) => (
          <ItemContainers
            key={title}
            icon={<Icon of={icon} size={20} color={AppColors.outlineBlue} />}
            title={t(title)}
            description={t(text)}
            order={index + 1}
            filled={index ? 0 : 1}
          />
        ))}
      </View>
      <TermsBlock agreement={agreement} />
    </FormScreen>
  )
}

const styles = StyleSheet.create({ stages: { marginHorizontal: -space.xl } })
