import { useState } from 'react'
import { AppText } from '../../shared/components/content/AppText'
import { AuthPopup, authTypes } from '../../shared/components/popups/AuthPopup'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { State } from '../State'

export function Authorisation() {
  const [isOpen, setOpen] = useState(false)
  const [events, setEvents] = useState<string[]>([])
  const tell = (event: string) => setEvents((before) => [...before, event])
  return (
    <State name="AuthPopup: the PIN is 1234">
      <VQButton type="solid" title="Pay" onPress={() => setOpen(true)} />
      <AppText mt={20}>{events.join(', ')}</AppText>
      <AuthPopup
        isModalVisible={isOpen}
        // As an owner does who only turns the flag round.
        toggleModal={() => setOpen((before) => !before)}
        headerTitle="Pay"
        description="Using"
        payNow={async (kind, value) => {
          const isPaid = kind === authTypes.pinCode ? value === '1234' : value
          tell(isPaid ? 'paid' : 'refused')
          return isPaid
        }}
      />
    </State>
  )
}
