import { useEffect } from 'react'
import { takenFiles } from '../platform/takenFiles'
import { shouldDiscardFiles } from '../platform/takenFiles/flows'
import { debugLog } from '../utils/debugLog'
import { navigationRef } from './navigationRef'

const orTell = (removal: Promise<void>) =>
  void removal.catch((error) => debugLog(`Files were left: ${error}`))

/**
 * Removes what was photographed or picked when its flow ends, whichever way that happens. While another
 * open flow has files too, they stay until that one ends.
 */
export function useTakenFiles() {
  useEffect(() => {
    // The client may have been closed in the middle of a flow.
    orTell(takenFiles.discardAll())
    return navigationRef.addListener('state', () => {
      const routes = navigationRef.getRootState()?.routes ?? []
      if (shouldDiscardFiles(routes.map(({ key }) => key))) orTell(takenFiles.discard())
    })
  }, [])
}
