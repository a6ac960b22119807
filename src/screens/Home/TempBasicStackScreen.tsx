import { stackOf } from '../../navigation/stackOf'
import { TempBasicScreen, TempBasicScreenOffers, TempBasicScreenQR } from './TempBasic'

export default stackOf({ TempBasicScreen, TempBasicScreenQR, TempBasicScreenOffers })
