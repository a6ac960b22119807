import { useMemo, type ComponentType, type ReactNode } from 'react'
import { t, useLanguage } from '../i18n'
import { Guard } from '../shared/components/pages/Guard'
import { Notice } from '../shared/components/pages/Notice'
import { VQButton } from '../shared/components/buttons/VQButton'
import { LookContext, type Look } from '../shared/look'
import { LoadFailure } from './lazyScreen'
import { asGiven } from './routeParams'

type Props = { navigation?: { canGoBack(): boolean; goBack(): void }; children: ReactNode }

/** Stands around every screen. */
export const ScreenLayout = ({ navigation, children }: Props) => (
  <Guard
    instead={(failure, retry) => (
      <Notice
        fills
        heading={t('General.PageNotOpened')}
        text={t(failure instanceof LoadFailure ? 'General.CheckConnection' : 'General.FaultOfApp')}
      >
        <VQButton type="solid" title={t('General.Retry')} onPress={retry} />
        {navigation?.canGoBack() && (
          <VQButton type="clear" title={t('General.Back')} onPress={() => navigation.goBack()} />
        )}
      </Notice>
    )}
  >
    {children}
  </Guard>
)

export type AnyScreen = ComponentType<ScreenParts>
type ScreenParts = { route: { params?: object } }

/**
 * A screen with what it was opened with. It is drawn again in another language, and what is typed there
 * stays. Navigators draw a screen only when its route changes, so each has to hear of it by itself.
 */
export const screenOf = (Screen: AnyScreen) =>
  function WithParams({ route, ...props }: ScreenParts) {
    useLanguage()
    const given = useMemo(() => ({ ...route, params: asGiven(route.params) }), [route])
    return <Screen {...props} route={given} />
  }

/** For the option `screenLayout` of a navigator. */
export function screenLayout({ options, ...props }: Props & { options: object }) {
  const { look } = options as { look?: Look }
  const screen = <ScreenLayout {...props} />
  return look ? <LookContext value={look}>{screen}</LookContext> : screen
}
