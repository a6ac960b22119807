import Pencil from 'lucide/dist/esm/icons/pencil.mjs'
import { useCallback, useId, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { focus } from '../../platform/focus'
import { AppColors } from '../../shared/colors'
import { Announced } from '../../shared/components/content/Announced'
import { AppText } from '../../shared/components/content/AppText'
import { BaseInput } from '../../shared/components/fields/BaseInput'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { Panel } from '../../shared/components/content/Panel'
import { useAmountText } from '../../shared/components/fields/useAmountText'
import { Slider } from '../../shared/components/choices/Slider'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { VQSwitch } from '../../shared/components/choices/VQSwitch'
import { ink, smooth, space } from '../../shared/theme'
import { plainDinars, toFils, withCurrency, type Fils } from '../../utils/amounts'
import type { Channel } from './limits'

const looks = {
  1: { title: 'cards.Setpointofsalelimits', color: ink.accent },
  3: { title: 'cards.SetATMlimits', color: AppColors.appBlue },
  2: { title: 'cards.SetE-commerceLimits', color: AppColors.outlineBlue },
  4: { title: 'cards.SetLimits', color: AppColors.appBlue },
} as const

/** In fils. */
const STEP = 5000

/** Without decimals, unless they count. */
const shown = (amount: Fils, isExact: boolean) =>
  isExact ? plainDinars(amount) : String(Math.floor(amount / 1000))

type Props = {
  channel: Channel
  isActive: boolean
  /** False for frozen and expired cards. */
  isUsable: boolean
  /** The current limit, for the selected period. */
  amount: Fils
  /** NaN while it is unknown: then the limit can only be lowered or switched off. */
  most: Fils
  /** Accepts decimals, and amounts above `most`. */
  isExact?: boolean
  /** Without it the panel has no switch. */
  onSwitch?: () => void
  /** `isSlid` tells whether the amount was set with the slider. */
  onSave: (amount: Fils, isSlid: boolean) => void
}

/** Switch, editor and slider for the limit of one channel. */
export function LimitPanel({
  channel,
  isActive,
  isUsable,
  amount: saved,
  most,
  isExact = false,
  onSwitch,
  onSave,
}: Props) {
  const [isEditing, setEditing] = useState(false)
  // The field of a limit that was saved is gone, and the focus with it.
  const wasEditing = useRef(false)
  const takeFocusBack = useCallback((change: { focus(): void } | null) => {
    if (change && wasEditing.current) focus.give(change)
  }, [])
  const [pulled, setPulled] = useState<number>()
  const amount = pulled ?? saved
  const { color, title } = looks[channel]
  const name = t(title)
  const jod = (amount: Fils) => withCurrency(shown(amount, isExact))
  const isKnown = !Number.isNaN(most)
  const end = isKnown ? most : saved

  return (
    <Panel>
      <View style={styles.row}>
        <AppText size="label" color={ink.strong} style={styles.grows}>
          {name}
        </AppText>
        {onSwitch && (
          <VQSwitch
            label={name}
            value={isActive}
            // Switching on sets the highest limits.
            disableSwitch={!isUsable || !(isActive || isKnown)}
            onChange={onSwitch}
          />
        )}
      </View>
      <View style={[styles.row, styles.values]}>
        <View>
          <Caption>{t('cards.MinLimit')}</Caption>
          {isEditing && isActive ? (
            <AmountEditor
              label={name}
              amount={amount}
              most={isExact && isKnown ? Infinity : end}
              isExact={isExact}
              onSave={(next) => {
                wasEditing.current = true
                setEditing(false)
                if (next !== undefined) onSave(next, false)
              }}
            />
          ) : (
            <View style={styles.value}>
              <AppText size="heading" color={ink.strong}>
                {jod(amount)}
              </AppText>
              {isActive && (
                <IconButton
                  ref={takeFocusBack}
                  of={Pencil}
                  size={16}
                  color={AppColors.outlineBlue}
                  label={`${t('cards.EditLimit')}, ${name}`}
                  onPress={() => setEditing(true)}
                />
              )}
            </View>
          )}
        </View>
        <View style={styles.end}>
          <Caption>{t('cards.MaxLimit')}</Caption>
          <AppText size="label" color={ink.soft} style={styles.most}>
            {isKnown ? jod(most) : '—'}
          </AppText>
        </View>
      </View>
      <Slider
        label={name}
        value={Math.min(amount, end)}
        maximumValue={end}
        step={STEP}
        color={color}
        disabled={!isActive}
        valueText={jod(amount)}
        onValueChange={setPulled}
        onSlidingComplete={(next) => {
          // An amount above the slider's maximum must not be lowered by a touch that didn't move the thumb.
          if (next !== Math.min(saved, end)) onSave(next, true)
          setPulled(undefined)
        }}
        onCancel={() => setPulled(undefined)}
      />
    </Panel>
  )
}

const Caption = ({ children }: { children: string }) => (
  <AppText size="small" color={ink.soft}>
    {children}
  </AppText>
)

type EditorProps = {
  label: string
  amount: Fils
  most: Fils
  isExact: boolean
  /** Called without an amount if nothing was typed: the placeholder still showed the old one. */
  onSave: (amount?: Fils) => void
}

function AmountEditor({ label, amount, most, isExact, onSave }: EditorProps) {
  const messageId = useId()
  const [typed, setTyped] = useState('')
  const { onChange, ...text } = useAmountText({
    value: typed,
    onChange: setTyped,
    integerDigits: isExact ? 6 : 5,
    decimals: isExact ? 3 : 0,
  })
  // Checked on each render, since another period with another maximum may have been selected.
  const isTooMuch = toFils(typed) > most
  const save = () => !isTooMuch && onSave(typed ? toFils(typed) : undefined)
  return (
    <>
      <View style={styles.value}>
        <AppText size="label" color={ink.soft}>
          {t('currency').trim()}
        </AppText>
        <BaseInput
          {...({ 'aria-describedby': messageId, 'aria-invalid': isTooMuch } as object)}
          aria-label={label}
          autoFocus
          {...text}
          placeholder={shown(amount, isExact)}
          keyboardType={isExact ? 'decimal-pad' : 'number-pad'}
          onChangeText={onChange}
          onSubmitEditing={save}
          style={[styles.input, isTooMuch && styles.wrong]}
        />
        <Touchable
          disabled={isTooMuch}
          onPress={save}
          style={[styles.save, isTooMuch && { backgroundColor: AppColors.errorRed }]}
        >
          <AppText bold color={AppColors.white}>
            {t('General.Save')}
          </AppText>
        </Touchable>
      </View>
      <Announced id={messageId} typed={typed}>
        {isTooMuch && (
          <AppText size="small" color={AppColors.errorRed}>
            {t('cards.AtMost', { amount: withCurrency(plainDinars(most)) })}
          </AppText>
        )}
      </Announced>
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  grows: { flex: 1 },
  values: { alignItems: 'flex-start', flexWrap: 'wrap', marginVertical: space.xs },
  value: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: space.s },
  end: { alignItems: 'flex-end' },
  most: { lineHeight: 36 },
  input: {
    width: 68,
    height: 36,
    fontSize: 16,
    paddingHorizontal: space.s,
    borderWidth: 1.4,
    borderColor: AppColors.gray,
    ...smooth(8),
  },
  wrong: { borderColor: AppColors.errorRed },
  save: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: space.m,
    backgroundColor: AppColors.appBlue,
    ...smooth(8),
  },
})
