/*
 * Shows a split pane whose share is held here and handed back to it after each change.
 */
import { useState } from 'react'
import { ResizableSplitPane } from '../../src/ui/page/ResizableSplitPane.tsx'
import css from './LongList.module.css'

export function Panes() {
  // A share, not a length, so it does not depend on the frame's width.
  const [across, setAcross] = useState(0.45)
  return (
    <div className={css.frame}>
      <ResizableSplitPane
        label="Resize the text"
        share={across}
        onShareChange={setAcross}
        first={<div className={css.pane}>The text of the song</div>}
        second={<div className={css.pane}>Chords</div>}
      />
    </div>
  )
}
