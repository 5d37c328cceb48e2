import type { Song } from '../../db/model/tables/songs.ts'
import { saveSongEdits } from './saveSongEdits.ts'
import type { SongNeeds } from './songNeeds.ts'
import { writeStatedFacts } from './writeStatedFacts.ts'

export function setSongTempo(needs: SongNeeds, song: Song, tempo: number): void {
  saveSongEdits(needs, song, { ...writeStatedFacts(needs, song, { tempo: String(tempo) }), tempo })
}
