import { useEffect } from 'react'
import { pictures } from '../../platform/pictures'
import { debugLog } from '../../utils/debugLog'

const discard = () =>
  void pictures.discardAll().catch((error) => debugLog(`Pictures were left: ${error}`))

/**
 * For the outermost component of a flow that photographs IDs and faces: nothing of them stays on the phone
 * once the flow is over, nor from one that was cut short.
 */
export function useCaptureSession() {
  useEffect(() => {
    discard()
    return discard
  }, [])
}
