import Check from 'lucide/dist/esm/icons/check.mjs'
import Info from 'lucide/dist/esm/icons/info.mjs'
import TrendingUp from 'lucide/dist/esm/icons/trending-up.mjs'
import Wallet from 'lucide/dist/esm/icons/wallet.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { isRTL, t } from '../../i18n'
import type { LimitProfileConfig, LimitProfiles } from '../../services/limitProfiles'
import { AppColors } from '../../shared/colors'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { AppText } from '../../shared/components/content/AppText'
import { Icon, type Drawing } from '../../shared/components/content/Icon'
import { Panel } from '../../shared/components/content/Panel'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { Moving } from '../../shared/components/motion/Moving'
import { Sheet } from '../../shared/components/popups/Sheet'
import { ink, space } from '../../shared/theme'
import type { Answered } from '../../shared/useAnswer'
import { figure, plainDinars } from '../../utils/amounts'

const hintOf = ({ EXT2, EXT3 }: LimitProfileConfig) => (isRTL() ? EXT2 : EXT3)
const amount = (fils: number) => figure(plainDinars(fils))

/** Texts of a profile's limits. A profile without upper limits shows only its lower one. */
const boundsOf = ({ NoOfTrx, MonthlyMinAmount, MonthlyMaxAmount }: LimitProfileConfig) => [
  ...(NoOfTrx === undefined ? [] : [t('ZUZLimitProfile.DailyCount', { value: NoOfTrx })]),
  MonthlyMaxAmount === undefined
    ? t('ZUZLimitProfile.MonthlyAmountScound', { value: amount(MonthlyMinAmount) })
    : t('ZUZLimitProfile.MonthlyAmount', {
        value1: amount(MonthlyMinAmount),
        value2: amount(MonthlyMaxAmount),
      }),
]

/** The holder's limit profile and the next higher one. */
export function ProfileCards({ profiles }: { profiles: Answered<LimitProfiles> }) {
  const [hint, setHint] = useState('')
  return (
    <View>
      <AnswerView answer={profiles} waiting={styles.waiting}>
        {({ current, next }) => (
          <>
            <ZUZContainers
              isReached
              order={1}
              icon={Wallet}
              title={t('ZUZLimitProfile.Current')}
              description={t('ZUZLimitProfile.SecondProfile')}
              infos={boundsOf(current)}
              openHint={() => setHint(hintOf(current))}
            />
            {next && (
              <ZUZContainers
                order={2}
                icon={TrendingUp}
                title={t('ZUZLimitProfile.UpgradeProfileTo')}
                description={t('ZUZLimitProfile.ThirdProfile')}
                infos={[
                  t('ZUZLimitProfile.LimitsPerDebit'),
                  t('ZUZLimitProfile.MonthlyAmountScound', {
                    value: amount(next.MonthlyMinAmount),
                  }),
                ]}
                openHint={() => setHint(hintOf(next))}
              />
            )}
          </>
        )}
      </AnswerView>
      <Sheet
        visible={!!hint}
        onClose={() => setHint('')}
        title={t('ZUZLimitProfile.DebitTransactions')}
      >
        <AppText size="body" style={styles.hint}>
          {hint}
        </AppText>
      </Sheet>
    </View>
  )
}

type Props = {
  /** The holder has this profile. */
  isReached?: boolean
  /** Position in the list, which delays the animation. */
  order: number
  icon: Drawing
  title: string
  description: string
  infos: string[]
  openHint: () => void
}

/** One limit profile with its mark on the timeline. */
function ZUZContainers({ isReached, order, icon, title, description, infos, openHint }: Props) {
  const color = isReached ? AppColors.outlineBlue : ink.idle
  return (
    <View style={styles.row}>
      <View style={styles.way}>
        <View style={[styles.line, { backgroundColor: color }]} />
        <View style={[styles.ring, { borderColor: color }]}>
          <View style={[styles.dot, { backgroundColor: color }]} />
        </View>
        <View style={[styles.line, { backgroundColor: ink.idle }]} />
      </View>
      <Moving
        at={{}}
        from={{ opacity: 0, y: 50 }}
        duration={500}
        delay={200 * order}
        style={styles.card}
      >
        <Panel style={styles.panel}>
          <View style={styles.head}>
            <View style={styles.ground}>
              <Icon of={icon} size={20} color={AppColors.outlineBlue} />
            </View>
            <View style={styles.names}>
              <AppText size="note" color={ink.soft}>
                {title}
              </AppText>
              <AppText bold size="label" color={AppColors.outlineBlue}>
                {description}
              </AppText>
            </View>
            <IconButton
              of={Info}
              size={20}
              color={ink.soft}
              label={`${t('ZUZLimitProfile.DebitTransactions')}, ${description}`}
              onPress={openHint}
            />
          </View>
          {infos.map((info) => (
            <View key={info} style={styles.info}>
              <Icon of={Check} size={16} color={AppColors.green} />
              <AppText size="note" style={{ flex: 1 }}>
                {info}
              </AppText>
            </View>
          ))}
        </Panel>
      </Moving>
    </View>
  )
}

const styles = StyleSheet.create({
  waiting: { height: 300 },
  hint: { minHeight: 120 },
  row: { flexDirection: 'row', gap: space.m },
  way: { width: 20, alignItems: 'center' },
  line: { flex: 1, width: 2 },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  card: { flex: 1, paddingVertical: space.s },
  panel: { gap: space.s },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.m },
  names: { flexGrow: 1, flexShrink: 1, flexBasis: 80 },
  ground: {
    width: 40,
    height: 40,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ink.tint,
  },
  info: { flexDirection: 'row', gap: space.s },
})
