import { Component, type ReactNode, useLayoutEffect, useRef } from 'react'
import css from './SongFallback.module.css'
import { scrollByScreen } from './scrollByScreen.ts'
import { useTheater } from './useTheater.ts'

type Props = { songId: string; text: string; children: ReactNode }

/**
 * A song that cannot be drawn must not take the stage down: its last good picture stays, or its plain text shows. The
 * picture of another song would be worse than none. The log hears of it by itself.
 */
export class SongFallback extends Component<Props, { songId: string; failed: boolean }> {
  override state = { songId: this.props.songId, failed: false }
  private goodPicture: Pick<Props, 'songId' | 'children'> | undefined

  static getDerivedStateFromProps({ songId }: Props, state: { readonly songId: string }) {
    return songId === state.songId ? null : { songId, failed: false }
  }

  static getDerivedStateFromError() {
    return { failed: true }
  }

  override componentDidMount() {
    if (!this.state.failed) this.goodPicture = this.props
  }

  override componentDidUpdate(before: Props) {
    if (!this.state.failed) this.goodPicture = this.props
    else if (before.text !== this.props.text) this.setState({ failed: false })
  }

  override render() {
    if (!this.state.failed) return this.props.children
    const { songId, text } = this.props
    // What fails now may be a change of size or key, and then the good picture fails too.
    if (this.goodPicture?.songId === songId)
      return <SongFallback {...this.props}>{this.goodPicture.children}</SongFallback>
    return <PlainText text={text} />
  }
}

function PlainText({ text }: { text: string }) {
  const view = useRef<HTMLPreElement>(null)
  const { showPages } = useTheater()
  useLayoutEffect(
    () => showPages((command) => scrollByScreen(view.current!, command === 'next' ? 1 : -1)),
    [showPages],
  )
  return (
    <pre ref={view} className={css.text}>
      {text}
    </pre>
  )
}
