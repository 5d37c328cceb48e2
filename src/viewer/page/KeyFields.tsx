/*
 * Edits the key a song's chords are written in and the fret of its capo, and stores both by the
 * song's id. An empty key field shows the key detected from the text, or C if none is found, but
 * only as a placeholder: it is not stored. The transposition steps serve just to name the shown
 * key beside the capo.
 */
import { CapoLine } from '../../chords/page/CapoLine.tsx'
import type { Song } from '../../db/model/tables/songs.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { detectKeyFromChordPro, shownSongKey } from '../../song/model/detectKeyFromChordPro.ts'
import { MusicalKeyField } from '../../ui/page/MusicalKeyField.tsx'
import { Slider } from '../../ui/page/Slider.tsx'
import { useTransposition } from './useTransposition.ts'

type Props = {
  song: Song
  /** How far it is shown above its text. */
  steps: number
  /**
   * False takes the slider away. A capo above 0 is then still mentioned in a line of text, while
   * one at 0 leaves nothing to see.
   */
  hasCapo?: boolean
}

/** In which key a song is written, and where its capo stands. A keyboard has none, and hears of it. */
export function KeyFields({ song, steps, hasCapo = true }: Props) {
  const t = useMessages()
  const { setSongKey, setSongCapo } = useTransposition()
  // A song that has no capo stored counts as 0, the lower end of the slider. The text above the
  // slider is then the plain number instead of the capo line.
  const capo = song.capo ?? 0
  return (
    <>
      <MusicalKeyField
        label={t('Key of the written chords')}
        help={t('Only names it. To hear the song in another key, use ♭ and ♯.')}
        value={song.songKey}
        placeholder={detectKeyFromChordPro(song.chordproText) ?? 'C'}
        onChange={(key) => setSongKey(song.id, key)}
      />
      {!hasCapo && capo > 0 && (
        <p>
          <CapoLine capo={capo} name={shownSongKey(song, steps)} />
        </p>
      )}
      {hasCapo && (
        <div>
          <span aria-hidden>
            {capo > 0 ? (
              <CapoLine capo={capo} name={shownSongKey(song, steps)} />
            ) : (
              t('Capo {number}', { number: capo })
            )}
          </span>
          <Slider
            label={t('Capo')}
            value={capo}
            minimum={0}
            maximum={12}
            onChange={(capo) => setSongCapo(song.id, capo)}
          />
        </div>
      )}
    </>
  )
}
