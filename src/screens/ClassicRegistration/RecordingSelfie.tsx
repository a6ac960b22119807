import { NavigationContext } from '@react-navigation/core'
import { useContext } from 'react'
import { useDraft } from '../../shared/useDraft'
import type { DraftSlice } from '../../store/slices'
import { CLASSIC_VIDEO } from '../../shared/capture/face/livenessKinds'
import { SelfieVideo } from '../../shared/capture/face/SelfieVideo'

type Video = { RecordingVideo: { uri: string } | undefined }

/** Creates a screen that records a video for a draft, then opens the screen `next`. */
export const recordingSelfie = <Values extends Video>(draft: DraftSlice<Values>, next: string) =>
  function RecordingSelfie() {
    const screen = useContext(NavigationContext)!
    const { change } = useDraft(draft)
    return (
      <SelfieVideo
        length={CLASSIC_VIDEO}
        window="circle"
        onRecorded={(RecordingVideo) => {
          change({ RecordingVideo } as Partial<Values>)
          screen.navigate(next as never)
        }}
        onLeave={screen.goBack}
      />
    )
  }
