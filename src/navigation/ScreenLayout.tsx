import type { ComponentType, ReactNode } from 'react'
import { t, useLanguage } from '../i18n'
import { Guard } from '../shared/components/pages/Guard'
import { Notice } from '../shared/components/pages/Notice'
import { VQButton } from '../shared/components/buttons/VQButton'
import { LookContext, type Look } from '../shared/look'
import { LoadFailure } from './lazyScreen'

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

/**
 * A screen that is drawn again in another language. What is typed there stays. Navigators draw a screen
 * only when its route changes, so each has to hear of it by itself.
 */
export const inLanguage = <Props extends object>(Screen: ComponentType<Props>) =>
  function InLanguage(props: Props) {
    useLanguage()
    return <Screen {...props} />
  }

/** For the option `screenLayout` of a navigator. */
export function screenLayout({ options, ...props }: Props & { options: object }) {
  const { look } = options as { look?: Look }
  const screen = <ScreenLayout {...props} />
  return look ? <LookContext value={look}>{screen}</LookContext> : screen
}
