import { CommonActions, type NavigationState } from '@react-navigation/core'
import { useCallback, useEffect, useRef, useState } from 'react'
import { t, useLanguage } from '../i18n'
import { app } from '../platform/app'
import { onNavigate } from '../platform/simulatedPhone'
import { MixpanelLog } from '../services/analytics'
import { restartBackgroundTimer } from '../services/core/deviceStorage'
import { CloseAppPopup } from '../shared/components/popups/CloseAppPopup'
import { NetworkIssue } from '../shared/components/pages/NetworkIssue'
import { returns } from '../shared/returns'
import { holderNow } from '../store/store'
import { currentScreenOf } from './currentScreen'
import { IntegrityAlert } from './IntegrityAlert'
import { Lock } from './Lock'
import { navigationRef } from './navigationRef'
import { rootRules } from './router'
import { keepPendingLink } from './pendingLink'
import { parentStacks, routeOptions, type Routes } from './routes'
import { screens } from './screens'
import { NavigationContainer } from './stack'
import { stackOf } from './stackOf'
import { SystemToast, type Notice } from './SystemToast'
import { useBackButton } from './useBackButton'
import { useDeviceWatch } from './useDeviceWatch'
import { useLockAfterAbsence } from './useLockAfterAbsence'
import { useTakenFiles } from './useTakenFiles'

const RootStack = stackOf<Routes>(screens, { options: routeOptions, rules: rootRules })

/** All screens, and the pop-ups that may cover any of them. */
export function NavigationManager() {
  useLanguage()
  const [isLocked, setLocked] = useState(false)
  const [isClosing, setClosing] = useState(false)
  const [notice, setNotice] = useState<Notice | null>(null)
  const { isOffline, issue, CheckNetworkConnection } = useDeviceWatch(isLocked)
  const logScreenView = useScreenViews()
  const onPageChange = useCallback(() => {
    logScreenView()
    setClosing(false)
  }, [logScreenView])

  const askToClose = useCallback(() => setClosing(true), [])
  const cancelClosing = useCallback(() => setClosing(false), [])
  const showNotice = useCallback((text: string) => setNotice({ text }), [])
  const endNotice = useCallback(() => setNotice(null), [])
  useBackButton(askToClose, showNotice)
  useLockAfterAbsence(isLocked, setLocked)
  useTakenFiles()
  useEffect(keepPendingLink, [])
  useTesterNavigation(isLocked)

  const unlock = useCallback(() => {
    void restartBackgroundTimer()
    setLocked(false)
    returns.tell()
  }, [])

  return (
    <NavigationContainer ref={navigationRef} onStateChange={onPageChange}>
      <RootStack />
      <SystemToast notice={notice} onEnd={endNotice} />
      <Lock visible={isLocked} onUnlock={unlock} />
      <CloseAppPopup
        visible={isClosing}
        onClose={cancelClosing}
        headerTitle={t('General.closeAppHeader')}
        description={t('General.closeAppDescription')}
        onYesButtonPress={() => {
          cancelClosing()
          app.exit()
        }}
      />
      <IntegrityAlert issue={issue} />
      <NetworkIssue visible={isOffline} onRetry={CheckNetworkConnection} />
    </NavigationContainer>
  )
}

/** Reports each root route that is opened to the analytics service. Screens inside its stack don't count. */
function useScreenViews() {
  const last = useRef('SplashScreen')
  return useCallback(() => {
    const { StackName } = currentScreenOf(navigationRef.getRootState())
    if (StackName === last.current) return
    last.current = StackName
    MixpanelLog('screen_view', { screen_name: StackName, screen_class: StackName })
  }, [])
}

/** Lets tests open any route once a holder is signed in. Production builds don't contain it. */
function useTesterNavigation(isLocked: boolean) {
  useEffect(() => {
    onNavigate((route, params) => {
      const root = navigationRef.getRootState() as NavigationState | undefined
      const { isLoggedIn } = holderNow()
      const isOpen =
        isLoggedIn && !isLocked && root?.routes.some(({ name }) => name === 'HomeScreen')
      if (!isOpen) throw new Error('Sign in first: routes open once the home page is there')
      if (!(route in parentStacks) && !hasRoute(root!, route))
        throw new Error(
          `No open stack has a route "${route}". Open its stack: navigate('…', { screen: '${route}' })`,
        )
      navigationRef.dispatch(CommonActions.navigate(route, params))
    })
  }, [isLocked])
}

/** Whether the stack, or an open stack inside it, has a route of that name. */
const hasRoute = ({ routeNames, routes }: NavigationState, name: string): boolean =>
  routeNames.includes(name) ||
  routes.some(({ state }) => !!state && hasRoute(state as NavigationState, name))
