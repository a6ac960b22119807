import { registerRootComponent } from 'expo'
import { useEffect, useState, type ComponentType } from 'react'
import { LogBox } from 'react-native'

// Screens are opened with callbacks. That only matters to apps which store their routes.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state'])

/** Draws the client once `ready` resolves. */
export const drawRoot = (App: ComponentType, ready: Promise<unknown>) =>
  registerRootComponent(function Root() {
    const [isReady, setReady] = useState(false)
    useEffect(() => void ready.then(() => setReady(true)), [])
    return isReady && <App />
  })
