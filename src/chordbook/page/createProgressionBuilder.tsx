/*
 * Keeps the progression being written, plays it, and turns it into ChordPro text for the clipboard
 * or a new song. The progression sits in one signal that is shared with the player, so edits made
 * during playback reach the chords still to come. Callers see it as read-only and change it
 * through changeProgression.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import { chordInstrumentLabel } from '../../chords/model/chordInstrumentLabel.ts'
import type { SongEditor } from '../../editor/page/createSongEditor.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import { buildChordProSketch } from '../model/buildChordProSketch.ts'
import { newProgression, type ProgressionWorkspace } from '../model/progression.ts'
import type { ChordBook } from './createChordBook.tsx'
import { createProgressionPlayer } from './createProgressionPlayer.ts'

type Needs = Pick<
  PageNeeds,
  'core' | 'messages' | 'dialogs' | 'snackBars' | 'shell' | 'asActions' | 'onClose'
> & {
  readonly songScreen: Pick<SongScreen, 'selectSong'>
  readonly editor: Pick<SongEditor, 'openEditor'>
  readonly chordBook: Pick<ChordBook, 'chordTuning'>
}

export type ProgressionBuilder = ReturnType<typeof createProgressionBuilder>

/** The chords of a song to be. They stay until the window closes. */
export function createProgressionBuilder(needs: Needs) {
  const { core, messages, snackBars, shell, songScreen, editor, chordBook } = needs
  const progression = signal(newProgression)
  const player = createProgressionPlayer(progression)
  // Ends a pending timer when the window closes.
  needs.onClose(player.stopProgressionPlayback)
  const say = (message: string) =>
    snackBars.showAppSnackBar({ area: 'chord', message, milliseconds: 4000, replace: true })

  return {
    progression: progression as ReadonlySignal<ProgressionWorkspace>,
    // The change has to return a new object: a signal that receives the same one back does not
    // notify its readers.
    changeProgression: (change: (progression: ProgressionWorkspace) => ProgressionWorkspace): void => {
      progression.value = change(progression.peek())
    },
    ...player,

    ...needs.asActions({
      copyProgressionAsChordPro: async (): Promise<void> => {
        const t = messages.peek()
        // The message comes after the write, so a clipboard that refuses is not reported as a
        // success.
        await navigator.clipboard.writeText(buildChordProSketch(progression.peek(), t('Chord progression')))
        say(t('Progression copied as ChordPro.'))
      },

      /** The new song opens, ready for its words. */
      createSongFromProgression: async (): Promise<void> => {
        const t = messages.peek()
        const title = t('Chord progression')
        const text = buildChordProSketch(progression.peek(), title)
        // The new song has no real artist; the field carries the label of the instrument instead.
        const artist = chordInstrumentLabel(t, chordBook.chordTuning.peek().instrument)
        // The id is needed to select the song, so everything below waits for it. If creation
        // fails, neither the tab nor the selection changes.
        const id = await core.library.createSongFromText({ title, artist, text })
        // The song is selected before its tab and the editor open, so the editor comes up after
        // the new song was chosen.
        songScreen.selectSong(id)
        shell.showTab('songs')
        shell.bringCentreToFront()
        editor.openEditor()
        say(t('Progression copied to a new song.'))
      },
    }),
  }
}
