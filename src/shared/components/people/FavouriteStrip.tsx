import Check from 'lucide/dist/esm/icons/check.mjs'
import CircleX from 'lucide/dist/esm/icons/circle-x.mjs'
import Minus from 'lucide/dist/esm/icons/minus.mjs'
import Pencil from 'lucide/dist/esm/icons/pencil.mjs'
import Plus from 'lucide/dist/esm/icons/plus.mjs'
import RotateCw from 'lucide/dist/esm/icons/rotate-cw.mjs'
import UserRound from 'lucide/dist/esm/icons/user-round.mjs'
import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { RemoveFromFavorite, type Favourite } from '../../../services/favourites'
import { AppColors } from '../../colors'
import type { TextSize } from '../../textSizes'
import { ink, space } from '../../theme'
import type { Answered } from '../../useAnswer'
import { useStep } from '../../useStep'
import { AppText } from '../content/AppText'
import { Icon } from '../content/Icon'
import { ListItem } from '../lists/ListItem'
import { Spinner } from '../motion/Spinner'
import { Sheet } from '../popups/Sheet'
import { Strip } from '../content/Strip'
import { Touchable } from '../buttons/Touchable'

type FavouriteTile = {
  /** The number or IBAN for the parent's field. */
  content: string
  /** One word under the picture. */
  label: string
  /** The full name, for the question whether to remove the favourite. */
  name: string
  image?: string | null
  /** The favourite's id at the server. */
  record: Favourite
}

type Props<Tile> = {
  /** The list that the tiles are made of. If it couldn't be read, a tile asks for it again. */
  answer: Answered<unknown>
  tiles: Tile[]
  onAdd: () => void
  /** A tap opens a page instead of selecting the favourite. There is no heading then. */
  onOpen?: (tile: Tile) => void
  /** Called on a tap; `isUndone` is true if a second tap cleared the selection. */
  onChoose?: (tile: Tile, isUndone: boolean) => void
  /** The value of the parent's field, whose tile is highlighted. */
  entered?: string
}

/** How many favourites are drawn first, and how many more near the end. */
const SHOWN = 20

