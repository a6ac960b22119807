import { t } from '../../../i18n'
import { reasonOf } from '../../messages'
import { ink, space } from '../../theme'
import type { Answered } from '../../useAnswer'
import { TextLink } from '../buttons/TextLink'
import { AppText } from '../content/AppText'

/** Shown above data that is old or incomplete because a request failed: the reason, and a link that asks again. */
export const LostPart = ({ answer }: { answer: Answered<unknown> }) => (
  <AppText role="alert" color={ink.soft} mh={space.xl} mv={space.m}>
    {answer.data !== undefined && `${t('General.MayBeIncomplete')} `}
    {reasonOf(answer.trouble)}{' '}
    <TextLink onPress={() => void answer.reload()}>{t('General.Retry')}</TextLink>
  </AppText>
)
