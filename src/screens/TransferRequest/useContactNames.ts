import { useCallback, useEffect, useState } from 'react'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { byNumber, knownContacts } from '../../shared/contacts'
import type { PhoneContact } from '../../store/flowForms'
import { useAnswer } from '../../shared/useAnswer'
import { fetchAllFavorite } from '../../store/paymentSlices'
import { getMobileNumber, receiverOf } from '../../utils/mobileNumbers'

/** Finds the names of wallets in the phone's contacts and the holder's favourites. */
export function useContactNames() {
  const [contacts, setContacts] = useState(new Map<string, PhoneContact>())
  useEffect(() => {
    void knownContacts().then((all) => setContacts(byNumber(all)))
  }, [])
  const contactOf = useCallback(
    (number: string) => (number ? contacts.get(receiverOf(number)) : undefined),
    [contacts],
  )
  const { data: favourites } = useAnswer(fetchAllFavorite, undefined, { isListed: false })
  const nameOf = useCallback(
    (number: string) => {
      const isNamed = ({ favType, favoriteContent }: FavoriteRecord) =>
        favType === '1' && getMobileNumber(favoriteContent) === number
      return contactOf(number)?.name.trim() || favourites?.find(isNamed)?.billName || undefined
    },
    [contactOf, favourites],
  )
  return { contactOf, nameOf }
}
