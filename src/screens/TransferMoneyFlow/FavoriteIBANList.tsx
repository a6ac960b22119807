import { useContext, useMemo } from 'react'
import { NavigationContext } from '@react-navigation/core'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { FavouriteStrip } from '../../shared/components/people/FavouriteStrip'
import { useAnswer } from '../../shared/useAnswer'
import { fetchAllFavorite } from '../../store/paymentSlices'

const tileOf = (account: FavoriteRecord) => {
  const { billName, billerName, billerNumber, serviceType, servicesIdentity } = account
  const names = { billName, billerName, billerNumber, serviceType, servicesIdentity }
  return {
    content: billerNumber,
    label: billName || billerName.split(' ')[0]!,
    name: billName || billerName,
    account,
    record: { contact: '', favType: '4', billerId: '', ...names },
  }
}

type Props = {
  enteredIBAN: string
  /** Called with the chosen account, or with undefined when it is deselected. */
  selectedContact: (account?: FavoriteRecord) => void
}

/** The bank accounts among the favourites. */
export function FavoriteIBANList({ enteredIBAN, selectedContact }: Props) {
  const screen = useContext(NavigationContext)
  const answer = useAnswer(fetchAllFavorite)
  const favourites = answer.data
  const tiles = useMemo(
    () => (favourites ?? []).filter(({ favType }) => favType === '4').map(tileOf),
    [favourites],
  )
  return (
    <FavouriteStrip
      answer={answer}
      tiles={tiles}
      onAdd={() => screen?.navigate('AddFavorite')}
      onChoose={({ account }, isUndone) => selectedContact(isUndone ? undefined : account)}
      entered={enteredIBAN}
    />
  )
}
