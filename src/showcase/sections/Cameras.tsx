import { useRef, useState } from 'react'
import { Image, View } from 'react-native'
import { Camera } from '../../platform/camera'
import type { CameraHandle, CameraProps, Frame, Reads } from '../../platform/camera/types'
import { pictures } from '../../platform/pictures'
import type { Picture } from '../../platform/pictures/types'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { AppText } from '../../shared/components/content/AppText'
import { State } from '../State'

const uses: { title: string; facing: CameraProps['facing']; reads: Reads }[] = [
  { title: 'text', facing: 'back', reads: 'text' },
  { title: 'faces', facing: 'front', reads: 'faces' },
]

/** What the camera tells of each frame. */
export function Cameras() {
  const camera = useRef<CameraHandle>(null)
  const [use, setUse] = useState<(typeof uses)[number]>()
  const [state, setState] = useState('')
  const [frame, setFrame] = useState<Frame>()
  const [picture, setPicture] = useState<Picture>()
  const record = async () => setState((await camera.current!.record(1000)).uri)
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
        <View style={{ height: use.facing === 'front' ? 400 : 220, overflow: 'hidden' }}>
          <Camera
            key={use.title}
            {...use}
            ref={camera}
            onReady={() => setState('ready')}
            onTrouble={setState}
            onFrame={setFrame}
          />
        </View>
      )}
      <AppText>{state}</AppText>
      <AppText size="small">{frame?.text || JSON.stringify(frame?.faces, null, 1)}</AppText>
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
