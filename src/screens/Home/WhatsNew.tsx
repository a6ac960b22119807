import CircleX from 'lucide/dist/esm/icons/circle-x.mjs'
import { useContext, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { Circle, Path, Svg } from '../../platform/svg'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Heading } from '../../shared/components/content/Heading'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { Pulsing } from '../../shared/components/motion/Pulsing'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { edge, ink, radius, smooth, space } from '../../shared/theme'
import { WhatsBopUp } from './WhatsBopUp'

/** Card that opens the latest announcement. The holder can hide it. */
export function WhatsNew({ onButtonPress }: { onButtonPress: () => void }) {
  const { confirm } = useContext(MessageContext)
  const [isReading, setReading] = useState(false)
  return (
    <View style={styles.card}>
      <View style={styles.art}>
        <Gift />
      </View>
      <View style={styles.texts}>
        <Heading color={AppColors.white}>{t('General.WhatsNew')}</Heading>
        <AppText size="note" color={AppColors.white}>
          {t('General.WhatsNewLine')}
        </AppText>
        <Touchable onPress={() => setReading(true)} style={styles.button}>
          <AppText bold size="note" color={ink.strong}>
            {t('General.CheckHere')}
          </AppText>
        </Touchable>
      </View>
      <IconButton
        of={CircleX}
        size={22}
        color={AppColors.lightGray}
        label={t('General.Hide')}
        onPress={() =>
          confirm({
            icon: 'Msg',
            title: t('General.Hide'),
            text: t('General.showmessagehidewhats'),
            button: t('General.Hide'),
            onPress: onButtonPress,
          })
        }
        style={styles.hide}
      />
      <WhatsBopUp visible={isReading} onclose={() => setReading(false)} />
    </View>
  )
}

/** Drawing of a gift with animated sparks. */
const Gift = () => (
  <View>
    <Svg width={104} height={104} viewBox="0 0 104 104">
      <Circle cx={56} cy={56} r={44} fill={AppColors.outlineBlue} opacity={0.7} />
      <Path d="M30 52h52v30a6 6 0 0 1-6 6H36a6 6 0 0 1-6-6z" fill={AppColors.appBlue} />
      <Path d="M26 42h60a3 3 0 0 1 3 3v8H23v-8a3 3 0 0 1 3-3z" fill={AppColors.white} />
      <Path d="M51 42h10v46H51z" fill={ink.accent} />
      <Path
        d="M56 41c-4-12-20-14-20-5 0 5 9 6 20 5zM56 41c4-12 20-14 20-5 0 5-9 6-20 5z"
        stroke={ink.accent}
        strokeWidth={5}
        strokeLinejoin="round"
      />
    </Svg>
    <Pulsing low={0} style={StyleSheet.absoluteFill}>
      <Svg width={104} height={104} viewBox="0 0 104 104">
        <Path
          d="M16 18v12M10 24h12M92 14v8M88 18h8M98 66v8M94 70h8"
          stroke={AppColors.white}
          strokeWidth={2.5}
          strokeLinecap="round"
        />
      </Svg>
    </Pulsing>
  </View>
)

const styles = StyleSheet.create({
  card: {
    marginHorizontal: space.xl,
    minHeight: 128,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    padding: space.l,
    gap: space.m,
    backgroundColor: ink.strong,
    ...smooth(radius.card),
  },
  art: { marginVertical: -space.s },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 110, gap: 2 },
  button: {
    alignSelf: 'flex-start',
    marginTop: space.s,
    paddingHorizontal: space.l,
    paddingVertical: 7,
    borderRadius: 16,
    backgroundColor: AppColors.white,
    ...edge,
  },
  hide: { position: 'absolute', top: 2, end: 2 },
})
