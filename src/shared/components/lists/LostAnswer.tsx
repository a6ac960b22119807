import CloudOff from 'lucide/dist/esm/icons/cloud-off.mjs'
import type { ReactNode } from 'react'
import { IconArt } from '../../../assets/svg/Art'
import { t } from '../../../i18n'
import { reasonOf } from '../../messages'
import type { Answered } from '../../useAnswer'
import { Notice } from '../pages/Notice'
import { VQButton } from '../buttons/VQButton'

type Props = {
  answer: Pick<Answered<unknown>, 'trouble' | 'reload'>
  /** Further buttons below "Retry". */
  children?: ReactNode
}

/** Shown when a request failed: the reason and a retry button. */
export const LostAnswer = ({ answer: { trouble, reload }, children }: Props) => (
  <Notice
    fills
    isNews
    art={<IconArt of={CloudOff} size={140} tone="red" />}
    heading={t('General.PleaseTryAgain')}
    text={reasonOf(trouble)}
  >
    <VQButton type="outline" title={t('General.Retry')} onPress={() => void reload()} />
    {children}
  </Notice>
)
