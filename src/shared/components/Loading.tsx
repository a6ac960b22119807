import { View } from 'react-native'
import { t } from '../../i18n'
import { Overlay } from '../../platform/overlay'
import { AppColors } from '../colors'
import { raised } from '../theme'
import { LoadingMark } from './LoadingMark'
import { Moving } from './Moving'

const UNSEEN = { opacity: 0 }

/** Covers the app while it waits for the server: nothing beneath answers, the back button neither. */
export const Loading = ({ layer }: { layer: number }) => (
  <Overlay active label={t('General.PleaseWait')} layer={layer} onBack={() => {}}>
    {/* It comes up slowly, so that a short call does not flash. */}
    <Moving at={{}} from={UNSEEN} duration={300} delay={100} style={page}>
      <View style={ground}>
        <LoadingMark size={56} />
      </View>
    </Moving>
  </Overlay>
)

const page = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'rgba(8, 30, 66, 0.2)',
} as const

const ground = {
  padding: 20,
  borderRadius: 48,
  backgroundColor: AppColors.white,
  ...raised,
} as const
