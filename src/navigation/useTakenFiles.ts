import { useEffect } from 'react'
import { takenFiles } from '../platform/takenFiles'
import { shouldDiscardFiles } from '../platform/takenFiles/flows'
import { debugLog } from '../utils/debugLog'
import { navigationRef } from './navigationRef'

const logFailure = (removal: Promise<void>) =>
  void removal.catch((error) => debugLog(`Files were left: ${error}`))

/**
 * Deletes photographed and picked files when their flow closes, however it closes. While another open flow
 * has files too, all files stay until that one closes.
 */
export function useTakenFiles() {
  useEffect(() => {
    // Files may be left from the last run, if the client was closed during a flow.
    logFailure(takenFiles.discardAll())
    return navigationRef.addListener('state', () => {
      const routes = navigationRef.getRootState()?.routes ?? []
      if (shouldDiscardFiles(routes.map(({ key }) => key))) logFailure(takenFiles.discard())
    })
  }, [])
}
