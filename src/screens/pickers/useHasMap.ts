import { useEffect, useState } from 'react'
import { hasMap } from '../../platform/map'
import { getAvailableMapService, mapsType } from '../../utils/phoneServices'

/**
 * Whether a map can be drawn, or undefined until that is known. Drawing one anyway crashes the app on Android
 * phones without Google's services, and in builds without a key for its maps.
 */
export function useHasMap() {
  const [canDraw, setCanDraw] = useState<boolean>()
  useEffect(() => {
    if (!hasMap) return setCanDraw(false)
    void getAvailableMapService().then((service) =>
      setCanDraw([mapsType.GMS, mapsType.IOS].includes(service)),
    )
  }, [])
  return canDraw
}
