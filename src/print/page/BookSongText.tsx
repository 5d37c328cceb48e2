/*
 * Lets the musician edit the text of a song and put page and column breaks into it. Each edit is
 * written to a draft shared through `usePrinting`, and only the save button asks for it to be
 * stored in the song. The field shows the draft, or the stored text if there is none.
 */
import Columns2 from 'lucide-react/icons/columns-2'
import Save from 'lucide-react/icons/save'
import SeparatorHorizontal from 'lucide-react/icons/separator-horizontal'
import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { insertLine } from '../../editor/model/insertEditorSnippet.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'
import css from './BookSongText.module.css'
import { usePrinting } from './usePrinting.ts'

/** The text of a song in the book, with the breaks that paper needs. */
export function BookSongText({ songId }: { songId: string }) {
  const t = useMessages()
  const { songEditDrafts, writeSongText, saveSongText, leaveSongText } = usePrinting()
  const song = useValue(useCore().songs.song, songId)
  const draft = useValue(songEditDrafts).get(songId)
  // Kept beside the draft for the white space at the ends: if "la" and a new line were typed and
  // the draft holds "la", the field keeps the new line. If the draft becomes "lo" elsewhere, the
  // field shows "lo".
  const [typed, setTyped] = useState('')
  const [isSaving, save] = useRunning(() => saveSongText(songId))
  // Only a cleanup: it runs for the old song when `songId` changes, and when the field goes away.
  useEffect(() => () => void leaveSongText(songId), [leaveSongText, songId])
  const field = useRef<HTMLTextAreaElement>(null)
  // Where the caret has to go after the next render; undefined if it should be left alone.
  const caret = useRef<number>(undefined)
  // Runs after every render, when the field already has its new text but before it is painted.
  // Setting the caret sooner would be lost, as a new value from outside moves it. The place is
  // then cleared, so that later renders do not take the focus.
  useLayoutEffect(() => {
    if (caret.current === undefined) return
    field.current?.focus()
    field.current?.setSelectionRange(caret.current, caret.current)
    caret.current = undefined
  })
  if (!song || song.songContentKind === 'sheet') return undefined

  const storedText = song.chordproText ?? ''
  const waitingText = draft?.chordproText ?? storedText
  // An empty line at the end is no change of the song, and the one in which she goes on.
  const text = typed.trim() === waitingText.trim() ? typed : waitingText
  const type = (next: string) => {
    setTyped(next)
    // The base is the stored text from which the draft began. It is taken over from the draft
    // while there is one, so later edits do not shift it.
    writeSongText(songId, { text: next, baseText: draft?.baseText ?? storedText })
  }
  // Makes a click handler for one directive. The selection is read at the click, and the field is
  // there by then, since it is drawn together with the buttons.
  const insert = (directive: string) => () => {
    const { selectionStart, selectionEnd } = field.current!
    const next = insertLine({ text, anchor: selectionStart, head: selectionEnd }, directive)
    caret.current = next.head
    type(next.text)
  }
  return (
    <div className={css.source}>
      <div className={css.tools}>
        <Button icon={SeparatorHorizontal} onClick={insert('{new_page}')}>
          {t('Page break')}
        </Button>
        <Button icon={Columns2} onClick={insert('{column_break}')}>
          {t('Column break')}
        </Button>
        <Button
          icon={Save}
          look="primary"
          busy={isSaving}
          disabled={draft?.chordproText === undefined}
          onClick={save}
        >
          {t('Save')}
        </Button>
      </div>
      <textarea
        ref={field}
        className={css.text}
        aria-label={t('Song text')}
        dir="auto"
        spellCheck={false}
        value={text}
        onChange={(event) => type(event.target.value)}
      />
      <p className={css.help}>{t("Edits are saved to the song and apply everywhere it's used.")}</p>
    </div>
  )
}
