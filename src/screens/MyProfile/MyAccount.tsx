import CircleX from 'lucide/dist/esm/icons/circle-x.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { dataOf } from '../../services/core/answer'
import { languageID } from '../../services/core/languageID'
import type { ScreenProps } from '../../navigation/routes'
import {
  isTerminationPending,
  requestTermination,
  VQ_CC_GetAppTerminationReasons,
} from '../../services/termination'
import { withPin } from '../../session/holderPin'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { Heading } from '../../shared/components/content/Heading'
import { ChoiceField } from '../../shared/components/fields/ChoiceField'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { ListItem } from '../../shared/components/lists/ListItem'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { DisableView } from '../../shared/components/pages/DisableView'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { AuthPopup } from '../../shared/components/popups/AuthPopup'
import type { PopupMessage } from '../../shared/components/popups/MessageProvider'
import { Sheet } from '../../shared/components/popups/Sheet'
import { noAnswer } from '../../shared/messages'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useStep } from '../../shared/useStep'
import { holderNow } from '../../store/store'
import { MenuGroup } from './MenuGroup'
import type { ProfileStackRoutes } from './routes'

/** Lets the holder request that the wallet be closed. The operator's staff process the request. */
export default function MyAccount({ navigation }: ScreenProps<'MyAccount', ProfileStackRoutes>) {
  const { run } = useStep()
  const reasons = useAnswer(VQ_CC_GetAppTerminationReasons, { LanguageID: languageID() })
  const { walletId: WalletID = '' } = holderNow()
  const [step, setStep] = useState<'barred' | 'reason' | 'proof'>()
  const [reason, setReason] = useState('')
  const close = () => setStep(undefined)
  const goHome = () => navigation.navigate('HomeScreen')
  const pending = (): PopupMessage => ({
    icon: 'waiting',
    title: t('profile.ReqUnderProccess'),
    onPress: goHome,
  })

  const begin = () => {
    setReason('')
    if (!holderNow().IsActive) return setStep('barred')
    void run(async ({ wait, tell }) => {
      const answer = await wait(withPin((pin) => isTerminationPending({ WalletID, pin })))
      if (answer.outcome === 'unknown') return tell(noAnswer())
      if (dataOf(answer)) return tell(pending())
      // Continue after a refused check: the request itself tells the reason.
      return () => setStep('reason')
    })
  }
  const send = () =>
    run(async ({ ask, tell }) => {
      await ask(
        withPin((pin) => requestTermination({ WalletID, pin, Reason: reason })),
        // The next try finds out, since it begins with the check for a pending request.
        { title: t('profile.Failed'), advice: t('profile.ClosingUnknown') },
      )
      tell(pending())
    })

  return (
    <BaseScreen>
      <TobNavBar title={t('profile.MyAccount')} />
      <View style={styles.heading}>
        <Heading>{t('profile.WelcomeAccount')}</Heading>
      </View>
      <MenuGroup>
        <ListItem isFinal icon={CircleX} title={t('profile.DeleteAccount')} onPress={begin} />
      </MenuGroup>
      <DisableView
        visible={step === 'barred'}
        type="MyAccount"
        onClose={close}
        onButtonPress={goHome}
      />
      <Sheet
        visible={step === 'reason'}
        onClose={close}
        title={t('profile.SelectDeleteReason')}
        footer={
          <View style={styles.buttons}>
            <VQButton
              type="solid"
              title={t('profile.RequestDelete')}
              disabled={!reason}
              onPress={() => setStep('proof')}
            />
            <VQButton type="clear" title={t('profile.Cancel')} onPress={close} />
          </View>
        }
      >
        <AnswerView answer={reasons}>
          {(rows) => (
            <ChoiceField
              options={rows.map(({ Value, Txt }) => ({ value: Value, text: Txt }))}
              value={reason}
              onChange={setReason}
            />
          )}
        </AnswerView>
      </Sheet>
      <AuthPopup
        visible={step === 'proof'}
        onClose={close}
        headerTitle={t('profile.CompleteAction')}
        subject={t('profile.DeleteAccount')}
        description={t('profile.Using')}
        onHolder={() => void send()}
        wrongPin={{
          icon: 'error',
          title: t('cards.Failed'),
          text: t('profile.IncorrectPinCode'),
          onPress: goHome,
        }}
      />
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  heading: { padding: space.xl, paddingBottom: space.s },
  buttons: { alignItems: 'center', gap: space.s },
})
