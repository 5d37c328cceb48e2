/*
 * Turns gestures on the chart's chords into changes of the song text. Taking a chord or making a
 * new one only yields a payload and writes nothing; dropping or removing that payload computes a
 * new text from the song as it is then and writes it.
 */
import type { LyricPlace } from '../../chart/page/lyricPlaceNear.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { Transposition } from '../../viewer/page/createTransposition.tsx'
import {
  type ChordDragPayload,
  dropChordOnSegment,
  newChord,
  removeChord,
  type ShownSong,
  takeChord,
} from '../model/chartChords.ts'
import type { EditorValue } from '../model/editorValue.ts'
import type { SongWriting } from './createSongWriting.ts'

type Needs = Pick<PageNeeds, 'uiPreferences'> & {
  readonly transposition: Pick<Transposition, 'effectiveTranspose'>
  readonly writing: Pick<SongWriting, 'edit' | 'change'>
}

/** Chords are written where they are sung: in the chart beside the text. */
export function createChartChords({ uiPreferences, transposition, writing }: Needs) {
  // Read afresh for each gesture, with peek, so that no caller subscribes to these signals.
  // Without an open edit the text is empty.
  const shownSong = (): ShownSong => ({
    text: writing.edit.peek()?.value.text ?? '',
    steps: transposition.effectiveTranspose.peek(),
    showHashComments: uiPreferences.peek().showHashComments,
  })
  const write = (value: EditorValue | undefined) => {
    // No result or an unchanged text is not written, so a drop that alters nothing makes no edit.
    if (value && value.text !== writing.edit.peek()?.value.text) writing.change('edited', value)
  }

  return {
    takeChord: (segmentId: number): ChordDragPayload | undefined => takeChord(shownSong(), segmentId),
    newChord: (name: string): ChordDragPayload => newChord(shownSong(), name),
    dropChordOnSegment: (chord: ChordDragPayload, { segmentId, letter }: LyricPlace): void =>
      write(dropChordOnSegment(shownSong(), chord, segmentId, letter)),
    removeChord: (chord: ChordDragPayload): void => write(removeChord(shownSong(), chord)),
  }
}
