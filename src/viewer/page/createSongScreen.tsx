import type { ChordPlace } from '../../chords/model/fingeringChoices.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { ChordProDocument } from '../../song/model/chordProDocument.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { createOpenSong } from './createOpenSong.ts'
import { createSheetScreen } from './createSheetScreen.ts'
import type { SongDrafts } from './createSongDrafts.ts'
import { createSongStyle } from './createSongStyle.ts'
import { createTheater } from './createTheater.ts'
import { createTransport } from './createTransport.ts'
import { createTransposition } from './createTransposition.tsx'
import { logChart } from './logChart.ts'
import { SongScreenContext } from './useSongScreen.ts'

export type SongScreen = ReturnType<typeof createSongScreen>

type Needs = Pick<
  PageNeeds,
  'core' | 'messages' | 'uiPreferences' | 'shell' | 'dialogs' | 'snackBars' | 'asActions' | 'onClose'
> & { readonly drafts: SongDrafts }

/**
 * A song on the screen: which one, how it looks, its key, how it plays. The window has one; a preview or a follower's
 * view makes its own and puts it around its `SongView` with `SongScreenContext`.
 */
export function createSongScreen(needs: Needs) {
  const { core, dialogs, asActions, drafts } = needs
  const song = createOpenSong({ ...needs, ...drafts })
  needs.onClose(
    song.selectedSongId.subscribe((id) => id && core.songs.renewFingeringChoices(id).catch(() => {})),
  )
  const theater = createTheater(needs)
  const screen = {
    ...song,
    ...theater,
    ...createSongStyle({ ...needs, ...drafts, ...song, ...theater }),
    ...createTransposition({ ...needs, ...drafts, ...song }),
    ...createSheetScreen({ ...needs, ...song }),
    ...createTransport({ ...needs, ...drafts, ...song }),

    logChart: (document: ChordProDocument, style: SongDisplayStyle) => logChart(core.app, document, style),

    ...asActions({
      setSongCapo: core.songs.setSongCapo,
      setSongKey: core.songs.setSongKey,

      /** Lets the musician choose how a chord is played; the occurrences named along with it change together. */
      chooseOccurrenceFingering: async (
        place: ChordPlace,
        alike: readonly ChordPlace[] = [],
      ): Promise<void> => {
        // Never over the words of a song that is being played on stage.
        if (screen.theaterMode.peek() && screen.transportIsRunning.peek()) return
        const { FingeringPicker } = await import('./FingeringPicker.tsx')
        // Dialogs stand outside the screen that opened them.
        await dialogs.show<void>((close) => (
          <SongScreenContext value={screen}>
            <FingeringPicker place={place} alike={alike} onClose={close} />
          </SongScreenContext>
        ))
      },
    }),
  }
  return screen
}
