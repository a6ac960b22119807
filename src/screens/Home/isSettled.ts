/** Whether a list was asked for and the answer, be it good or bad, is there. */
export const isSettled = ({ loading, waiting }: { loading: boolean; waiting?: string[] }) =>
  !!waiting && !loading