/** A tile that adds a favourite, followed by the favourites. A tap fills in the form. */
export function FavouriteStrip<Tile extends FavouriteTile>({
  answer,
  tiles,
  onAdd,
  onOpen,
  onChoose,
  entered = '',
}: Props<Tile>) {
  const { run } = useStep()
  const [chosen, setChosen] = useState<Tile>()
  const [count, setCount] = useState(SHOWN)
  const [isEditing, setEditing] = useState(false)
  const [unwanted, setUnwanted] = useState<Tile>()

  const remove = ({ record }: Tile) => {
    setUnwanted(undefined)
    return run(async ({ ask }) => {
      // The strip reloads and shows the result.
      await ask(RemoveFromFavorite(record), { title: t('General.PleaseTryAgain') })
    })
  }

  const isEntered = ({ content }: Tile) => !!content && content === entered
  function press(tile: Tile) {
    if (onOpen) return onOpen(tile)
    if (isEditing) return setUnwanted(tile)
    // The number may have been typed: then the tap fills in what else is known.
    const isUndone = isEntered(tile) && tile.content === chosen?.content
    setChosen(isUndone ? undefined : tile)
    onChoose?.(tile, isUndone)
  }

  return (
    <View>
      {!onOpen && (
        <View style={styles.header}>
          <AppText bold size="body" color={ink.strong} role="heading">
            {t('TransferMoney.FavoriteBeneficiaries')}
          </AppText>
          <Touchable hitSlop={10} onPress={() => setEditing(!isEditing)} style={styles.edit}>
            {!isEditing && <Icon of={Pencil} size={14} color={AppColors.outlineBlue} />}
            <AppText color={AppColors.outlineBlue}>
              {t(isEditing ? 'General.Cancel' : 'General.Edit')}
            </AppText>
          </Touchable>
        </View>
      )}
      <Strip gap={space.xs} onEnd={() => count < tiles.length && setCount(count + SHOWN)}>
        <Touchable onPress={onAdd} style={styles.tile}>
          <View style={[styles.face, styles.add]}>
            <Icon of={Plus} color={AppColors.outlineBlue} />
          </View>
          <Label>{t('General.Add')}</Label>
        </Touchable>
        {answer.data === undefined && answer.isLoading && (
          <View style={styles.tile}>
            <View style={styles.face}>
              <Spinner />
            </View>
          </View>
        )}
        {answer.data === undefined && !answer.isLoading && (
          <Touchable onPress={() => void answer.reload()} style={styles.tile}>
            <View style={styles.face}>
              <Icon of={RotateCw} color={AppColors.outlineBlue} />
            </View>
            {/* Unlike a name it is not cut: in Arabic it takes two lines. */}
            <AppText size="note" textAlign="center" color={ink.soft}>
              {t('General.Retry')}
            </AppText>
          </Touchable>
        )}
        {tiles.slice(0, count).map((tile, index) => {
          const isMarked = !onOpen && isEntered(tile)
          return (
            <Touchable
              key={`${tile.content}/${index}`}
              isOn={onOpen ? undefined : isMarked}
              onPress={() => press(tile)}
              onLongPress={() => setUnwanted(tile)}
              style={styles.tile}
            >
              <View style={[styles.face, isMarked && styles.marked]}>
                <Face image={tile.image} />
                {isMarked && <Badge of={Check} color={AppColors.appBlue} />}
                {isEditing && <Badge of={Minus} color={AppColors.errorRed} />}
              </View>
              <Label
                color={isMarked ? AppColors.outlineBlue : undefined}
                // Small, so that the whole number fits.
                size={tile.label === tile.content ? 'small' : 'note'}
              >
                {tile.label}
              </Label>
            </Touchable>
          )
        })}
      </Strip>

      <Sheet
        visible={!!unwanted}
        onClose={() => setUnwanted(undefined)}
        label={t('RechargeFlow.RemoveList')}
        style={styles.sheet}
      >
        <View style={styles.face}>
          <Face image={unwanted?.image} />
        </View>
        <AppText size="body" color={ink.strong} mt={space.s}>
          {unwanted?.name}
        </AppText>
        <AppText bold size="label" textAlign="center" mt={space.l}>
          {t('RechargeFlow.RemoveConfirmation')}
        </AppText>
        <ListItem
          left={<Icon of={CircleX} color={AppColors.errorRed} />}
          title={t('RechargeFlow.RemoveList')}
          right={<View />}
          onPress={() => unwanted && void remove(unwanted)}
          style={styles.action}
        />
      </Sheet>
    </View>
  )
}

const Face = ({ image }: { image?: string | null }) =>
  image ? (
    <Image source={{ uri: image }} style={styles.picture} />
  ) : (
    <Icon of={UserRound} color={AppColors.outlineBlue} />
  )

type LabelProps = { children: string; color?: string; size?: TextSize }

const Label = ({ children, color = ink.soft, size = 'note' }: LabelProps) => (
  <AppText size={size} numberOfLines={1} textAlign="center" color={color}>
    {children}
  </AppText>
)

const Badge = ({ of, color }: { of: typeof Check; color: string }) => (
  <View style={[styles.badge, { backgroundColor: color }]}>
    <Icon of={of} size={12} color={AppColors.white} strokeWidth={3} />
  </View>
)

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.xl,
    marginBottom: space.m,
  },
  edit: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  tile: { width: 72, alignItems: 'center', gap: 6 },
  face: {
    width: 54,
    height: 54,
    borderRadius: 27,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ink.tint,
  },
  add: {
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: AppColors.appBlue,
    backgroundColor: AppColors.white,
  },
  marked: { borderWidth: 2, borderColor: AppColors.appBlue },
  picture: { width: '100%', height: '100%', borderRadius: 27 },
  badge: {
    position: 'absolute',
    bottom: -3,
    end: -3,
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: AppColors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  sheet: { alignItems: 'center' },
  action: { alignSelf: 'stretch', marginTop: space.l },
})
