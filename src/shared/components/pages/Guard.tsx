import { Component, type ReactNode } from 'react'

type Props = {
  /** Drawn in the place of what failed; nothing unless it is given. */
  instead?: (failure: unknown, retry: () => void) => ReactNode
  /** What it holds is tried again when this changes. */
  of?: unknown
  children: ReactNode
}
type State = { failed?: { reason: unknown } }

/** Keeps a fault in a part of the page from taking the rest with it. */
export class Guard extends Component<Props, State> {
  state: State = {}

  static getDerivedStateFromError = (reason: unknown): State => ({ failed: { reason } })

  componentDidUpdate(before: Props) {
    if (this.state.failed && before.of !== this.props.of) this.retry()
  }

  retry = () => this.setState({ failed: undefined })

  render() {
    const { instead, children } = this.props
    const { failed } = this.state
    return failed ? instead?.(failed.reason, this.retry) : children
  }
}
