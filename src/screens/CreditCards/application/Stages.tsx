import Check from 'lucide/dist/esm/icons/check.mjs'
import Ellipsis from 'lucide/dist/esm/icons/ellipsis.mjs'
import Minus from 'lucide/dist/esm/icons/minus.mjs'
import X from 'lucide/dist/esm/icons/x.mjs'
import dayjs from 'dayjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../../shared/colors'
import { AppText } from '../../../shared/components/content/AppText'
import { Icon, type Drawing } from '../../../shared/components/content/Icon'
import { ink, space } from '../../../shared/theme'
import { figure } from '../../../utils/amounts'

/** `stopped`: a stage that was completed before a rejection. */
export type Stage = 'done' | 'current' | 'ahead' | 'stopped' | 'rejected'

const { outlineBlue, errorRed, white } = AppColors

const looks: Record<Stage, { color: string; icon?: Drawing; isHollow?: boolean }> = {
  done: { color: outlineBlue, icon: Check },
  current: { color: outlineBlue, icon: Ellipsis, isHollow: true },
  ahead: { color: ink.idle, isHollow: true },
  stopped: { color: errorRed, icon: Minus },
  rejected: { color: errorRed, icon: X },
}

/** Formats a date as "Jan 05", in English in both languages. */
const dayOf = (date?: Date) => (date ? figure(dayjs(date).locale('en').format('MMM DD')) : '')

/** Timeline of an application: submitted, under review, decided. */
export function Stages({ stages, submitted }: { stages: readonly Stage[]; submitted?: Date }) {
  const names = [
    t('CreditCardRequest.Application submitted'),
    t('CreditCardRequest.under review'),
    t('CreditCardRequest.final status'),
  ]
  return (
    <View style={styles.row}>
      {stages.map((stage, index) => {
        const { color, icon, isHollow } = looks[stage]
        const tone = stage === 'ahead' ? ink.strong : color
        return (
          <View key={index} style={styles.stage}>
            {/* Connects to the middle of the previous stage. */}
            {index > 0 && (
              <View style={styles.way}>
                <View style={[styles.line, { backgroundColor: color }]} />
              </View>
            )}
            <AppText size="small" color={tone} style={styles.day}>
              {stage === 'ahead' ? '' : dayOf(submitted)}
            </AppText>
            <View
              style={[
                styles.mark,
                { borderColor: color, backgroundColor: isHollow ? white : color },
              ]}
            >
              {icon && (
                <Icon of={icon} size={16} strokeWidth={3} color={isHollow ? color : white} />
              )}
            </View>
            <AppText size="small" textAlign="center" color={tone}>
              {names[index]}
            </AppText>
          </View>
        )
      })}
    </View>
  )
}

const MARK = 28
const DAY = 18

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  stage: { flex: 1, alignItems: 'center', gap: space.s },
  day: { height: DAY },
  way: {
    position: 'absolute',
    top: DAY + space.s + MARK / 2 - 1,
    start: '-50%',
    width: '100%',
    paddingHorizontal: MARK / 2,
  },
  line: { height: 3 },
  mark: {
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
