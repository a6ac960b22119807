import { changes } from './core/changes'
import { CrudService } from './core/rest'

export type FeedbackTicket = {
  walletNumber: string
  title: 'Feedback' | 'Suggestion'
  description: string
  screenName: 'General'
  /** The path of a picture on the server, or an empty text. */
  image: string
}

export const SubmitFeedback = changes([], (ticket: FeedbackTicket) =>
  CrudService.Create('/Ticket/Create', ticket),
)
