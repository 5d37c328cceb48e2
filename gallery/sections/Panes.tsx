import { useState } from 'react'
import { ResizableSplitPane } from '../../src/ui/page/ResizableSplitPane.tsx'
import css from './LongList.module.css'

export function Panes() {
  const [across, setAcross] = useState(0.45)
  const [down, setDown] = useState(0.5)
  return (
    <div className={css.frame}>
      <ResizableSplitPane
        label="Resize the text"
        share={across}
        onShareChange={setAcross}
        minimums={[96, 96]}
        first={<div className={css.pane}>The text of the song</div>}
        second={
          <ResizableSplitPane
            label="Resize the chords"
            stacked
            share={down}
            onShareChange={setDown}
            minimums={[64, 64]}
            first={<div className={css.pane}>Chords</div>}
            second={<div className={css.pane}>Notes</div>}
          />
        }
      />
    </div>
  )
}
