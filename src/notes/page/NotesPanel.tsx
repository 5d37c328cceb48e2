/*
 * Lists the open song's notes beside it, adds new ones and sets where notes are pinned. The panel
 * is shown while the isArranging signal is true, and its close button ends that by writing the
 * signal. For a new note it measures which part of the song is in view, so that addNote can place
 * the note there.
 */
import Plus from 'lucide-react/icons/plus'
import X from 'lucide-react/icons/x'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { PreferenceSwitch } from '../../state/page/PreferenceSwitch.tsx'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import { NoteRow } from './NoteRow.tsx'
import css from './NotesPanel.module.css'
import { useNotes } from './useNotes.ts'

/** The notes of the open song. While it is open, they show over the song, to be put where they belong. */
export function NotesPanel() {
  const t = useMessages()
  const { notesOfSong, openSongId, addNote, isArranging } = useNotes()
  const { changePreferences } = usePagePreferences()
  // Hidden notes are included, so they can be shown again from their row.
  const notes = useValue(notesOfSong)
  const songId = useValue(openSongId)
  // Decides what addNote gets: a measured part for 'songSheet', otherwise undefined, for which
  // addNote falls back to the whole height.
  const pinMode = usePreference('stickyNotePinMode')
  // No song is open, or the open one is deleted. The return must stay below the hooks, which React
  // needs to run in the same order on every render.
  if (songId === undefined) return null
  return (
    <div className={css.panel}>
      <Section
        title={t('Sticky notes', 'general')}
        actions={
          <IconButton
            icon={X}
            label={t('Close')}
            onClick={() => {
              isArranging.value = false
            }}
          />
        }
      >
        <Button
          icon={Plus}
          onClick={({ currentTarget }) =>
            addNote(
              { kind: 'song', songId },
              pinMode === 'songSheet' ? partInSight(currentTarget.closest('[data-song-pane]')!) : undefined,
            )
          }
        >
          {t('Add sticky note')}
        </Button>
        {notes.map((note) => (
          <NoteRow key={note.id} note={note} />
        ))}
        <div className={css.pinning}>
          {t('Pin sticky notes to')}
          <SegmentedChoice<'screen' | 'songSheet'>
            label={t('Pin sticky notes to')}
            options={[
              { value: 'screen', label: t('Screen') },
              { value: 'songSheet', label: t('Song sheet') },
            ]}
            value={pinMode}
            onChange={(stickyNotePinMode) => changePreferences({ stickyNotePinMode })}
          />
        </div>
        <PreferenceSwitch
          name="showStickyNotesOutsideTheater"
          label={t('Show sticky notes in normal view')}
        />
      </Section>
    </div>
  )
}

/** Which part of the song shows in its pane, in fractions of its height. */
function partInSight(pane: Element) {
  // Relies on the markup: the pane's first child is the element that scrolls, and the song is the
  // first child of that.
  const { scrollTop, clientHeight, firstElementChild: song } = pane.firstElementChild!
  // A song shorter than its pane counts as filling it, so height never exceeds 1.
  const height = Math.max(song!.clientHeight, clientHeight)
  // With scrollTop 600, a view of 800 and a song of 2400 this gives top 0.25 and height 0.33;
  // addNote then puts a note meant for the middle of the view at about 0.42 of the song.
  return { top: scrollTop / height, height: clientHeight / height }
}
