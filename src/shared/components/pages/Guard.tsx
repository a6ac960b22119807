import { Component, type ReactNode } from 'react'

type Props = {
  /** Rendered instead of the failed children; nothing by default. */
  instead?: (failure: unknown, retry: () => void) => ReactNode
  /** Renders the children again when this changes. */
  of?: unknown
  children: ReactNode
}
type State = { failed?: { reason: unknown } }

/** An error boundary: a rendering error in its children doesn't affect the rest of the page. */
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
