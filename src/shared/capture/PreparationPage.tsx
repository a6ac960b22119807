import { useEffect, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Aperture from 'lucide/dist/esm/icons/aperture.mjs'
import Check from 'lucide/dist/esm/icons/check.mjs'
import Eye from 'lucide/dist/esm/icons/eye.mjs'
import Glasses from 'lucide/dist/esm/icons/glasses.mjs'
import Lightbulb from 'lucide/dist/esm/icons/lightbulb.mjs'
import ScanFace from 'lucide/dist/esm/icons/scan-face.mjs'
import { VQButton } from '../components/buttons/VQButton'
import { t, type TextKey } from '../../i18n'
import { prepareReading } from '../../platform/camera'
import type { Reads } from '../../platform/camera/types'
import { AppColors } from '../colors'
import { AppText } from '../components/content/AppText'
import { Heading } from '../components/content/Heading'
import { Icon, type Drawing } from '../components/content/Icon'
import { BaseScreen } from '../components/pages/BaseScreen'
import { TobNavBar } from '../components/pages/TobNavBar'
import { ink, radius, space } from '../theme'
import { CardPreparationArt, FacePreparationArt } from './preparationArt'
import { ScrollView } from '../components/pages/ScrollView'

type Preparation = {
  art: ReactNode
  title: TextKey
  text: TextKey
  tips: { of: Drawing; text: TextKey }[]
  button: TextKey
  reads: Reads
}

const kinds = {
  card: {
    art: <CardPreparationArt />,
    title: 'NewRegistration.PrepareyourID',
    text: 'NewRegistration.WewilltakeaphotoofyourID',
    tips: [
      { of: Lightbulb, text: 'NewRegistration.Ensureyoureinawell-litroom.' },
      { of: Aperture, text: 'NewRegistration.AvoidglareonyourID.' },
      { of: Eye, text: 'NewRegistration.MakesurealldetailsonyourIDareclearandvisible.' },
    ],
    button: 'NewRegistration.Next',
    reads: 'text',
  },
  face: {
    art: <FacePreparationArt />,
    title: 'NewRegistration.Smileforyourselfie!',
    text: 'NewRegistration.Wellhandlethephotoforyou',
    tips: [
      { of: ScanFace, text: 'NewRegistration.Ensureyoucenteryourfacewithinthecapturearea.' },
      { of: Check, text: 'NewRegistration.Takealivepicture-oldphotoswontbeacceptedwork.' },
      { of: Glasses, text: 'NewRegistration.Keepyourfaceclearofhatsorglasses.' },
    ],
    button: 'NewRegistration.Next',
    reads: 'faces',
  },
  classicFace: {
    art: <FacePreparationArt />,
    title: 'Registration.FaceRecognition',
    text: 'Registration.FaceRecognitionDesc',
    tips: [],
    button: 'Registration.GetStarted',
    reads: 'faces',
  },
} satisfies Record<string, Preparation>

type Props = { for: keyof typeof kinds; onNext: () => void; onBack: () => void }

/** Tips before the camera opens. Meanwhile the readers for text or faces are loaded. */
export function PreparationPage({ for: kind, onNext, onBack }: Props) {
  const { art, title, text, tips, button, reads }: Preparation = kinds[kind]
  useEffect(() => prepareReading(reads), [reads])
  return (
    <BaseScreen>
      <TobNavBar onBack={onBack} />
      <ScrollView contentContainerStyle={styles.page}>
        {art}
        <Heading isPage textAlign="center">
          {t(title)}
        </Heading>
        <AppText textAlign="center" size="body" color={ink.soft}>
          {t(text)}
        </AppText>
        <View style={styles.tips}>
          {tips.map((tip) => (
            <View key={tip.text} style={styles.tip}>
              <View style={styles.icon}>
                <Icon of={tip.of} size={20} color={AppColors.outlineBlue} />
              </View>
              <AppText size="label" color={ink.strong} style={styles.text}>
                {t(tip.text).trim()}
              </AppText>
            </View>
          ))}
        </View>
        <VQButton type="solid" title={t(button)} onPress={onNext} />
      </ScrollView>
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    gap: space.m,
    padding: space.xl,
    paddingBottom: space.xxl,
  },
  tips: { alignSelf: 'stretch', gap: space.l, marginTop: space.xl, marginBottom: 'auto' },
  tip: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  icon: {
    width: 40,
    height: 40,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ink.tint,
  },
  text: { flex: 1 },
})
