import type { ComponentType, ReactNode } from 'react'
import { t, useLanguage } from '../i18n'
import { app } from '../platform/app'
import { Guard } from '../shared/components/pages/Guard'
import { Notice } from '../shared/components/pages/Notice'
import { VQButton } from '../shared/components/buttons/VQButton'
import { LookContext, type Look } from '../shared/look'
import { LoadFailure } from '../utils/loadLater'
import { pause } from '../utils/pause'

/** Browsers end their requests within this many milliseconds. */
const STOP_TIME = 200

type Props = { navigation?: { canGoBack(): boolean; goBack(): void }; children: ReactNode }

/** Says why a screen didn't open, and what helps. */
function troubleOf(failure: unknown, retry: () => void) {
  const isLoadFailure = failure instanceof LoadFailure
  if (isLoadFailure && failure.isOutdated)
    return {
      heading: t('General.ForceUpdateTitle'),
      text: t('General.UpdateStartsAgain'),
      button: { title: t('General.Update'), onPress: app.restart },
    }
  return {
    heading: t('General.PageNotOpened'),
    text: t(isLoadFailure ? 'General.CheckConnection' : 'General.FaultOfApp'),
    button: {
      title: t('General.Retry'),
      onPress: isLoadFailure && failure.isPending() ? () => void loadAnew(failure, retry) : retry,
    },
  }
}

async function loadAnew({ isPending }: LoadFailure, retry: () => void) {
  app.stopLoading()
  await pause(STOP_TIME)
  // Not every browser tells that a file was stopped.
  if (isPending()) app.restart()
  else retry()
}

/** Wraps every screen in an error boundary, which offers a retry and the way back. */
export const ScreenLayout = ({ navigation, children }: Props) => (
  <Guard
    instead={(failure, retry) => {
      const { button, ...trouble } = troubleOf(failure, retry)
      return (
        <Notice fills {...trouble}>
          <VQButton type="solid" {...button} />
          {navigation?.canGoBack() && (
            <VQButton type="clear" title={t('General.Back')} onPress={() => navigation.goBack()} />
          )}
        </Notice>
      )
    }}
  >
    {children}
  </Guard>
)

export type AnyScreen = ComponentType<object>

/**
 * Re-renders a screen when the language changes, which navigators don't do. Its state, such as typed text, is
 * kept.
 */
export const screenOf = (Screen: AnyScreen) =>
  function WithLanguage(props: object) {
    useLanguage()
    return <Screen {...props} />
  }

/** The `screenLayout` option of our navigators. */
export function screenLayout({ options, ...props }: Props & { options: object }) {
  const { look } = options as { look?: Look }
  const screen = <ScreenLayout {...props} />
  return look ? <LookContext value={look}>{screen}</LookContext> : screen
}
