import { Image, StyleSheet, View } from 'react-native'
import { isRTL } from '../../i18n'
import { Following, type usePages } from '../../shared/components/content/Pages'
import { ScreenHeight, ScreenWidth } from '../../shared/screen'
import { serverImage } from '../../shared/serverImage'

type Props = { pages: ReturnType<typeof usePages>; covers: string[] }

/** The cover pictures behind the vouchers. Each new cover is revealed over the previous one. */
export function Backdrop({ pages, covers }: Props) {
  const away = ScreenWidth * (isRTL() ? -1 : 1)
  return (
    <View aria-hidden style={styles.area}>
      {covers.map((cover, index) => (
        <Following
          key={index}
          pages={pages}
          at={[index - 1, index]}
          x={[index && away, 0]}
          style={styles.frame}
        >
          {/* Moves against its frame, so that the picture stays in place while the frame slides in. */}
          <Following
            pages={pages}
            at={[index - 1, index]}
            x={[index && -away, 0]}
            style={styles.frame}
          >
            {!!cover && <Image source={{ uri: serverImage(cover) }} style={styles.cover} />}
          </Following>
        </Following>
      ))}
      <View style={styles.mist} />
    </View>
  )
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    height: ScreenHeight * 0.65,
    overflow: 'hidden',
  },
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  cover: { width: '100%', height: '100%' },
  mist: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: '50%',
    backgroundImage: 'linear-gradient(rgba(250, 250, 250, 0), #FAFAFA)',
  },
})
