/*
 * Fills the empty artist of songs whose text names one in its header. The ids are read first, then
 * the songs are changed through writeInSlices, each read again just before its write. A run that
 * heals nothing stores doneKey, and later runs end at once.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import { selectSongById, updateSongRow } from '../../db/core/songRows.ts'
import { writeInSlices } from '../../db/core/writeInSlices.ts'
import type { Log } from '../../log/core/log.ts'
import type { ManySongsNeeds } from '../../song/core/changeManySongs.ts'
import { oweChange } from '../../song/core/owedBandSongs.ts'
import { firstPresentDirectiveValue, readHeaderDirectives } from '../../song/model/readHeaderDirectives.ts'

interface Needs extends ManySongsNeeds {
  readonly log: Pick<Log, 'logBasic'>
  readonly signedInUserId: ReadonlySignal<string | undefined>
}

const doneKey = 'artist_directive_heal_sweep_v2'
const artistNames = ['artist', 'a', 'composer', 'author']

/** Songs of older versions may name an artist in their text alone. Runs at each start until it finds none. */
export async function healMissingArtists(needs: Needs): Promise<void> {
  const { db, log, signedInUserId } = needs
  if (readAppMeta(db, doneKey)) return
  // IS also matches null, so with nobody signed in this takes just the songs without an owner.
  const ids = db
    .all<{ id: string }>(
      `SELECT id FROM songs WHERE deleted_at IS NULL AND artist = '' AND length(chordpro_text) > 0
         AND (owner_id IS NULL OR owner_id IS ?)`,
      signedInUserId.peek() ?? null,
    )
    .map(({ id }) => id)

  let healed = 0
  await writeInSlices(needs, ids, (id) => {
    const song = selectSongById(db, id)
    // The song may have gone or got an artist since the ids were read.
    if (!song || song.artist) return
    const artist = firstPresentDirectiveValue(readHeaderDirectives(song.chordproText ?? ''), artistNames)
    if (!artist || !updateSongRow(needs, id, { artist }, { touch: false, origin: 'system' })) return
    oweChange(needs, song)
    healed++
  })
  // Songs whose text names no artist do not count as healed, so they do not keep the sweep going.
  // After a run that healed some, the next start looks once more.
  if (healed) log.logBasic('artist_heal', `directive heal sweep rewrote ${healed} song(s)`)
  else writeAppMeta(db, doneKey, '1')
}
