import { useRef } from 'react'
import { chooseFittedCandidate } from '../model/chooseFittedCandidate.ts'
import css from './FittedLabelText.module.css'
import { useTextRoom } from './useTextRoom.ts'

type Props = {
  /** The same thing in fewer and fewer words. The first is what is read aloud. */
  wordings: readonly [string, ...string[]]
  lines?: number
}

/** A label that says as much as there is room for, and never breaks a word. */
export function FittedLabelText({ wordings, lines = 1 }: Props) {
  const frame = useRef<HTMLSpanElement>(null)
  const { width, measure } = useTextRoom(frame)
  const { text, lines: shownLines, scale } = chooseFittedCandidate(wordings, width + 0.5, lines, measure)
  return (
    <span ref={frame} className={css.frame}>
      {/* Gives the label the width that it would like to have. */}
      <span className={css.full}>{wordings[0]}</span>
      <span
        aria-hidden
        className={shownLines === 1 ? css.line : css.lines}
        style={{ fontSize: `${scale}em`, WebkitLineClamp: shownLines }}
      >
        {text}
      </span>
    </span>
  )
}
