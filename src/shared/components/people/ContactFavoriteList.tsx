import { useContext, useEffect, useEffectEvent, useMemo } from 'react'
import { t } from '../../../i18n'
import { navigate } from '../../../navigation/navigationRef'
import { AddToFavorite } from '../../../services/favourites'
import type { FavoriteRecord } from '../../../services/favouriteRecord'
import { fillContactList } from '../../../store/flowForms'
import { fetchAllFavorite } from '../../../store/paymentSlices'
import { store, useAppDispatch, useAppSelector } from '../../../store/store'
import { receiverOf } from '../../../utils/mobileNumbers'
import { byNumber, knownContacts, walletsOf } from '../../contacts'
import { useAnswer } from '../../useAnswer'
import { useStep } from '../../useStep'
import { beneficiariesOf, byLastPayment, labelOf, type BeneficiaryTile } from './beneficiaries'
import { FavouriteStrip } from './FavouriteStrip'
import { MessageContext } from '../popups/MessageProvider'

type Props = {
  /** Which favourites are listed; new ones are always mobile numbers. */
  favType?: string
  /** A tap opens a transfer to the beneficiary instead of calling `selectedContact`. */
  isRedirected?: boolean
  /** Called with the tapped tile. `phone` is empty if the tap cleared the selection. */
  selectedContact?: (tile: BeneficiaryTile) => void
  /** The number in the parent's field, whose tile is highlighted. */
  enteredPhone?: string
}

/** Reads the phone book once and keeps the contacts that are favourites. */
function useKnownContacts(favType: string, favourites?: FavoriteRecord[]) {
  const dispatch = useAppDispatch()
  const start = useEffectEvent(async () => {
    const people = favourites?.filter((favourite) => favourite.favType === favType)
    if (!people?.length || store.getState().contactList.contactList.length) return
    // Without access to the phone book the tiles show the favourites' stored names.
    const contacts = byNumber(await knownContacts())
    const known = people.flatMap(
      ({ favoriteContent }) => contacts.get(receiverOf(favoriteContent)) ?? [],
    )
    dispatch(fillContactList(known))
  })
  const isKnown = !!favourites
  useEffect(() => void start(), [isKnown])
}

/** A tile that adds a favourite, followed by the holder's favourites. */
export function ContactFavoriteList({
  favType = '1',
  isRedirected = false,
  selectedContact,
  enteredPhone,
}: Props) {
  const dispatch = useAppDispatch()
  const answer = useAnswer(fetchAllFavorite)
  const favourites = answer.data
  const contacts = useAppSelector(({ contactList }) => contactList.contactList)
  const recent = useAppSelector(({ userSettings }) => userSettings.UserSettings.recentReceivers)
  const tiles = useMemo(
    () =>
      byLastPayment(beneficiariesOf(favourites ?? [], contacts, favType), recent).map((person) => ({
        ...person,
        content: person.phone,
        label: labelOf(person),
        name: person.name ?? person.phone,
        person,
        record: { contact: person.contact, favType },
      })),
    [favourites, contacts, favType, recent],
  )
  const { run } = useStep()
  const { say } = useContext(MessageContext)
  useKnownContacts(favType, favourites)

  const add = () =>
    navigate('VQContactPickerMulti', {
      morethanOne: false,
      contactList: [],
      setContactList: async (chosen) => {
        if (!chosen.length) return
        // The contacts' names are now available for the new favourites.
        dispatch(fillContactList([...contacts, ...chosen]))
        const { wallets, refusal } = walletsOf(chosen)
        if (refusal) say({ icon: 'error', title: t('General.PleaseTryAgain'), text: refusal })
        if (!wallets.length) return
        await run(async ({ ask }) => {
          await ask(AddToFavorite(wallets.map((contact) => ({ contact, favType: '1' }))), {
            title: t('General.PleaseTryAgain'),
          })
        })
      },
    })

  const open = ({ phone }: BeneficiaryTile) =>
    navigate('TransferMoneySlackSlackScreen', {
      screen: 'TransferMoney',
      params: { selectedPhone: phone },
    })

  return (
    <FavouriteStrip
      answer={answer}
      tiles={tiles}
      onAdd={add}
      onOpen={isRedirected ? open : undefined}
      onChoose={({ person }, isUndone) =>
        selectedContact?.(isUndone ? { ...person, phone: '' } : person)
      }
      entered={enteredPhone && receiverOf(enteredPhone)}
    />
  )
}
