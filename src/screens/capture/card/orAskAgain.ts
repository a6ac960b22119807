import { t } from '../../../i18n'
import type { Say } from '../../../shared/components/popups/MessageProvider'
import { noAnswer } from '../../../shared/messages'
import type { CardVerdict } from './useCardScan'

/**
 * After a lost answer about a card: asks again, without another scan, for as long as its holder doesn't
 * give up.
 */
export const orAskAgain = (say: Say, ask: () => Promise<CardVerdict>) =>
  new Promise<CardVerdict>((decide) =>
    say({
      ...noAnswer(),
      button: t('General.Retry'),
      onPress: () => decide(ask()),
      other: { title: t('General.Cancel'), onPress: () => decide('left') },
    }),
  )
