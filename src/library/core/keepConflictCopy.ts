/*
 * Stores an unmerged text as a new song that takes artist, album, key, tempo and capo from the
 * song it belongs to. freeTitle finds a title that no row has yet, which then goes into both the
 * row and the header of the text.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { insertSongRow } from '../../db/core/songRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import { languageTag } from '../../l10n/model/locales.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { Log } from '../../log/core/log.ts'
import { findShownSongAnyState, type ShownSongNeeds } from '../../song/core/shownSongs.ts'
import { writeSongHeaderDirectives } from '../../song/model/writeSongHeaderDirectives.ts'

interface Needs extends SyncedWriteNeeds, ShownSongNeeds {
  readonly log: Pick<Log, 'logEventUngated'>
  readonly appMessages: ReadonlySignal<Messages>
}

/**
 * Keeps a text that could not be merged as a song of its own, so that nothing a musician wrote is lost. Returns the
 * new song.
 */
export function keepConflictCopy(
  needs: Needs,
  songId: string,
  text: string,
): { readonly id: string; readonly title: string } {
  const { db, clock, random } = needs
  // The song may be gone by now. The text is kept all the same, with empty facts.
  const source = findShownSongAnyState(needs, songId)
  const messages = needs.appMessages.peek()
  const id = random.uuid()
  // The search for a free title and the insert share one transaction, so no other write can take
  // the title between them.
  return db.transaction(() => {
    const title = freeTitle(needs, messages, source?.title ?? '')
    const now = unixSeconds(clock)
    insertSongRow(needs, {
      id,
      title,
      createdAt: now,
      updatedAt: now,
      artist: source?.artist ?? '',
      album: source?.album ?? null,
      songKey: source?.songKey ?? null,
      tempo: source?.tempo ?? null,
      capo: source?.capo ?? null,
      // The text names the copy, or the next edit would give it the old title back.
      chordproText: writeSongHeaderDirectives(text, { title }),
    })
    needs.log.logEventUngated('song', 'conflict copy kept', undefined, { song_id: songId, copy_id: id })
    return { id, title }
  })
}

function freeTitle({ db, clock }: Needs, t: Messages, title: string): string {
  const time = new Intl.DateTimeFormat(languageTag(t.locale), {
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: '2-digit',
  }).format(clock.now())
  // Asks about all rows, so a title held by a song in the archive or the trash counts as taken
  // too.
  const isSongTitleTaken = (name: string) => db.get('SELECT 1 FROM songs WHERE title = ?', name) !== undefined
  // The time goes down to the minute, so a second conflict of one song within that minute gets the
  // same name. The loop then counts from 2, as in "Tide (… · 2 conflict copy)".
  let free = t('{title} ({time} conflict copy)', { title, time })
  for (let number = 2; isSongTitleTaken(free); number++)
    free = t('{title} ({time} · {number} conflict copy)', { title, time, number }).trim()
  return free
}
