import { useState } from 'react'
import { SplitPane } from '../../src/ui/page/SplitPane.tsx'
import css from './LongList.module.css'

export function Panes() {
  const [across, setAcross] = useState(0.45)
  const [down, setDown] = useState(0.5)
  return (
    <div className={css.frame}>
      <SplitPane
        label="Resize the text"
        share={across}
        onShareChange={setAcross}
        minimums={[96, 96]}
        first={<div className={css.pane}>The text of the song</div>}
        second={
          <SplitPane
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
