import { useState } from 'react'
import { AppText } from '../../shared/components/content/AppText'
import { AuthPopup } from '../../shared/components/popups/AuthPopup'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { State } from '../State'

export function Authorisation() {
  const [open, setOpen] = useState<'pay' | 'sign'>()
  const [events, setEvents] = useState<string[]>([])
  const tell = (event: string) => setEvents((before) => [...before, event])
  const close = () => setOpen(undefined)
  return (
    <State name="AuthPopup: the server checks a payment's PIN, the phone all others">
      <VQButton type="solid" title="Pay" onPress={() => setOpen('pay')} />
      <VQButton type="solid" title="Sign" onPress={() => setOpen('sign')} />
      <AppText mt={20}>{events.join(', ')}</AppText>
      <AuthPopup
        visible={open === 'pay'}
        onClose={close}
        headerTitle="Pay"
        description="Using"
        payNow={async (_, value) => tell(value ? 'paid' : 'refused')}
      />
      <AuthPopup
        visible={open === 'sign'}
        onClose={close}
        headerTitle="Sign"
        onHolder={() => tell('signed')}
      />
    </State>
  )
}
