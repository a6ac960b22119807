import type { ReactNode } from 'react'
import { t } from '../../../i18n'
import { reasonOf } from '../../messages'
import { ink } from '../../theme'
import type { Answered } from '../../useAnswer'
import { TextLink } from '../buttons/TextLink'
import { AppText } from '../content/AppText'

type Props = {
  answer: Pick<Answered<unknown>, 'trouble' | 'reload'>
  /** What is missing. */
  children?: ReactNode
}

/** Like `LostAnswer`, for a request that only a part of the page needs: the reason and a retry link. */
export const LostLine = ({ answer: { trouble, reload }, children }: Props) => (
  <AppText color={ink.strong}>
    {children && <>{children} </>}
    {reasonOf(trouble)} <TextLink onPress={() => void reload()}>{t('General.Retry')}</TextLink>
  </AppText>
)
