import { Component, type ReactNode } from 'react'
import css from './SongFallback.module.css'

type Props = { songId: string; text: string; children: ReactNode }

/**
 * A song that cannot be drawn must not take the stage down: its last good picture stays, or its plain text shows.
 * The picture of another song would be worse than none. What went wrong reaches the log by itself.
 */
export class SongFallback extends Component<Props, { failed: boolean }> {
  override state = { failed: false }
  private good: Props | undefined

  static getDerivedStateFromError() {
    return { failed: true }
  }

  override componentDidMount() {
    if (!this.state.failed) this.good = this.props
  }

  override componentDidUpdate(before: Props) {
    if (!this.state.failed) this.good = this.props
    else if (before.text !== this.props.text) this.setState({ failed: false })
  }

  override render() {
    const { songId, text, children } = this.props
    if (!this.state.failed) return children
    return this.good?.songId === songId ? this.good.children : <pre className={css.text}>{text}</pre>
  }
}
