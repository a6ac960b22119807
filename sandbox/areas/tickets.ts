import { defineArea, endpoint } from '../define'

declare module '../state' {
  interface State {
    /** Messages from holders to the operator, newest last. */
    tickets: { walletNumber: string; title: string; description: string; image: string }[]
  }
}

export default defineArea({
  seed: () => ({ tickets: [] }),
  rest: {
    'POST Ticket/Create': endpoint(
      'walletNumber title=Feedback|Suggestion description screenName=General image',
      ({ state, params }) => {
        const { walletNumber, title, description, image } = params
        state.tickets.push({ walletNumber, title, description, image })
      },
    ),
  },
})
