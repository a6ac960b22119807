import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { t } from '../../../i18n'
import { Overlay } from '../../../platform/overlay'
import { AppColors } from '../../colors'
import { AnnouncedText } from '../content/Announced'
import { ink, raised } from '../../theme'
import { LoadingMark } from './LoadingMark'
import { Moving } from './Moving'
import { VQButton } from '../buttons/VQButton'

const UNSEEN = { opacity: 0 }

/** The "Cancel" button appears after this many milliseconds. */
const LONG = 8000

type Props = { layer: number; onLeave?: () => void }

/**
 * Covers the app while it waits for the server, and blocks taps and the back button. Calls that
 * change something at the server can't be cancelled.
 */
export function Loading({ layer, onLeave }: Props) {
  const [isLong, setLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), LONG)
    return () => clearTimeout(timer)
  }, [])
  const leave = isLong ? onLeave : undefined
  return (
    <Overlay active label={t('General.PleaseWait')} layer={layer} onBack={() => leave?.()}>
      {/* Fades in slowly, so that it doesn't flash on short calls. */}
      <Moving at={{}} from={UNSEEN} duration={300} delay={100} style={page}>
        <View style={ground}>
          <LoadingMark size={56} />
          {leave && (
            <VQButton type="outline" width={140} title={t('General.Cancel')} onPress={leave} />
          )}
          {isLong && !onLeave && (
            <AnnouncedText isUrgent textAlign="center" color={ink.soft}>
              {t('General.TakesLong')}
            </AnnouncedText>
          )}
        </View>
      </Moving>
    </Overlay>
  )
}

const page = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'rgba(8, 30, 66, 0.2)',
} as const

const ground = {
  alignItems: 'center',
  gap: 16,
  maxWidth: 260,
  padding: 20,
  borderRadius: 48,
  backgroundColor: AppColors.white,
  ...raised,
} as const
