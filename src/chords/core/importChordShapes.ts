/*
 * Reads chord shapes from a text and adds them to the library chord by chord, creating chord
 * records where needed. One transaction spans all chords, so a failure in one leaves nothing of
 * the others.
 */
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { composeChordId } from '../model/chordRecord.ts'
import { defaultChordTuning } from '../model/chordTunings.ts'
import { parseChordShapeFile } from '../model/parseChordShapeFile.ts'
import { ensureChordRecord } from './chordStore.ts'
import type { FingeringStore } from './fingeringStore.ts'

export function importChordShapes(
  needs: SyncedWriteNeeds,
  fingerings: Pick<FingeringStore, 'insertFingeringsBatch'>,
  text: string,
): { readonly found: number; readonly added: number } {
  const shapes = parseChordShapeFile(text)
  const byChord = Map.groupBy(shapes, ({ root, quality }) => composeChordId(root, quality))
  return needs.db.transaction(() => {
    let added = 0
    for (const shapes of byChord.values()) {
      // A group exists only because some shape fell into it, so the first element is there.
      const { root, quality } = shapes[0]!
      const chord = ensureChordRecord(needs, root, quality)
      added += fingerings.insertFingeringsBatch(chord, defaultChordTuning('guitar'), shapes)
    }
    // This is the list of the whole text again, so found also counts shapes that were skipped as
    // known.
    return { found: shapes.length, added }
  })
}
