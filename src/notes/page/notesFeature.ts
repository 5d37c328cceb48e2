/*
 * Makes the sticky notes once from the page's needs and hands that one object to everything that
 * shows or switches them: the context for components, the layers and the bar button of a song, and
 * an entry among the song's tools. The tool takes both its offer and its on state from the same
 * object, so there is no second state to keep in step.
 */
import StickyNote from 'lucide-react/icons/sticky-note'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import { SongLayersContext } from '../../viewer/page/useSongLayers.ts'
import { createNotes } from './createNotes.tsx'
import { HideNotesButton } from './HideNotesButton.tsx'
import { NotesOnSong, NotesOverSong } from './NoteLayers.tsx'
import { NotesContext } from './useNotes.ts'

type Needs = PageNeeds & {
  readonly songScreen: SongScreen
  readonly theater: Pick<Theater, 'theaterMode' | 'stickyNotesHiddenInTheater'>
}

/** Sticky notes on songs and setlists. */
export function createNotesFeature(needs: Needs) {
  const notes = createNotes(needs)
  return {
    notes,
    parts: [
      part(NotesContext, notes),
      part(SongLayersContext, {
        songScreen: needs.songScreen,
        OnSong: NotesOnSong,
        OverSong: NotesOverSong,
        BarButtons: HideNotesButton,
      }),
    ],
    songTools: [
      {
        icon: StickyNote,
        label: (t) => t('Sticky notes', 'general'),
        isOffered: notes.isOffered,
        isOn: notes.isArranging,
        anchor: 'stickyNotesSection',
        // `peek` reads without subscribing, so an effect that runs the tool would not come to
        // depend on the value it writes.
        run: () => {
          notes.isArranging.value = !notes.isArranging.peek()
        },
      },
    ],
  } satisfies PageFeature & Record<string, unknown>
}
