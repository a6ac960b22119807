import Check from 'lucide/dist/esm/icons/check.mjs'
import CloudOff from 'lucide/dist/esm/icons/cloud-off.mjs'
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { VQButton } from '../components/buttons/VQButton'
import { t } from '../../i18n'
import { unknown, type Answer } from '../../services/core/answer'
import { AppColors } from '../colors'
import { Announced } from '../components/content/Announced'
import { AppText } from '../components/content/AppText'
import { Heading } from '../components/content/Heading'
import { LoadingMark } from '../components/motion/LoadingMark'
import { space } from '../theme'
import { debugLog } from '../../utils/debugLog'
import { CapturePage } from './CapturePage'

type Props<Data> = {
  /** The upload, such as `() => sendParts(…)`. "Send again" calls it again. */
  send: () => Promise<Answer<Data>>
  /** Called after the success message was shown for a moment. */
  onSent: (data: Data) => void
  onLeave: (outcome: 'refused' | 'unknown') => void
  /** Opens the camera again, for photos that were refused. */
  onRetake?: () => void
  /** The text when the server gives no reason. */
  trouble?: string
  /** The heading of a refusal. */
  refusal?: string
}

const SUCCESS_TIME = 2000

/** Uploads the captured files. Calls `onSent` when all have arrived, and offers a retry after a failure. */
export function SendStep<Data>({
  send,
  onSent,
  onLeave,
  onRetake,
  trouble = t('Capture.NotSentText'),
  refusal = t('Capture.NotSent'),
}: Props<Data>) {
  const [answer, setAnswer] = useState<Answer<Data>>()
  const [tries, setTries] = useState(1)

  const begin = useEffectEvent(send)
  useEffect(() => {
    let isLeft = false
    void begin()
      .catch((error) => {
        debugLog(`Nothing was sent: ${error}`)
        return unknown
      })
      .then((result) => !isLeft && setAnswer(result))
    return () => void (isLeft = true)
  }, [tries])

  const goOn = useEffectEvent(onSent)
  useEffect(() => {
    if (answer?.outcome !== 'done') return
    const timer = setTimeout(() => goOn(answer.data), SUCCESS_TIME)
    return () => clearTimeout(timer)
  }, [answer])

  if (!answer)
    return (
      <Status
        art={<LoadingMark color={AppColors.white} />}
        title={t('Capture.Sending')}
        text={t('Capture.SendingText')}
      />
    )
  if (answer.outcome === 'done')
    return (
      <Status
        art={<IconArt of={Check} tone="green" size={140} />}
        title={t('NewRegistration.Perfect')}
      />
    )
  return (
    <Status
      art={<IconArt of={CloudOff} size={140} />}
      title={answer.outcome === 'refused' ? refusal : t('General.MaybeDone')}
      text={(answer.outcome === 'refused' && answer.message) || trouble}
      onLeave={() => onLeave(answer.outcome)}
    >
      <VQButton
        type="solid"
        title={t('Capture.SendAgain')}
        onPress={() => {
          setAnswer(undefined)
          setTries(tries + 1)
        }}
      />
      {answer.outcome === 'refused' && onRetake && (
        <VQButton type="outline" isOnDark title={t('NewRegistration.Retake')} onPress={onRetake} />
      )}
    </Status>
  )
}

type StatusProps = {
  art: ReactNode
  title: string
  text?: string
  onLeave?: () => void
  children?: ReactNode
}

const Status = ({ art, title, text, onLeave, children }: StatusProps) => (
  <CapturePage onLeave={onLeave}>
    <Announced style={styles.middle}>
      {art}
      <Heading isPage textAlign="center" color={AppColors.white}>
        {title}
      </Heading>
      <AppText textAlign="center" size="body" color={AppColors.white}>
        {text}
      </AppText>
    </Announced>
    {children}
  </CapturePage>
)

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.l },
})
