import { t } from '../../../i18n'
import { reasonOf } from '../../messages'
import { ink } from '../../theme'
import type { Answered } from '../../useAnswer'
import { TextLink } from '../buttons/TextLink'
import { AnnouncedText } from '../content/Announced'
import type { AppTextProps } from '../content/AppText'

type Props = AppTextProps & { answer: Pick<Answered<unknown>, 'data' | 'trouble' | 'reload'> }

/**
 * Shown when a request failed that only a part of the page needs: the reason, and a link that asks again. The
 * children say what is missing.
 */
export const LostPart = ({
  answer: { data, trouble, reload },
  children = data !== undefined && t('General.MayBeIncomplete'),
  ...text
}: Props) => (
  <AnnouncedText isUrgent color={ink.soft} {...text}>
    {children && <>{children} </>}
    {reasonOf(trouble)} <TextLink onPress={() => void reload()}>{t('General.Retry')}</TextLink>
  </AnnouncedText>
)
