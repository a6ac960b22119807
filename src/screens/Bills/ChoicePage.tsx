import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Heading } from '../../shared/components/content/Heading'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { space } from '../../shared/theme'

type Props = { heading: string; text?: string; children: ReactNode }

/** A page with a biller's name above a list of its services or options. */
export const ChoicePage = ({ heading, text, children }: Props) => (
  <View style={styles.page}>
    <TobNavBar title={t('Bills.SelectBillerService')} />
    <View style={styles.words}>
      <Heading isPage>{heading}</Heading>
      {!!text && (
        <AppText size="body" color={AppColors.outlineBlue}>
          {text}
        </AppText>
      )}
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  words: { padding: space.xl, paddingBottom: space.m },
})
