/*
 * Shows the song, chord and fingering counts of the chord library, joined into one line once all
 * three are known.
 */
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import css from './ChordSettingsPage.module.css'

/** What the library holds, in one line. */
export function ChordLibrarySummary() {
  const t = useMessages()
  const { chords } = useCore()
  const songs = useValue(chords.activeSongCount)
  const names = useValue(chords.chordCount)
  const fingerings = useValue(chords.chordFingeringCount)
  // Compared with undefined because 0 is a real count: an empty library still reads "0 songs".
  // Until then the paragraph stays empty.
  const isCounted = songs !== undefined && names !== undefined && fingerings !== undefined
  return (
    <p className={css.summary}>
      {isCounted &&
        [
          t('{count} songs', 'layout', { count: songs }),
          t('{count} chords', { count: names }),
          t('{count} fingerings', { count: fingerings }),
        ].join(' · ')}
    </p>
  )
}
