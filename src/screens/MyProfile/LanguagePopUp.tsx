import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { t, useLanguage, type Language } from '../../i18n'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { AppText } from '../../shared/components/content/AppText'
import { ChoiceField } from '../../shared/components/fields/ChoiceField'
import { Sheet } from '../../shared/components/popups/Sheet'
import { space } from '../../shared/theme'

/** `name` is the text key of the language's name. */
export const supportedLanguages = [
  { name: 'English', value: 'en' },
  { name: 'Arabic', value: 'ar' },
] as const

type Props = {
  visible: boolean
  onClose: () => void
  /** Called only if another language than the current one was chosen. */
  onButtonPress: (language: Language) => void
}

export function LanguagePopUp({ visible, onClose, onButtonPress }: Props) {
  const current = useLanguage()
  const [selected, setSelected] = useState<Language>(current)
  useEffect(() => {
    if (visible) setSelected(current)
  }, [visible, current])

  const SaveData = () => {
    onClose()
    if (selected !== current) onButtonPress(selected)
  }

  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={t('profile.Language')}
      footer={
        <View style={{ alignItems: 'center' }}>
          <VQButton type="solid" title={t('profile.Confirm')} onPress={SaveData} />
        </View>
      }
    >
      <AppText textAlign="center" mb={space.m}>
        {t('profile.Languagedescription')}
      </AppText>
      <ChoiceField
        options={supportedLanguages.map(({ name, value }) => ({
          value,
          text: t(`profile.${name}`),
        }))}
        value={selected}
        onChange={setSelected}
      />
    </Sheet>
  )
}
