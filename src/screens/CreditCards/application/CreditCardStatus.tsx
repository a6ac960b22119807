import ArrowLeft from 'lucide/dist/esm/icons/arrow-left.mjs'
import BadgeCheck from 'lucide/dist/esm/icons/badge-check.mjs'
import CircleX from 'lucide/dist/esm/icons/circle-x.mjs'
import Hourglass from 'lucide/dist/esm/icons/hourglass.mjs'
import dayjs from 'dayjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import type { CreditCardRequestStatus } from '../../../services/creditCardServices'
import { AppColors } from '../../../shared/colors'
import { IconButton } from '../../../shared/components/buttons/IconButton'
import { AppText } from '../../../shared/components/content/AppText'
import { Heading } from '../../../shared/components/content/Heading'
import { Icon, type Drawing } from '../../../shared/components/content/Icon'
import { Panel } from '../../../shared/components/content/Panel'
import { BaseScreen } from '../../../shared/components/pages/BaseScreen'
import { ScrollView } from '../../../shared/components/pages/ScrollView'
import { ScreenWidth } from '../../../shared/screen'
import { ink, radius, smooth, space } from '../../../shared/theme'
import { figure } from '../../../utils/amounts'
import { dayText, parseMonthFirst } from '../../../utils/dates'
import type { ApplicationRoutes } from '../routes'
import { classByName } from './cardClasses'
import { ChosenCard } from './ChosenCard'
import { Stages, type Stage } from './Stages'
import { StatusHeader } from './StatusHeader'

type Outcome = {
  stages: [Stage, Stage, Stage]
  color: string
  ground: string
  icon: Drawing
  text: (submitted?: Date) => string
}

const { outlineBlue, errorRed } = AppColors

/** By the status from the server. Nothing is shown for an unknown status. */
const outcomes: Record<string, Outcome> = {
  'Under Review': {
    stages: ['done', 'current', 'ahead'],
    color: outlineBlue,
    ground: ink.tint,
    icon: Hourglass,
    text: () => t('CreditCardRequest.YourCreditCardRequest'),
  },
  Rejected: {
    stages: ['stopped', 'stopped', 'rejected'],
    color: errorRed,
    ground: '#FDE9EA',
    icon: CircleX,
    text: (submitted) => {
      if (!submitted) return t('CreditCardRequest.NotApproved')
      const next = figure(dayText(dayjs(submitted).add(1, 'month')))
      return `${t('CreditCardRequest.Unfortunately, your request wasn’t approved this time — you can try again on')} ${next}.`
    },
  },
  Approved: {
    stages: ['done', 'done', 'done'],
    color: outlineBlue,
    ground: '#E2F4EC',
    icon: BadgeCheck,
    text: () => t('CreditCardRequest.ApproveRequest'),
  },
}

/** Status of the holder's application. */
export function CreditCardStatus({
  navigation,
  route,
}: ScreenProps<'CreditCardStatus', ApplicationRoutes>) {
  const status: Partial<CreditCardRequestStatus> = route.params?.creditCardRequestStatus ?? {}
  const outcome = outcomes[status.Status ?? '']
  const submitted = parseMonthFirst(status.SubmitDate ?? '')
  return (
    <BaseScreen>
      <ScrollView bounces={false}>
        <View style={styles.header}>
          <StatusHeader />
          <IconButton
            of={ArrowLeft}
            mirrored
            color={AppColors.white}
            label={t('General.Back')}
            onPress={() => navigation.navigate('HomeScreen')}
            style={styles.back}
          />
        </View>
        <View style={styles.panel}>
          <Heading isPage>{t('CreditCardRequest.Application status')}</Heading>
          {outcome && (
            <Panel style={styles.card}>
              <Stages stages={outcome.stages} submitted={submitted} />
              <View style={[styles.message, { backgroundColor: outcome.ground }]}>
                <Icon of={outcome.icon} size={22} color={outcome.color} />
                <AppText
                  color={outcome.color === errorRed ? errorRed : ink.strong}
                  style={styles.words}
                >
                  {outcome.text(submitted)}
                </AppText>
              </View>
            </Panel>
          )}
          {!!status.CardLimit && (
            <ChosenCard cardClass={classByName(status.CardType ?? '')} limit={status.CardLimit} />
          )}
        </View>
      </ScrollView>
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  header: { height: ScreenWidth / 0.9 },
  back: { position: 'absolute', top: 48, start: space.m },
  panel: {
    gap: space.l,
    marginTop: -44,
    padding: space.xl,
    backgroundColor: AppColors.white,
    borderTopStartRadius: radius.sheet,
    borderTopEndRadius: radius.sheet,
  },
  card: { gap: space.l },
  message: { flexDirection: 'row', gap: space.m, padding: space.m, ...smooth(10) },
  words: { flex: 1 },
})
