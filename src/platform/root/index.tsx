import { registerRootComponent } from 'expo'
import { useEffect, useState, type ComponentType } from 'react'

/** Draws the client once `ready` resolves. */
export const drawRoot = (App: ComponentType, ready: Promise<unknown>) =>
  registerRootComponent(function Root() {
    const [isReady, setReady] = useState(false)
    useEffect(() => void ready.then(() => setReady(true)), [])
    return isReady && <App />
  })
