import { useEffect, useRef, useState } from 'react'
import type { CameraHandle } from '../../../platform/camera/types'
import { debugLog } from '../../../utils/debugLog'

const TICK = 250

/** Records a video of `length` milliseconds. `onRecorded` isn't called after the screen was left. */
export function useSelfieVideo(length: number, onRecorded: (video: { uri: string }) => void) {
  const camera = useRef<CameraHandle>(null)
  const [phase, setPhase] = useState<'ready' | 'recording' | 'failed'>('ready')
  const [time, setTime] = useState(0)
  const isRecording = phase === 'recording'
  const isLeft = useRef(false)

  useEffect(() => {
    isLeft.current = false
    return () => void (isLeft.current = true)
  }, [])
  useEffect(() => {
    if (!isRecording) return
    const timer = setInterval(() => setTime((before) => before + TICK), TICK)
    return () => {
      clearInterval(timer)
      setTime(0)
    }
  }, [isRecording])

  async function record() {
    if (isRecording || !camera.current) return
    setPhase('recording')
    try {
      const video = await camera.current.record(length)
      if (isLeft.current) return
      setPhase('ready')
      onRecorded(video)
    } catch (error) {
      debugLog(`No video: ${error}`)
      setPhase('failed')
    }
  }
  return { camera, phase, record, progress: Math.min(time / length, 1) }
}
