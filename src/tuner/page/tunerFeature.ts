/*
 * Plugs the tuner into the page as a context, a button in the song bar and an entry among the song
 * tools.
 */
import Gauge from 'lucide-react/icons/gauge'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { SongStyle } from '../../viewer/page/createSongStyle.ts'
import { createTuner } from './createTuner.tsx'
import { TunerButton } from './TunerButton.tsx'
import { TunerContext } from './useTuner.ts'

/** In tune, between two songs. */
export function createTunerFeature(needs: PageNeeds & { readonly songStyle: SongStyle }) {
  // Created once: the context and the tool share this instance, so both work on the same signals.
  const tuner = createTuner(needs)
  return {
    tuner,
    parts: [part(TunerContext, tuner)],
    SongBarButtons: TunerButton,
    songTools: [
      {
        icon: Gauge,
        label: (t) => t('Tuner'),
        isOffered: tuner.isOffered,
        onlyInMenu: true,
        run: tuner.openTunerForSong,
      },
    ],
  } satisfies PageFeature & Record<string, unknown>
}
