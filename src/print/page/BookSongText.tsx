import Columns2 from 'lucide-react/icons/columns-2'
import Save from 'lucide-react/icons/save'
import SeparatorHorizontal from 'lucide-react/icons/separator-horizontal'
import { useLayoutEffect, useRef, useState } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { insertLine } from '../../editor/model/insertEditorSnippet.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'
import css from './BookSongText.module.css'
import type { WrittenText } from './createPrinting.tsx'
import { usePrinting } from './usePrinting.ts'

/** The text of a song in the book, with the breaks that paper needs. */
export function BookSongText({ songId }: { songId: string }) {
  const t = useMessages()
  const { songEditDrafts, saveSongText } = usePrinting()
  const song = useValue(useCore().songs.song, songId)
  const draft = useValue(songEditDrafts).get(songId)
  const [edit, setEdit] = useState<WrittenText>()
  const [isSaving, save] = useRunning(async () => {
    if (await saveSongText(songId, edit!)) setEdit((now) => (now === edit ? undefined : now))
  })
  const field = useRef<HTMLTextAreaElement>(null)
  const caret = useRef<number>(undefined)
  useLayoutEffect(() => {
    if (caret.current === undefined) return
    field.current?.focus()
    field.current?.setSelectionRange(caret.current, caret.current)
    caret.current = undefined
  })
  if (!song || song.songContentKind === 'sheet') return undefined

  const storedText = song.chordproText ?? ''
  const text = edit?.text ?? draft?.chordproText ?? storedText
  const type = (next: string) =>
    setEdit({ text: next, baseText: edit?.baseText ?? draft?.baseText ?? storedText })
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
        <Button icon={Save} look="primary" busy={isSaving} disabled={!edit} onClick={save}>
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
