import { useRef, useState } from 'react'
import { Image, View } from 'react-native'
import { Camera } from '../../platform/camera'
import type { CameraHandle, CameraProps, Frame, Reads } from '../../platform/camera/types'
import { pictures } from '../../platform/pictures'
import type { Picture } from '../../platform/pictures/types'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { AppText } from '../../shared/components/content/AppText'
import { State } from '../State'

type Use = { title: string; facing: CameraProps['facing']; reads: Reads; height: number }

const uses: Use[] = [
  { title: 'text', facing: 'back', reads: 'text', height: 220 },
  { title: 'faces', facing: 'front', reads: 'faces', height: 400 },
]

/** What the camera tells of each frame, and what it takes. */
export function Cameras() {
  const camera = useRef<CameraHandle>(null)
  const [use, setUse] = useState<Use>()
  const [news, setNews] = useState('')
  const [frame, setFrame] = useState<Frame>()
  const [picture, setPicture] = useState<Picture>()

  const record = async () => {
    const { uri } = await camera.current!.record(1000)
    setNews(`video of ${(await (await fetch(uri)).blob()).size} bytes`)
  }

  return (
    <State name="Camera">
      {uses.map((other) => (
        <VQButton
          key={other.title}
          type="outline"
          title={other.title}
          onPress={() => setUse(other)}
        />
      ))}
      {use && (
        <View style={{ height: use.height, overflow: 'hidden' }}>
          <Camera
            key={use.title}
            {...use}
            ref={camera}
            onReady={() => setNews('ready')}
            onTrouble={setNews}
            onFrame={setFrame}
          />
        </View>
      )}
      <AppText>{news}</AppText>
      <AppText>{frame?.text}</AppText>
      <AppText>{JSON.stringify(frame?.faces)}</AppText>
      <VQButton
        type="solid"
        title="takePicture"
        onPress={() => void camera.current!.takePicture().then(setPicture)}
      />
      <VQButton
        type="solid"
        title="frame.picture"
        onPress={() => void frame!.picture().then(setPicture)}
      />
      <VQButton type="solid" title="record" onPress={() => void record()} />
      <VQButton type="outline" title="discardAll" onPress={() => void pictures.discardAll()} />
      {picture && (
        <Image
          source={picture}
          style={{ width: 300, aspectRatio: picture.width / picture.height }}
        />
      )}
    </State>
  )
}
