import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { MixpanelLog } from '../../../services/analytics'
import { AppColors } from '../../../shared/colors'
import { ArtPage } from '../../../shared/components/pages/ArtPage'
import { ink, ownColor } from '../../../shared/theme'
import { useAppSelector } from '../../../store/store'
import type { RequestRoutes } from '../routes'
import { questions } from './pages'
import { Question } from './Question'

/** Questions of the classic application, one at a time. */
export function Questionnaire({ navigation }: ScreenProps<'Questionnaire', RequestRoutes>) {
  const [at, setAt] = useState<string>(questions[0].name)
  const place = questions.findIndex(({ name }) => name === at)
  const WalletNumber = useAppSelector((state) => state.userSettings.UserSettings.walletId)
  useEffect(() => {
    if (WalletNumber) MixpanelLog('CreditCardQuestionnaire', { WalletNumber })
  }, [WalletNumber])
  return (
    <ArtPage title={t('CreditCards.HeaderTitle')} onBack={navigation.goBack}>
      <View
        role="progressbar"
        aria-label={t('CreditCardRequest.Progress')}
        aria-valuemin={0}
        aria-valuemax={questions.length}
        aria-valuenow={place}
        style={styles.track}
      >
        <View style={[styles.done, { width: `${(place / (questions.length - 1)) * 100}%` }]} />
      </View>
      <Question key={at} question={questions[place]!} open={setAt} navigation={navigation} />
    </ArtPage>
  )
}

const styles = StyleSheet.create({
  track: {
    height: 4,
    marginTop: 20,
    marginHorizontal: 20,
    borderRadius: 2,
    backgroundColor: ink.line,
    ...ownColor,
  },
  done: { height: 4, borderRadius: 2, backgroundColor: AppColors.outlineBlue },
})
