import { UpdateOffer } from '../../screens/update/UpdateOffer'
import { State } from '../State'

/** Needs a middleware that knows a newer version. */
export const Updates = () => (
  <State name="UpdateOffer, as the profile menu shows it">
    <UpdateOffer />
  </State>
)
