import { useState } from 'react'
import { AppText } from '../../shared/components/content/AppText'
import { AuthPopup } from '../../shared/components/popups/AuthPopup'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { State } from '../State'

export function Authorisation() {
  const [isOpen, setOpen] = useState(false)
  const [events, setEvents] = useState<string[]>([])
  return (
    <State name="AuthPopup">
      <VQButton type="solid" title="Pay" onPress={() => setOpen(true)} />
      <AppText mt={20}>{events.join(', ')}</AppText>
      <AuthPopup
        visible={isOpen}
        onClose={() => setOpen(false)}
        headerTitle="Pay"
        description="Using"
        onHolder={() => setEvents((before) => [...before, 'paid'])}
      />
    </State>
  )
}
