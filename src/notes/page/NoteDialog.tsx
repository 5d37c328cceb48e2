/*
 * Edits one sticky note through a local draft that runs ahead of storage. Style and paper changes
 * go through change, which updates the draft and calls changeNote at once. Typed words touch the
 * draft alone until storeWords compares them with the stored baseline and sends what differs; that
 * happens at rest, on leaving and before duplicating. Copy and Paste work through
 * stickyNoteClipboard, a signal from useNotes that outlives the dialog, so a look can be carried
 * from one note to another.
 */
import ClipboardPaste from 'lucide-react/icons/clipboard-paste'
import Copy from 'lucide-react/icons/copy'
import CopyPlus from 'lucide-react/icons/copy-plus'
import { type CSSProperties, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { TextStyleButton } from '../../look/page/TextStyleButton.tsx'
import { TextStyleEditor } from '../../look/page/TextStyleEditor.tsx'
import { cssColor } from '../../ui/model/color.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import { useKeepingAtRest } from '../../ui/page/useKeepingAtRest.ts'
import { contentStyle, titleStyle, withContentStyle, withTitleStyle } from '../model/noteTextStyle.ts'
import { paperColors, type StickyNote, type StickyNoteEdits } from '../model/stickyNote.ts'
import css from './NoteDialog.module.css'
import { useNotes } from './useNotes.ts'

type Props = { note: StickyNote; onClose(): void }

/** The words of a note, and how they look. What is pressed shows at once; the words are stored when the hand rests. */
export function NoteDialog({ note: opened, onClose }: Props) {
  const t = useMessages()
  const { changeNote, duplicateNote, deleteNote, stickyNoteClipboard } = useNotes()
  const copied = useValue(stickyNoteClipboard)
  // The draft starts from the prop and is not reset by later props; while the dialog is open, the
  // fields show what was done here.
  const [note, setNote] = useState(opened)
  // Baseline for the words: what has already been handed to changeNote, which may be behind the
  // draft.
  const [stored, setStored] = useState(opened)
  const { title, content } = note

  // The note passed on is the one that was opened, since it just identifies the target; the new
  // values travel in edits.
  const change = (edits: StickyNoteEdits) => {
    setNote({ ...note, ...edits })
    return changeNote(opened, edits)
  }
  const storeWords = async () => {
    // Unchanged words are left out: if the title went from "Intro" to "Intro 2" and the text
    // stayed, edits is { title: 'Intro 2' }. With no difference it is empty and nothing is sent.
    const edits = { ...(title !== stored.title && { title }), ...(content !== stored.content && { content }) }
    // Moved forward before the await, so that a later render does not find the same words unsent
    // while the change is under way.
    setStored(note)
    if (Object.keys(edits).length > 0) await changeNote(opened, edits)
  }
  useKeepingAtRest(title + content, () => void storeWords())
  const leave = async () => {
    await storeWords()
    onClose()
  }
  const copy = () => {
    // Takes out what belongs to this one note, so pasting leaves the target its identity, owner,
    // place, lock and visibility. Title and text stay in and are pasted too.
    const { id, owner, posDx, posDy, locked, hidden, ...look } = note
    stickyNoteClipboard.value = look
  }

  return (
    <Dialog
      title={t('Edit sticky note')}
      onDismiss={leave}
      actions={
        <>
          <Button
            look="danger"
            onClick={() => {
              // Closes directly instead of through leave, which would first store words for a note
              // about to go.
              onClose()
              void deleteNote(opened)
            }}
          >
            {t('Delete note')}
          </Button>
          <Button look="primary" type="submit">
            {t('Done', 'notes')}
          </Button>
        </>
      }
      onSubmit={leave}
    >
      {/* The samples of its texts lie on the note's paper. */}
      <div
        className={css.fields}
        style={{ '--color-background': cssColor(note.paperColor) } as CSSProperties}
      >
        <div className={css.words}>
          <TextField
            label={t('Title (optional)')}
            value={title}
            onChange={(title) => setNote({ ...note, title })}
          />
          <TextStyleButton title={t('Title', 'field')} style={titleStyle(note)}>
            <TextStyleEditor style={titleStyle(note)} onChange={(style) => change(withTitleStyle(style))} />
          </TextStyleButton>
        </div>
        <div className={css.words}>
          <TextField
            label={t('Text', 'notes')}
            multiline
            value={content}
            onChange={(content) => setNote({ ...note, content })}
          />
          <TextStyleButton title={t('Text', 'notes')} style={contentStyle(note)}>
            <TextStyleEditor
              style={contentStyle(note)}
              onChange={(style) => change(withContentStyle(style))}
            />
          </TextStyleButton>
        </div>
        <fieldset className={css.papers} aria-label={t('Paper color')}>
          {paperColors.map((color, index) => (
            <button
              key={color}
              type="button"
              className={css.paper}
              aria-label={`${t('Paper color')} ${index + 1}`}
              aria-pressed={note.paperColor === color}
              onClick={() => change({ paperColor: color })}
            >
              <span style={{ backgroundColor: cssColor(color) }} />
            </button>
          ))}
        </fieldset>
        <div className={css.tools}>
          <Button look="quiet" icon={Copy} onClick={copy}>
            {t('Copy', 'notes')}
          </Button>
          <Button
            look="quiet"
            icon={ClipboardPaste}
            disabled={!copied}
            onClick={() => {
              if (!copied) return
              // The pasted words are sent by change below. Counting them as stored keeps
              // storeWords from sending them a second time.
              setStored({ ...note, ...copied })
              void change(copied)
            }}
          >
            {t('Paste')}
          </Button>
          <Button
            look="quiet"
            icon={CopyPlus}
            onClick={async () => {
              // The copy is of what the fields say, not of what they said before.
              await storeWords()
              // Passes on which note to duplicate and none of the draft, hence the wait for
              // storeWords.
              await duplicateNote(opened)
            }}
          >
            {t('Duplicate', 'notes')}
          </Button>
        </div>
      </div>
    </Dialog>
  )
}
