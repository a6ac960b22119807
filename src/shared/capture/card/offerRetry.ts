import { t } from '../../../i18n'
import type { Say } from '../../components/popups/MessageProvider'
import { noAnswer } from '../../messages'
import type { CardVerdict } from './useCardScan'

/**
 * After a lost response about a card, offers to send the request again without another scan, or to cancel.
 */
export const offerRetry = (say: Say, ask: () => Promise<CardVerdict>) =>
  new Promise<CardVerdict>((decide) =>
    say({
      ...noAnswer(),
      button: t('General.Retry'),
      onPress: () => decide(ask()),
      other: { title: t('General.Cancel'), onPress: () => decide('left') },
    }),
  )
