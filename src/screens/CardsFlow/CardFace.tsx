import Copy from 'lucide/dist/esm/icons/copy.mjs'
import Nfc from 'lucide/dist/esm/icons/nfc.mjs'
import { Image, StyleSheet, View } from 'react-native'
import { isRTL, t } from '../../i18n'
import type { CardArt, CardRecord } from '../../services/cards'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { useScreenWidth } from '../../shared/screen'
import { serverImage } from '../../shared/serverImage'
import { smooth, space } from '../../shared/theme'
import { GetCardFont } from '../../utils/fonts'

/** The size of a card's picture. */
export function useCardSize() {
  const width = useScreenWidth() - 60
  // All bank cards have this aspect ratio.
  return { width, height: Math.round(width / 1.586) }
}

/** Formats a card number in groups of four digits. */
export const grouped = (number: string) => number.replace(/(.{4})(?=.)/g, '$1 ')

type Props = {
  card: CardRecord
  /** Picture from the server, drawn over the default design. */
  art?: CardArt
  onCopy?: () => void
}

/** Draws a payment card. Its texts run from left to right in Arabic too, as on the real card. */
export function CardFace({ card, art, onCopy }: Props) {
  const color = art?.textColor.trim() || AppColors.white
  const print = { color, fontFamily: GetCardFont() }
  const textAlign = isRTL() ? 'right' : 'left'
  const size = useCardSize()
  // As in a zoomed page: the texts need the chip's place.
  const isSmall = size.height <= 140
  // Sixteen digits fill the width of the card.
  const fontSize = Math.min(24, size.width / 15)
  return (
    <View style={[styles.card, size]}>
      <View style={styles.glow} />
      {!isSmall && (
        <View style={styles.plain}>
          <View style={styles.chip} />
          <Icon of={Nfc} size={26} color={AppColors.white} />
        </View>
      )}
      {!!art?.mainImage && (
        <Image source={{ uri: serverImage(art.mainImage) }} style={StyleSheet.absoluteFill} />
      )}
      <View style={styles.line}>
        <AppText numberOfLines={1} style={[print, styles.digits, { fontSize }]}>
          {grouped(card.CardNumber)}
        </AppText>
        {onCopy && (
          <IconButton
            of={Copy}
            size={18}
            color={color}
            label={t('cards.CopyNumber')}
            onPress={onCopy}
            style={styles.copy}
          />
        )}
      </View>
      <View style={[styles.line, styles.bottom]}>
        <AppText numberOfLines={isSmall ? 1 : 2} textAlign={textAlign} style={[print, styles.name]}>
          {card.NameOnCard}
        </AppText>
        <View>
          <AppText size="tiny" color={color} textAlign={textAlign}>
            {t('cards.ValidThru')}
          </AppText>
          <AppText textAlign={textAlign} style={print}>
            {card.ExpiryDate}
          </AppText>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    justifyContent: 'flex-end',
    paddingHorizontal: space.xl,
    paddingBottom: space.l,
    overflow: 'hidden',
    direction: 'ltr',
    backgroundColor: AppColors.outlineBlue,
    ...smooth(18),
  },
  glow: {
    position: 'absolute',
    top: '-48%',
    end: '-20%',
    width: '70%',
    aspectRatio: 1,
    borderRadius: 999,
    backgroundColor: AppColors.white,
    opacity: 0.1,
  },
  plain: {
    position: 'absolute',
    top: '24%',
    // Without `start` it stands at the left in Arabic too, where browsers would mirror it.
    alignSelf: 'flex-start',
    marginHorizontal: space.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
  },
  chip: { width: 46, height: 34, borderRadius: 7, backgroundColor: AppColors.white, opacity: 0.85 },
  digits: { lineHeight: 28 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // Negative margins give the button a larger touch area without a higher line.
  copy: { marginEnd: -10, marginVertical: -8 },
  bottom: { alignItems: 'flex-end', gap: space.l, marginTop: space.s },
  name: { flexShrink: 1 },
})
