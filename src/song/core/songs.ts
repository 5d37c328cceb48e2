import type { ReadonlySignal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import { limitTransposition } from '../model/shownTransposition.ts'
import type { SongProperties } from '../model/songPropertyChange.ts'
import { applySongProperties } from './applySongProperties.ts'
import { applyTranspositionToSongText } from './applyTranspositionToSongText.ts'
import { correctSetlistKeys } from './correctSetlistKeys.ts'
import { renewFingeringChoices } from './renewFingeringChoices.ts'
import { resolveTransposeWriteTarget } from './resolveTransposeWriteTarget.ts'
import { savePlaybackSettings } from './savePlaybackSettings.ts'
import { saveSongEdits } from './saveSongEdits.ts'
import { setSongTempo } from './setSongTempo.ts'
import { shiftFingeringChoices } from './shiftFingeringChoices.ts'
import { findShownSong, findShownSongAnyState, type ShownSong, shownSongTables } from './shownSongs.ts'
import type { SongNeeds } from './songNeeds.ts'
import { writeSongPitch } from './writeSongPitch.ts'

/** The open song and what a musician changes on it. Every operation on a song that is gone does nothing. */
export function createSongs(needs: SongNeeds) {
  const { db, log, transposeTargets } = needs

  const change = (id: string, write: (song: ShownSong) => void): void =>
    db.transaction(() => {
      const song = findShownSong(needs, id)
      if (song) write(song)
    })

  /** What says nothing of the song itself can be set in the trash too. */
  const changeAnyState = (id: string, write: (song: ShownSong) => void): void =>
    db.transaction(() => {
      const song = findShownSongAnyState(needs, id)
      if (song) write(song)
    })

  return {
    /** The whole song with its text, also one of the trash; `null` when there is none. */
    song: new Family(
      (id: string): ReadonlySignal<ShownSong | null> =>
        db.live(shownSongTables, () => findShownSongAnyState(needs, id) ?? null),
    ),

    /** Writes to where the transposition belongs: the performed setlist entry, the member's settings, else the song. */
    setSongTransposeSteps: (id: string, requested: number, setlistEntryId?: string): void => {
      const transposeSteps = limitTransposition(requested)
      const target = resolveTransposeWriteTarget(db, id, setlistEntryId)
      if (target.kind !== 'song') transposeTargets.writeTransposeStepsToTarget(target, id, transposeSteps)
      else
        change(id, (song) => {
          if (song.transposeSteps !== transposeSteps) writeSongPitch(needs, song, { transposeSteps })
        })
    },

    /** The shapes that were chosen for chords wait for the capo that they were chosen with. */
    setSongCapo: (id: string, capo: number): void =>
      change(id, (song) => {
        if (song.capo === capo) log.logBasic('song', 'capo unchanged, nothing written', { capo })
        else {
          const steps = needs.uiPreferences.peek().capoChartsUseWrittenShape ? 0 : (song.capo ?? 0) - capo
          writeSongPitch(needs, song, { capo }, { displaySettings: shiftFingeringChoices(song, steps) })
        }
      }),

    /** For songs of older versions, when they are opened. */
    renewFingeringChoices: (id: string): void => change(id, (song) => renewFingeringChoices(needs, song)),

    /** An empty key clears it. */
    setSongKey: (id: string, key: string | null): void =>
      change(id, (song) => {
        const songKey = key?.trim() || null
        correctSetlistKeys(needs, song, songKey)
        writeSongPitch(needs, song, { songKey })
      }),

    /** Key, capo and transposition at once; the shapes that were chosen for chords stay with what sounds. */
    applySongProperties: (id: string, next: SongProperties): void =>
      change(id, (song) => applySongProperties(needs, song, next)),

    /** Rewrites every chord of the text as it is shown now and sets the transposition back to 0. */
    applyTranspositionToSongText: (id: string, { foldCapo }: { readonly foldCapo: boolean }): void =>
      change(id, (song) => applyTranspositionToSongText(needs, song, foldCapo)),

    /** 1 to 5 stars; 0 for none. */
    setSongRating: (id: string, rating: number): void =>
      changeAnyState(id, (song) => saveSongEdits(needs, song, { rating: rating || null })),

    /** A display style as JSON. */
    writeSongDisplaySettingsRow: (id: string, displaySettings: string): void =>
      changeAnyState(id, (song) => saveSongEdits(needs, song, { displaySettings })),

    /** Beats per minute. */
    setSongTempo: (id: string, tempo: number): void => change(id, (song) => setSongTempo(needs, song, tempo)),

    /** Playback settings as JSON. */
    savePlaybackSettings: (id: string, playbackSettings: string): void =>
      change(id, (song) => savePlaybackSettings(needs, song, playbackSettings)),
  }
}
