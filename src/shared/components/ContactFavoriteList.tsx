/*
 * A strip of favourites, with which the holder can choose, add or remove a beneficiary. Favourites
 * and known contacts come from the store, and `beneficiariesOf` joins them into tiles. Adding and
 * removing go to the server first and then fetch the favourites again, so the strip follows the
 * store rather than a local copy. The chosen tile is local, but it is kept in step with the number
 * in the caller's field, which comes back through `enteredPhone`.
 */
import CircleX from 'lucide/dist/esm/icons/circle-x.mjs'
import Check from 'lucide/dist/esm/icons/check.mjs'
import Minus from 'lucide/dist/esm/icons/minus.mjs'
import Pencil from 'lucide/dist/esm/icons/pencil.mjs'
import Plus from 'lucide/dist/esm/icons/plus.mjs'
import UserRound from 'lucide/dist/esm/icons/user-round.mjs'
import { useContext, useEffect, useEffectEvent, useMemo, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import { AddToFavorite, RemoveFromFavorite } from '../../services/favourites'
import { fillContactList, type PhoneContact } from '../../store/flowForms'
import { fetchAllFavorite } from '../../store/paymentSlices'
import { store, useAppDispatch, useAppSelector } from '../../store/store'
import { getMobileNumber } from '../../utils/mobileNumbers'
import { AppColors } from '../colors'
import { destructureContacts } from '../contacts'
import { messageOf } from '../messages'
import { space } from '../theme'
import { useStep } from '../useStep'
import { AppText } from './AppText'
import { beneficiariesOf, contactOf, labelOf, type BeneficiaryTile } from './beneficiaries'
import { Icon } from './Icon'
import { ListItem } from './ListItem'
import { MessageContext } from './MessageProvider'
import { Sheet } from './Sheet'
import { Strip } from './Strip'
import { Touchable } from './Touchable'

type Props = {
  /** Which favourites are listed; new ones are always mobile numbers. */
  favType?: string
  /** A tap opens a transfer to the beneficiary. Else it hands the tile to `selectedContact`. */
  isRedirected?: boolean
  /** Receives the tapped tile, and the one whose choice was undone with an empty `phone`. */
  selectedContact?: (tile: BeneficiaryTile) => void
  /** The number in the caller's field: its tile is marked. */
  enteredPhone?: string
}

/**
 * A function, so that the text is looked up at each use and not once when the module loads.
 */
const trouble = () => ({ title: t('General.PleaseTryAgain') })

/** Reads the phone book once, and keeps of it who is a favourite. */
function useKnownContacts(favType: string) {
  const dispatch = useAppDispatch()
  // Favourites for which `contactOf` finds nobody add nothing to the list, since `flatMap` drops
  // the empty array.
  const dispatchContactList = (contacts: PhoneContact[]) => {
    // Read from the store at this moment, because this runs after the favourites have arrived; a
    // value from the render would be older.
    const known = store
      .getState()
      .favorite.favorite.filter((favourite) => favourite.favType === favType)
      .flatMap(({ favoriteContent }) => contactOf(favoriteContent, contacts) ?? [])
    void dispatch(fillContactList(known))
  }
  // As an effect event it can be called from an effect without dependencies and still sees the
  // current `favType`.
  const start = useEffectEvent(async () => {
    // Begun without waiting, so that favourites load while the phone book is read. They are
    // fetched on each mount, even when the contacts are known already and the next line returns.
    const favourites = dispatch(fetchAllFavorite())
    if (store.getState().contactList.contactList.length) return
    // Without the phone book the tiles have the favourites' own names.
    const contacts = await destructureContacts().catch(() => [])
    // The contacts are filtered by the favourites in the store, so these must have arrived first.
    await favourites
    dispatchContactList(contacts)
  })
  // `void` keeps the promise from being returned, as React would take it for a cleanup function. A
  // later change of `favType` does not run this again.
  useEffect(() => void start(), [])
}

/** The people whom the holder pays often, behind a tile that adds one. */
export function ContactFavoriteList({
  favType = '1',
  isRedirected = false,
  selectedContact,
  enteredPhone = '',
}: Props) {
  const dispatch = useAppDispatch()
  const favourites = useAppSelector(({ favorite }) => favorite.favorite)
  const contacts = useAppSelector(({ contactList }) => contactList.contactList)
  const tiles = useMemo(
    () => beneficiariesOf(favourites, contacts, favType),
    [favourites, contacts, favType],
  )
  const [selected, setSelected] = useState<BeneficiaryTile | null>(null)
  const [isEditing, setEditing] = useState(false)
  // The tile is kept apart from `isOpen`, so that closing the sheet does not empty it.
  const [removal, setRemoval] = useState<{ tile?: BeneficiaryTile; isOpen: boolean }>({
    isOpen: false,
  })
  const { run } = useStep()
  const { setMessage } = useContext(MessageContext)
  useKnownContacts(favType)

  const [lastPhone, setLastPhone] = useState(enteredPhone)
  // Adjusts the state while rendering, when the field has changed since the last render. Setting
  // `lastPhone` first makes the next pass skip this block; without it the rendering would never
  // settle.
  if (enteredPhone !== lastPhone) {
    setLastPhone(enteredPhone)
    // A field of up to three characters leaves the choice alone, so emptying it does not drop the
    // tile. With the fourth character a number that differs from the chosen tile's clears the
    // choice.
    if (enteredPhone.length > 3 && selected && selected.phone !== enteredPhone) setSelected(null)
  }

  const add = () =>
    navigate('VQContactPickerMulti', {
      morethanOne: false,
      contactList: [],
      // Runs when the picker hands back its choice. Contacts without a usable mobile number are
      // left out with a message, and the others are still added: of three chosen with one
      // unusable, two go to the server.
      setContactList: async (chosen) => {
        if (!chosen.length) return
        // Their names are known from now on.
        void dispatch(fillContactList([...contacts, ...chosen]))
        const wallets = chosen.map(({ number }) => getMobileNumber(number)).filter(Boolean)
        if (wallets.length < chosen.length)
          setMessage(messageOf('error', t('General.PleaseTryAgain'), t('Login.ValidJoWallet')))
        // With no number left there is nothing to send, and the message above has already been
        // shown.
        if (!wallets.length) return
        await run(
          async ({ ask }) => {
            await ask(
              AddToFavorite(wallets.map((contact) => ({ contact, favType: '1' }))),
              trouble(),
            )
            // Fetched after the answer, since an earlier read could return the list without the
            // new favourites.
            void dispatch(fetchAllFavorite())
          },
          { isQuiet: true },
        )
      },
    })

  const askToRemove = (tile: BeneficiaryTile) => setRemoval({ tile, isOpen: true })
  const closeRemoval = () => setRemoval(({ tile }) => ({ tile, isOpen: false }))

  // The sheet closes after the removal has been answered, not at the tap. `favType` goes along
  // with the number, so that the entry is removed from the kind that is listed here.
  const remove = () =>
    run(
      async ({ ask }) => {
        await ask(RemoveFromFavorite({ contact: removal.tile?.phone ?? '', favType }), trouble())
        void dispatch(fetchAllFavorite())
        closeRemoval()
      },
      { isQuiet: true },
    )

  // What a tap means depends on the mode, in this order: open a transfer, ask to remove, or
  // choose.
  function press(tile: BeneficiaryTile) {
    if (isRedirected)
      return navigate('TransferMoneySlackSlackScreen', {
        screen: 'TransferMoney',
        params: { selectedPhone: tile.phone },
      })
    if (isEditing) return askToRemove(tile)
    // A second tap undoes the choice only while the field still holds the tile's number. If the
    // holder has typed something else since, the tap chooses the tile again. This needs a caller
    // that passes the number back as `enteredPhone`.
    const isUndone = tile.phone === selected?.phone && tile.phone === enteredPhone
    setSelected(isUndone ? null : tile)
    // The undone tile is handed over as a copy with an empty `phone`, so the caller can clear its
    // field with the same handler.
    selectedContact?.(isUndone ? { ...tile, phone: '' } : tile)
  }

  // The header with the edit button is absent when taps open a transfer, but a long press asks for
  // removal in either mode.
  return (
    <View>
      {!isRedirected && (
        <View style={styles.header}>
          <AppText bold fontSize={16} color={AppColors.lightBlue} role="heading">
            {t('TransferMoney.FavoriteBeneficiaries')}
          </AppText>
          <Touchable hitSlop={10} onPress={() => setEditing(!isEditing)} style={styles.edit}>
            {!isEditing && <Icon of={Pencil} size={14} color={AppColors.outlineBlue} />}
            <AppText fontSize={14} color={AppColors.outlineBlue}>
              {t(isEditing ? 'General.Cancel' : 'General.Edit')}
            </AppText>
          </Touchable>
        </View>
      )}
      <Strip gap={space.xs}>
        <Touchable onPress={add} style={styles.tile}>
          <View style={[styles.face, styles.add]}>
            <Icon of={Plus} color={AppColors.outlineBlue} />
          </View>
          <Label>{t('General.Add')}</Label>
        </Touchable>
        {tiles.map((tile, index) => {
          // A tile is also marked when its number was typed by hand. The check for a number
          // matters: an empty field would otherwise match a tile that has none.
          const isMarked =
            !isRedirected && (tile === selected || (!!tile.phone && tile.phone === enteredPhone))
          // The index in the key keeps two tiles with the same number apart. `aria-pressed` is
          // left out where a tap navigates, since the tile is then no toggle.
          return (
            <Touchable
              key={`${tile.phone}/${index}`}
              aria-pressed={isRedirected ? undefined : isMarked}
              onPress={() => press(tile)}
              onLongPress={() => askToRemove(tile)}
              style={styles.tile}
            >
              <View style={[styles.face, isMarked && styles.marked]}>
                <Face image={tile.image} />
                {isMarked && <Badge of={Check} color={AppColors.appBlue} />}
                {isEditing && <Badge of={Minus} color={AppColors.errorRed} />}
              </View>
              <Label
                color={isMarked ? AppColors.outlineBlue : undefined}
                // So small that a whole number fits: its last digits tell it from others.
                fontSize={tile.name ? 13 : 11.5}
              >
                {labelOf(tile)}
              </Label>
            </Touchable>
          )
        })}
      </Strip>

      <Sheet
        visible={removal.isOpen}
        onClose={closeRemoval}
        label={t('RechargeFlow.RemoveList')}
        style={styles.sheet}
      >
        <View style={styles.face}>
          <Face image={removal.tile?.image} />
        </View>
        <AppText caption color={AppColors.lightBlue} mt={space.s}>
          {removal.tile?.name ?? removal.tile?.phone}
        </AppText>
        <AppText bold fontSize={15} lineHeight={22} textAlign="center" mt={space.l}>
          {t('RechargeFlow.RemoveConfirmation')}
        </AppText>
        <ListItem
          left={<Icon of={CircleX} color={AppColors.errorRed} />}
          title={t('RechargeFlow.RemoveList')}
          right={<View />}
          onPress={() => void remove()}
          style={styles.action}
        />
      </Sheet>
    </View>
  )
}

/**
 * An empty, null or undefined image falls back to the icon.
 */
const Face = ({ image }: { image?: string | null }) =>
  image ? (
    <Image source={{ uri: image }} style={styles.picture} />
  ) : (
    <Icon of={UserRound} color={AppColors.outlineBlue} />
  )

type LabelProps = { children: string; color?: string; fontSize?: number }

const Label = ({ children, color = AppColors.textColor, fontSize = 13 }: LabelProps) => (
  <AppText fontSize={fontSize} lineHeight={18} numberOfLines={1} textAlign="center" color={color}>
    {children}
  </AppText>
)

/**
 * It is placed by the style's `end`, so it changes sides in a right-to-left layout, and it needs a
 * parent to be positioned against.
 */
const Badge = ({ of, color }: { of: typeof Check; color: string }) => (
  <View style={[styles.badge, { backgroundColor: color }]}>
    <Icon of={of} size={12} color={AppColors.white} strokeWidth={3} />
  </View>
)

/**
 * Each `borderRadius` of the face and the badge is half its width, which makes them circles: 27 of
 * 54 and 10 of 20. A change of size must change both.
 */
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
    backgroundColor: AppColors.outlineBlueV2,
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
