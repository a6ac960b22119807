import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { reread } from '../../services/core/changes'
import { AppColors } from '../../shared/colors'
import { AppStatusBar } from '../../shared/components/pages/AppStatusBar'
import { AnnouncedText } from '../../shared/components/content/Announced'
import { AppText } from '../../shared/components/content/AppText'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Notice } from '../../shared/components/pages/Notice'
import { Panel } from '../../shared/components/content/Panel'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { Footer } from '../../shared/components/pages/Footer'
import { ink, space } from '../../shared/theme'
import { cashIcons } from '../../shared/cashIcons'
import { useSecondsLeft } from '../../shared/useSecondsLeft'
import { convertSecondsToTime } from '../../utils/countdown'
import type { CashAnswer } from './routes'

type Props = CashAnswer & { mode: 'in' | 'out'; navigation: Pick<Navigation, 'navigate'> }

/** The one-time code for a cash machine or an agent, with the time until it expires. */
export function CashCode({ mode, response, endsAt, navigation }: Props) {
  const left = useSecondsLeft(endsAt)
  return (
    <BaseScreen>
      <AppStatusBar backgroundColor={AppColors.white} />
      <Notice
        fills
        art={<IconArt of={cashIcons[mode]} size={160} />}
        heading={t('CICO.PaymentOTP')}
      >
        <Panel style={styles.panel}>
          <AppText
            size="display"
            textAlign="center"
            color={left ? ink.strong : AppColors.gray}
            style={styles.code}
          >
            {response.Data}
          </AppText>
          <View role="timer" style={styles.time}>
            <AppText size="label" color={ink.soft}>
              {t('CICO.timeLeft')}
            </AppText>
            <AppText bold size="label" color={left ? AppColors.outlineBlue : AppColors.errorRed}>
              {left ? convertSecondsToTime(left) : '00:00'}
            </AppText>
          </View>
        </Panel>
        <AnnouncedText size="body" textAlign="center" color={ink.soft}>
          {t(left ? 'CICO.PassCode' : 'CICO.CodeExpired')}
        </AnnouncedText>
      </Notice>
      <Footer style={styles.footer}>
        <VQButton
          type="solid"
          title={t('CICO.Done')}
          onPress={() => {
            // The code may have been used meanwhile, which moves the money.
            void reread(['balance', 'transactions'])
            navigation.navigate('HomeScreen')
          }}
        />
      </Footer>
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: space.s, paddingVertical: space.xl },
  // Not selectable, since the code is typed into a machine and never pasted.
  code: { letterSpacing: 6, userSelect: 'none' },
  time: { flexDirection: 'row', gap: space.s },
  footer: { marginBottom: space.xxl },
})
