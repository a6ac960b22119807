import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { ScrollView } from '../../../shared/components/pages/ScrollView'
import { VQButton } from '../../../shared/components/buttons/VQButton'
import { AppText } from '../../../shared/components/content/AppText'
import { useDocument } from '../../../shared/components/content/ServerDocument'
import { VQTextField } from '../../../shared/components/fields/VQTextField'
import { AuthPopup } from '../../../shared/components/popups/AuthPopup'
import { AnswerView } from '../../../shared/components/lists/AnswerView'
import { ink, smooth, space } from '../../../shared/theme'
import { useDraftPage } from '../../../shared/useDraftPage'
import { useAppSelector } from '../../../store/store'
import { formatEnglishDay, jordanNow } from '../../../utils/dates'
import type { ApplicationRoutes } from '../routes'
import { application } from './pages'
import { StepScreen } from './StepScreen'

const signature = { screenName: 'esignture', screenType: '0011=>esignture' } // the server's spelling

/** Shows the declaration, which the applicant signs with the wallet's PIN or biometrics. */
export function Signature({ navigation }: ScreenProps<'Signature', ApplicationRoutes>) {
  const page = useDraftPage(application, 'Signature')
  const terms = useDocument(signature)
  const { NationalID, FullNameEn } = useAppSelector((state) => state.userSettings.UserSettings)
  const [isSigning, setSigning] = useState(false)
  const { nationalNumber, isIdentityProven } = page.values

  const check = () => {
    if (NationalID && nationalNumber === NationalID) page.change({ isIdentityProven: true })
    else page.refuse('nationalNumber', t('CreditCardRequest.Invalid national number'))
  }
  return (
    <StepScreen
      step={12}
      heading={t('CreditCardRequest.E-signature')}
      footer={
        isIdentityProven ? (
          <View style={styles.buttons}>
            <VQButton
              type="solid"
              title={t('CreditCardRequest.Confirm')}
              onPress={() => setSigning(true)}
            />
            <VQButton
              type="outline"
              title={t('CreditCardRequest.Reject')}
              onPress={() => navigation.navigate('HomeScreen')}
            />
          </View>
        ) : (
          <VQButton type="solid" title={t('CreditCardRequest.Check')} onPress={check} />
        )
      }
    >
      <AppText color={ink.soft} mb={space.s}>
        {formatEnglishDay(jordanNow())}
      </AppText>
      <ScrollView style={styles.terms} contentContainerStyle={styles.text} nestedScrollEnabled>
        <AnswerView answer={terms} waiting={{ height: 200, marginVertical: 10 }}>
          {(document) => (
            // The signed declaration is always the Arabic text.
            <AppText size="label" style={styles.arabic}>
              {document?.title.arabic}
            </AppText>
          )}
        </AnswerView>
      </ScrollView>
      <VQTextField
        title={t('CreditCardRequest.National number')}
        placeholder={t('CreditCardRequest.PleaseEnterID')}
        keyboardType="number-pad"
        editable={!isIdentityProven}
        {...page.field('nationalNumber')}
        onSubmitEditing={check}
      />
      {isIdentityProven && (
        <VQTextField title={t('CreditCardRequest.FullName')} value={FullNameEn} editable={false} />
      )}
      <AuthPopup
        visible={isSigning}
        onClose={() => setSigning(false)}
        headerTitle={t('CreditCardRequest.E-signature')}
        description={t('NewCreditCard.Verify using')}
        onHolder={(_, AuthType) => {
          page.change({ AuthType })
          page.next()
        }}
      />
    </StepScreen>
  )
}

const styles = StyleSheet.create({
  buttons: { gap: space.m },
  terms: {
    flexGrow: 0,
    maxHeight: 450,
    marginBottom: space.l,
    borderWidth: 1,
    borderColor: ink.line,
    ...smooth(10),
  },
  text: { padding: space.l },
  arabic: { lineHeight: 27, direction: 'rtl', writingDirection: 'rtl' },
})
