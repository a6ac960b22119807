import { useState } from 'react'
import { View } from 'react-native'
import { t } from '../../../i18n'
import type { Picture } from '../../../platform/pictures/types'
import { VQButton } from '../../components/buttons/VQButton'
import { AppText } from '../../components/content/AppText'
import { Heading } from '../../components/content/Heading'
import { BaseScreen } from '../../components/pages/BaseScreen'
import { TobNavBar } from '../../components/pages/TobNavBar'
import { ink, space } from '../../theme'
import { DocumentCameraPopup } from './DocumentCameraPopup'
import { PhotoFrame } from './PhotoFrame'
import { ScrollView } from '../../components/pages/ScrollView'

type Props<Name extends string> = {
  title: string
  heading: string
  /** The sides to photograph, with their labels. */
  sides: { name: Name; label: string }[]
  photos: Partial<Record<Name, Picture>>
  /** Receives each new photo, or undefined when a photo is removed to take it again. */
  onChange: (name: Name, photo?: Picture) => void
  onContinue: () => void
  onBack: () => void
}

/** A page with a frame for the photo of each side of a document. They are taken in any order. */
export function DocumentPictures<Name extends string>({
  title,
  heading,
  sides,
  photos,
  onChange,
  onContinue,
  onBack,
}: Props<Name>) {
  const [isMarked, setMarked] = useState<Partial<Record<Name, boolean>>>({})
  const [open, setOpen] = useState<Name>()

  const take = (name: Name) => (photo?: Picture) => {
    setOpen(undefined)
    if (photo) onChange(name, photo)
    else setMarked({ ...isMarked, [name]: true })
  }
  const retake = (name: Name) => () => {
    onChange(name)
    setMarked({ ...isMarked, [name]: false })
  }

  return (
    <BaseScreen>
      <TobNavBar title={title} onBack={onBack} />
      <ScrollView contentContainerStyle={{ padding: space.xl, gap: space.xl }}>
        <View style={{ gap: space.s }}>
          <Heading>{heading}</Heading>
          <AppText color={ink.soft}>{t('Registration.KeepDocumentInside')}</AppText>
        </View>
        {sides.map(({ name, label }) => (
          <PhotoFrame
            key={name}
            label={label}
            photo={photos[name]}
            hasError={isMarked[name]}
            onTake={() => setOpen(name)}
            onRetake={retake(name)}
          />
        ))}
        {sides.every(({ name }) => photos[name]) && (
          <VQButton
            type="solid"
            title={t('Registration.Continue')}
            onPress={() => {
              setMarked({})
              onContinue()
            }}
          />
        )}
      </ScrollView>
      {open && (
        <DocumentCameraPopup hint={t('Registration.PlaceDocument')} onPhotoTaken={take(open)} />
      )}
    </BaseScreen>
  )
}
