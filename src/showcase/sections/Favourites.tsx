import { useState } from 'react'
import { Amount } from '../../shared/components/content/Amount'
import { AnnouncedText } from '../../shared/components/content/Announced'
import { ContactFavoriteList } from '../../shared/components/people/ContactFavoriteList'
import { Dots } from '../../shared/components/content/Dots'
import { Panel } from '../../shared/components/content/Panel'
import { Skeleton } from '../../shared/components/lists/Skeleton'
import { Strip } from '../../shared/components/content/Strip'
import { ink } from '../../shared/theme'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { State } from '../State'

export function Favourites() {
  const [phone, setPhone] = useState('')
  return (
    <>
      <State name="ContactFavoriteList beside a phone field; needs a sign-in">
        <ContactFavoriteList
          enteredPhone={phone}
          selectedContact={(tile) => setPhone(tile.phone)}
        />
        <AnnouncedText>{phone || 'Nobody'}</AnnouncedText>
      </State>
      <State name="Strip">
        <Strip>
          {[1, 2, 3, 4].map((value) => (
            <Touchable key={value}>
              <Panel>
                <Amount fils={value * 10_000} size="subtitle" />
              </Panel>
            </Touchable>
          ))}
        </Strip>
      </State>
      <State name="Skeleton, Dots">
        <Skeleton style={{ height: 60, marginBottom: 12 }} />
        <Dots count={4} current={1} color={ink.strong} />
      </State>
    </>
  )
}
