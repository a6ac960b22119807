import Check from 'lucide/dist/esm/icons/check.mjs'
import CloudOff from 'lucide/dist/esm/icons/cloud-off.mjs'
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { t } from '../../i18n'
import { unknown, type Answer } from '../../services/core/answer'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Heading } from '../../shared/components/content/Heading'
import { LoadingMark } from '../../shared/components/motion/LoadingMark'
import { space } from '../../shared/theme'
import { debugLog } from '../../utils/debugLog'
import { CapturePage } from './CapturePage'

type Props<Data> = {
  /** Such as `() => sendParts(…)`. Done again when the holder asks for it. */
  send: () => Promise<Answer<Data>>
  /** Once the holder has read that all is well. */
  onSent: (data: Data) => void
  onLeave: (outcome: 'refused' | 'unknown') => void
  /** Leads to the camera again, for photos that the server or the phone refuses. */
  onRetake?: () => void
  /** What the flow says where the server gives no reason. */
  trouble?: string
  /** What the flow calls a refusal. */
  refusal?: string
}

const PRAISE = 2000

/** Sends what was captured. It goes on only when everything has arrived, and nothing is lost before. */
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
    const timer = setTimeout(() => goOn(answer.data), PRAISE)
    return () => clearTimeout(timer)
  }, [answer])

  if (!answer)
    return (
      <Told
        art={<LoadingMark color={AppColors.white} />}
        title={t('Capture.Sending')}
        text={t('Capture.SendingText')}
      />
    )
  if (answer.outcome === 'done')
    return (
      <Told
        art={<IconArt of={Check} tone="green" size={140} />}
        title={t('NewRegistration.Perfect')}
      />
    )
  return (
    <Told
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
    </Told>
  )
}

type ToldProps = {
  art: ReactNode
  title: string
  text?: string
  onLeave?: () => void
  children?: ReactNode
}

const Told = ({ art, title, text, onLeave, children }: ToldProps) => (
  <CapturePage onLeave={onLeave}>
    <View role="status" style={styles.middle}>
      {art}
      <Heading isPage textAlign="center" color={AppColors.white}>
        {title}
      </Heading>
      <AppText textAlign="center" size="body" color={AppColors.white}>
        {text}
      </AppText>
    </View>
    {children}
  </CapturePage>
)

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.l },
})
