import { useEffect, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { GetPublish } from '../../services/announcements'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Dots } from '../../shared/components/content/Dots'
import { Heading } from '../../shared/components/content/Heading'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { ModalCard } from '../../shared/components/popups/ModalCard'
import { Pages, usePages } from '../../shared/components/content/Pages'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { isMotionReduced } from '../../shared/motion'
import { ScreenHeight } from '../../shared/screen'
import { serverImage } from '../../shared/serverImage'
import { ink, layers, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { FloatingClose } from './FloatingClose'

type Props = { visible: boolean; onclose: () => void }

/** Full-screen announcement with several pages. */
export const WhatsBopUp = ({ visible, onclose }: Props) => (
  <ModalCard full visible={visible} onClose={onclose} layer={layers.sheet} style={styles.window}>
    <Slides />
    <FloatingClose onPress={onclose} />
  </ModalCard>
)

/** A component of its own, which mounts and loads the pages at each opening. */
function Slides() {
  const answer = useAnswer(GetPublish)
  const [current, setCurrent] = useState(0)
  const pages = usePages()
  // Without pages there is nothing to show, so treat an empty list as a failed request.
  const pagesAnswer = answer.data?.length ? answer : { ...answer, data: undefined }

  return (
    <AnswerView answer={pagesAnswer} waiting={styles.image}>
      {(slides) => (
        <View style={styles.fill}>
          <View style={styles.fill}>
            <Pages pages={pages} label={t('General.WhatsNew')} onRest={setCurrent}>
              {slides.map(({ image, title, description }, index) => (
                <ScrollView key={index} alwaysBounceVertical={false}>
                  <Image
                    source={{ uri: serverImage(image) }}
                    resizeMode="stretch"
                    style={styles.image}
                  />
                  <View style={styles.texts}>
                    <Heading isPage>{title}</Heading>
                    {index === current && <TypedText key={index} text={description} />}
                  </View>
                </ScrollView>
              ))}
            </Pages>
          </View>
          <View style={styles.dots}>
            <Dots count={slides.length} current={current} color={ink.strong} />
          </View>
        </View>
      )}
    </AnswerView>
  )
}

const STEP = 80

/** Types a text letter by letter. Screen readers get the whole text at once. */
function TypedText({ text }: { text: string }) {
  const letters = [...text]
  const [count, setCount] = useState(isMotionReduced() ? letters.length : 1)
  const isWhole = count >= letters.length
  useEffect(() => {
    if (isWhole) return
    const timer = setInterval(() => setCount((typed) => typed + 1), STEP)
    return () => clearInterval(timer)
  }, [isWhole])
  return (
    <AppText aria-label={text} size="body" color={ink.soft} mt={space.s}>
      {letters.slice(0, count).join('')}
    </AppText>
  )
}

const styles = StyleSheet.create({
  window: { paddingTop: 0 },
  fill: { flex: 1 },
  image: { width: '100%', height: ScreenHeight * 0.63, backgroundColor: AppColors.smoke },
  texts: { padding: space.xl },
  dots: { paddingVertical: space.l },
})
