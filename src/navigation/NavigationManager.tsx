import { CommonActions, type NavigationState } from '@react-navigation/core'
import { useCallback, useEffect, useRef, useState } from 'react'
import { t, useLanguage } from '../i18n'
import { app } from '../platform/app'
import { onNavigate } from '../platform/simulatedPhone'
import { MixpanelLog } from '../services/analytics'
import { restartAbsence } from '../services/core/deviceStorage'
import { CloseAppPopup } from '../shared/components/popups/CloseAppPopup'
import { NetworkIssue } from '../shared/components/pages/NetworkIssue'
import { holderNow } from '../store/store'
import { currentScreenOf } from './currentScreen'
import { IntegrityAlert } from './IntegrityAlert'
import { Lock } from './Lock'
import { navigationRef } from './navigationRef'
import { rootRules } from './router'
import { parents, routeOptions, type Routes } from './routes'
import { screens } from './screens'
import { NavigationContainer } from './stack'
import { stackOf } from './stackOf'
import { SystemToast, type Notice } from './SystemToast'
import { useBackButton } from './useBackButton'
import { useDeviceWatch } from './useDeviceWatch'
import { useLockAfterAbsence } from './useLockAfterAbsence'
import { useTakenFiles } from './useTakenFiles'

const RootStack = stackOf<Routes>(screens, { options: routeOptions, rules: rootRules })
/** All screens, and what may lie over any of them. */
export function NavigationManager() {
  useLanguage()
  const [isLocked, setLocked] = useState(false)
  const [isClosing, setClosing] = useState(false)
  const [notice, setNotice] = useState<Notice | null>(null)
  const { isOffline, isUnsafe, CheckNetworkConnection } = useDeviceWatch()
  const logScreenView = useScreenViews()

  const askToClose = useCallback(() => setClosing(true), [])
  const keepOpen = useCallback(() => setClosing(false), [])
  const tell = useCallback((text: string) => setNotice({ text }), [])
  const endNotice = useCallback(() => setNotice(null), [])
  useBackButton(askToClose, tell)
  useLockAfterAbsence(isLocked, setLocked)
  useTakenFiles()
  useTesterNavigation(isLocked)

  const unlock = useCallback(() => {
    void restartAbsence()
    setLocked(false)
  }, [])

  return (
    <NavigationContainer ref={navigationRef} onStateChange={logScreenView}>
      <RootStack />
      <SystemToast notice={notice} onEnd={endNotice} />
      <Lock visible={isLocked} onUnlock={unlock} />
      <CloseAppPopup
        isModalVisible={isClosing}
        toggleModal={keepOpen}
        headerTitle={t('General.closeAppHeader')}
        description={t('General.closeAppDescription')}
        onYesButtonPress={() => {
          keepOpen()
          app.exit()
        }}
      />
      <IntegrityAlert visible={isUnsafe} />
      <NetworkIssue isModalVisible={isOffline} toggleModal={CheckNetworkConnection} />
    </NavigationContainer>
  )
}

/** Tells the analytics service which screens are looked at; moves inside a stack don't count. */
function useScreenViews() {
  const last = useRef('SplashScreen')
  return useCallback(() => {
    const { StackName } = currentScreenOf(navigationRef.getRootState())
    if (StackName === last.current) return
    last.current = StackName
    MixpanelLog('screen_view', { screen_name: StackName, screen_class: StackName })
  }, [])
}

/** Testers may open any route of a signed-in client; builds for the app stores have no such way. */
function useTesterNavigation(isLocked: boolean) {
  useEffect(() => {
    onNavigate((route, params) => {
      const root = navigationRef.getRootState() as NavigationState | undefined
      const { isLoggedIn } = holderNow()
      const isOpen =
        isLoggedIn && !isLocked && root?.routes.some(({ name }) => name === 'HomeScreen')
      if (!isOpen) throw new Error('Sign in first: routes open once the home page is there')
      if (!(route in parents) && !knows(root!, route))
        throw new Error(
          `No open stack has a route "${route}". Open its stack: navigate('…', { screen: '${route}' })`,
        )
      navigationRef.dispatch(CommonActions.navigate(route, params))
    })
  }, [isLocked])
}

/** Whether the stack, or one that is open inside it, has a route of that name. */
const knows = ({ routeNames, routes }: NavigationState, name: string): boolean =>
  routeNames.includes(name) ||
  routes.some(({ state }) => !!state && knows(state as NavigationState, name))
