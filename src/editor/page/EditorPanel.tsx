import type { RefObject } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { ChordCarrying } from './ChordCarrying.tsx'
import { ChordMenu } from './ChordMenu.tsx'
import css from './EditorPanel.module.css'
import { EditorText } from './EditorText.tsx'
import { EditorToolbar } from './EditorToolbar.tsx'
import { FindReplaceBar } from './FindReplaceBar.tsx'
import { InsertMenu } from './InsertMenu.tsx'
import { InsertSidebar } from './InsertSidebar.tsx'
import { UnrecognisedDirectiveNotice } from './UnrecognisedDirectiveNotice.tsx'
import { useSongEditor } from './useSongEditor.ts'

/** In pixels of an interface at its usual size. Whoever sees only the text wants to read its lines whole. */
const roomForSidebar = { besideChart: 370, alone: 560 }

type Props = {
  /** Its chords can be carried. */
  chart: RefObject<HTMLElement | null>
  /** The chart is not beside it. */
  isAlone: boolean
  /** In pixels. */
  width: number
}

/** The text of the open song, with all that helps to write it. */
export function EditorPanel({ chart, isAlone, width }: Props) {
  const { findBar, editorMaximized } = useSongEditor()
  const isFindBarOpen = useValue(findBar).isOpen
  const isPinned = usePreference('chordProInsertSidebarPinned')
  const hasPinnedSidebar = useValue(editorMaximized) || isPinned
  const hasRoom = width / usePreference('uiScale') >= roomForSidebar[isAlone ? 'alone' : 'besideChart']
  const hasSidebar = hasRoom && hasPinnedSidebar
  return (
    <section className={css.panel}>
      <EditorToolbar isAlone={isAlone} insertMenu={!hasSidebar && <InsertMenu canPin={hasRoom} />} />
      {isFindBarOpen && <FindReplaceBar />}
      <div className={css.writing}>
        {hasSidebar && <InsertSidebar />}
        <EditorText />
      </div>
      <UnrecognisedDirectiveNotice />
      <ChordCarrying chart={chart} />
      <ChordMenu chart={chart} />
    </section>
  )
}
