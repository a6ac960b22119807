import { NavigationContext } from '@react-navigation/core'
import { useEffect, useState, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLanguage } from '../i18n'
import { applyLanguage } from '../session/applyLanguage'
import { AppColors } from '../shared/colors'
import { AppText } from '../shared/components/content/AppText'
import { BaseScreen } from '../shared/components/pages/BaseScreen'
import { ScrollView } from '../shared/components/pages/ScrollView'
import { TobNavBar } from '../shared/components/pages/TobNavBar'
import { Touchable } from '../shared/components/buttons/Touchable'
import { ink, space } from '../shared/theme'
import { VQSwitch } from '../shared/components/choices/VQSwitch'
import { LookContext, type Look } from '../shared/look'
import { Artwork } from './sections/Artwork'
import { Authorisation } from './sections/Authorisation'
import { Buttons } from './sections/Buttons'
import { CameraParts } from './sections/CameraParts'
import { Captures } from './sections/Captures'
import { Choices } from './sections/Choices'
import { Content } from './sections/Content'
import { Favourites } from './sections/Favourites'
import { Fields } from './sections/Fields'
import { Forms } from './sections/Forms'
import { Lists } from './sections/Lists'
import { Messages } from './sections/Messages'
import { Money } from './sections/Money'
import { Pickers } from './sections/Pickers'
import { PopUps } from './sections/PopUps'
import { Screens } from './sections/Screens'
import { Texts } from './sections/Texts'
import { Updates } from './sections/Updates'
import { useKitNavigation } from './useKitNavigation'

/** Sections by the kit's folders. */
const rooms: Record<string, Record<string, ComponentType>> = {
  content: { Texts, Content, Money, Artwork },
  buttons: { Buttons },
  choices: { Choices },
  fields: { Fields, Forms },
  lists: { Lists, Pickers },
  people: { Favourites },
  popups: { PopUps, Messages, Authorisation, Updates },
  pages: { Screens },
  camera: { CameraParts, Captures },
}
const sections: Record<string, ComponentType> = Object.assign({}, ...Object.values(rooms))

const query = new URLSearchParams(location.search)
const asked = query.get('kit')
const language = query.get('lang')

/**
 * All components of the kit in their states: at `/?kit`, or one section at
 * `/?kit=Buttons&lang=ar&look=filled`.
 */
export default function Kit() {
  const [name, setName] = useState(asked && sections[asked] ? asked : 'Texts')
  const [look, setLook] = useState<Look>(query.get('look') === 'filled' ? 'filled' : 'outlined')
  const isArabic = useLanguage() === 'ar'
  useEffect(() => {
    if (language === 'en' || language === 'ar') void applyLanguage(language)
  }, [])
  const { navigation, screen } = useKitNavigation()
  const Section = sections[name]!
  return (
    <BaseScreen>
      <TobNavBar
        title={name}
        type="arrow"
        icon={<AppText bold>{isArabic ? 'English' : 'عربي'}</AppText>}
        onRightPress={() => void applyLanguage(isArabic ? 'en' : 'ar')}
      />
      <View role="tablist" style={styles.tabs}>
        {Object.keys(sections).map((other) => (
          <Touchable
            key={other}
            role="tab"
            aria-selected={other === name}
            tabIndex={other === name ? 0 : -1}
            onPress={() => setName(other)}
            style={[styles.tab, other === name && styles.chosen]}
          >
            <AppText size="small" color={other === name ? AppColors.white : ink.strong}>
              {other}
            </AppText>
          </Touchable>
        ))}
      </View>
      <View style={styles.look}>
        <AppText size="small">Fields, buttons and pickers are filled</AppText>
        <VQSwitch
          label="Filled"
          value={look === 'filled'}
          onChange={(isFilled) => setLook(isFilled ? 'filled' : 'outlined')}
        />
      </View>
      <ScrollView contentContainerStyle={{ padding: space.xl }}>
        <LookContext value={look}>
          <NavigationContext value={navigation as never}>
            <Section />
            {screen}
          </NavigationContext>
        </LookContext>
      </ScrollView>
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', flexWrap: 'wrap', padding: space.m, gap: space.s },
  tab: {
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderRadius: 20,
    backgroundColor: ink.tint,
  },
  chosen: { backgroundColor: ink.strong },
  look: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.xl,
  },
})
