import { useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import css from './EditorPanel.module.css'
import { EditorText } from './EditorText.tsx'
import { EditorToolbar } from './EditorToolbar.tsx'
import { FindReplaceBar } from './FindReplaceBar.tsx'
import { InsertSidebar } from './InsertSidebar.tsx'
import { UnrecognisedDirectiveNotice } from './UnrecognisedDirectiveNotice.tsx'
import { useElementWidth } from './useElementWidth.ts'
import { useSongEditor } from './useSongEditor.ts'

/** In pixels. */
const roomForSidebar = 370

/** The text of the open song, with all that helps to write it. `isAlone` when the chart is not beside it. */
export function EditorPanel({ isAlone }: { isAlone: boolean }) {
  const { findBar, isMaximized } = useSongEditor()
  const isFindBarOpen = useValue(findBar).isOpen
  const isPinned = usePreference('chordProInsertSidebarPinned')
  const hasPinnedSidebar = useValue(isMaximized) || isPinned
  const panel = useRef<HTMLElement>(null)
  const hasSidebar = useElementWidth(panel) >= roomForSidebar && hasPinnedSidebar
  return (
    <section ref={panel} className={css.panel}>
      <EditorToolbar isAlone={isAlone} hasInsertMenu={!hasSidebar} />
      {isFindBarOpen && <FindReplaceBar />}
      <div className={css.writing}>
        {hasSidebar && <InsertSidebar />}
        <EditorText />
      </div>
      <UnrecognisedDirectiveNotice />
    </section>
  )
}
