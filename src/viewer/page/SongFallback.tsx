import { Component, type ReactNode } from 'react'
import css from './SongFallback.module.css'

type Props = { text: string; children: ReactNode }

/**
 * A song that cannot be drawn must not take the stage down: its last good picture stays, or its plain text shows. Each
 * song has its own, because the picture of another song would be worse than none. The log hears of it by itself.
 */
export class SongFallback extends Component<Props, { failed: boolean }> {
  override state = { failed: false }
  private goodPicture: ReactNode

  static getDerivedStateFromError() {
    return { failed: true }
  }

  override componentDidMount() {
    if (!this.state.failed) this.goodPicture = this.props.children
  }

  override componentDidUpdate(before: Props) {
    if (!this.state.failed) this.goodPicture = this.props.children
    else if (before.text !== this.props.text) this.setState({ failed: false })
  }

  override render() {
    if (!this.state.failed) return this.props.children
    const { text } = this.props
    // What fails now may be a change of size or key, and then the good picture fails too.
    if (this.goodPicture) return <SongFallback text={text}>{this.goodPicture}</SongFallback>
    return <pre className={css.text}>{text}</pre>
  }
}
