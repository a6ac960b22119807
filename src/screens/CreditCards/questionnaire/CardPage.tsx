import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { ScrollView } from '../../../shared/components/pages/ScrollView'
import { VQButton } from '../../../shared/components/buttons/VQButton'
import { AppText } from '../../../shared/components/content/AppText'
import { Heading } from '../../../shared/components/content/Heading'
import { AboveKeyboard } from '../../../shared/components/pages/AboveKeyboard'
import { ArtPage } from '../../../shared/components/pages/ArtPage'
import { ink, space } from '../../../shared/theme'

type Props = {
  onBack: () => void
  heading: string
  text?: string
  button: string
  onPress: () => void
  disabled?: boolean
  children?: ReactNode
}

/** Layout of the pages before the questions. */
export const CardPage = ({ onBack, heading, text, button, onPress, disabled, children }: Props) => (
  <ArtPage title={t('CreditCards.HeaderTitle')} onBack={onBack}>
    <AboveKeyboard>
      <ScrollView contentContainerStyle={styles.content}>
        <Heading isPage>{heading}</Heading>
        {!!text && (
          <AppText size="body" color={ink.soft}>
            {text}
          </AppText>
        )}
        {children}
        <View style={styles.footer}>
          <VQButton type="solid" title={button} disabled={disabled} onPress={onPress} />
        </View>
      </ScrollView>
    </AboveKeyboard>
  </ArtPage>
)

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    gap: space.l,
    paddingHorizontal: space.xl,
    paddingTop: 28,
    paddingBottom: space.xxl,
  },
  footer: { marginTop: 'auto' },
})
