import type { ChordPlace } from '../../chords/model/fingeringChoices.ts'
import { type PageNeeds, type Part, part } from '../../shell/page/pageFeature.ts'
import { createSheetScreen } from './createSheetScreen.ts'
import type { SongDrafts } from './createSongDrafts.ts'
import { createSongScreen } from './createSongScreen.ts'
import { createSongStyle } from './createSongStyle.ts'
import { createTheater } from './createTheater.ts'
import { createTransport } from './createTransport.ts'
import { createTransposition } from './createTransposition.tsx'
import { FingeringPickerContext } from './useFingeringPicker.ts'
import { SheetScreenContext } from './useSheetScreen.ts'
import { SongScreenContext } from './useSongScreen.ts'
import { SongStyleContext } from './useSongStyle.ts'
import { TheaterContext } from './useTheater.ts'
import { TransportContext } from './useTransport.ts'
import { TranspositionContext } from './useTransposition.ts'

export type SongViewParts = ReturnType<typeof createSongView>

type Needs = Pick<
  PageNeeds,
  | 'core'
  | 'messages'
  | 'uiPreferences'
  | 'shell'
  | 'layers'
  | 'dialogs'
  | 'snackBars'
  | 'asActions'
  | 'offerUndo'
  | 'onClose'
> & { readonly drafts: SongDrafts }

/**
 * What a `SongView` shows, in parts that know each other as little as they can. The window has one of each; a preview or
 * a follower's view makes its own and puts their `parts` around its `SongView`.
 */
export function createSongView(needs: Needs) {
  const { core, dialogs, drafts } = needs
  const songScreen = createSongScreen({ ...needs, ...drafts })
  needs.onClose(
    songScreen.selectedSongId.subscribe((id) => id && core.songs.renewFingeringChoices(id).catch(() => {})),
  )
  const theater = createTheater({ ...needs, ...songScreen })
  const songStyle = createSongStyle({ ...needs, ...drafts, ...songScreen, ...theater })
  const transposition = createTransposition({ ...needs, ...drafts, ...songScreen })
  const transport = createTransport({ ...needs, ...drafts, ...songScreen })

  const fingeringPicker = needs.asActions({
    /** Lets the musician choose how a chord is played; the occurrences named along with it change together. */
    chooseOccurrenceFingering: async (
      place: ChordPlace,
      alike: readonly ChordPlace[] = [],
    ): Promise<void> => {
      // Never over the words of a song that is being played on stage.
      if (theater.theaterMode.peek() && transport.transportIsRunning.peek()) return
      const { FingeringPicker } = await import('./FingeringPicker.tsx')
      // Dialogs stand outside the screen that opened them.
      await dialogs.show<void>((close) => (
        <SongStyleContext value={songStyle}>
          <TranspositionContext value={transposition}>
            <FingeringPicker place={place} alike={alike} onClose={close} />
          </TranspositionContext>
        </SongStyleContext>
      ))
    },
  })

  const sheetScreen = createSheetScreen({ ...needs, ...songScreen })
  const parts: readonly Part[] = [
    part(SongScreenContext, songScreen),
    part(TheaterContext, theater),
    part(SongStyleContext, songStyle),
    part(TranspositionContext, transposition),
    part(TransportContext, transport),
    part(SheetScreenContext, sheetScreen),
    part(FingeringPickerContext, fingeringPicker),
  ]
  return { songScreen, theater, songStyle, transposition, transport, sheetScreen, parts }
}
