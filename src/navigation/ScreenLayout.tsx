import type { ReactNode } from 'react'
import { t, useLanguage } from '../i18n'
import { Guard } from '../shared/components/pages/Guard'
import { Notice } from '../shared/components/pages/Notice'
import { VQButton } from '../shared/components/buttons/VQButton'
import { LoadFailure } from './lazyScreen'

type Props = { navigation?: { canGoBack(): boolean; goBack(): void }; children: ReactNode }

/** Stands around every screen. In another language the screen begins anew, and so asks the server anew. */
export const ScreenLayout = ({ navigation, children }: Props) => (
  <Guard
    key={useLanguage()}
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

/** For the option `screenLayout` of a navigator. */
export const screenLayout = (props: Props) => <ScreenLayout {...props} />
