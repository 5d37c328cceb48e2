import type { E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import { selectSongByIdAnyState } from '../../db/core/songRows.ts'
import { updateRow } from '../../db/core/writeRows.ts'
import { fromServerRow, toServerRow } from '../../db/model/serverRow.ts'
import { type Song, songs } from '../../db/model/tables/songs.ts'
import type { SyncChangeLog } from '../../db/model/tables/syncChangeLogs.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import { saveSongEdits } from '../../song/core/saveSongEdits.ts'
import { findShownSongAnyState } from '../../song/core/shownSongs.ts'
import { decideTextMerge } from '../../song/model/mergeSongTexts.ts'
import {
  planSongFieldsFromChordPro,
  type SongTextFields,
} from '../../song/model/planSongFieldsFromChordPro.ts'
import { insertMissing } from './insertMissing.ts'
import { keepTextAside } from './keepTextAside.ts'
import { openRemoteRow } from './openRemoteRow.ts'
import { closeColumns } from './outboundRows.ts'
import type { Push } from './push.ts'
import { noteOwnRevision } from './readRevisions.ts'
import { newestEntry } from './serverTimes.ts'
import type { RemoteRow, RowChange, ServerRow } from './syncServer.ts'
import { dropFields, noteSentText, songsWithEditedText, textBasesOf, textEditsOf } from './textEdits.ts'
import { markOfText, textMarksOf, withTextMark } from './textMarks.ts'
import { whenWhole } from './whenWhole.ts'

const songsAtOnce = 50

/** Somebody else may write the same song at the same time. The rest waits for the next cycle. */
const mostRounds = 3

/** What goes with a text: when the song was last worked on. */
const columnsWithText = new Set(['chordpro_text', 'content_modified_at'])

/**
 * Lets the texts that were edited here meet those on the server. A text is written only over the one that it was
 * compared with, whatever the clocks say.
 */
export async function pushTexts(push: Push): Promise<void> {
  const { needs } = push
  let after = ''
  for (;;) {
    const ids = songsWithEditedText(needs.db, after, songsAtOnce)
    if (!ids.length) return
    after = ids.at(-1)!
    let open = ids
    for (let round = 0; open.length && round < mostRounds; round++) open = await meetTexts(push, open)
  }
}

interface SentText {
  readonly change: RowChange
  /** What is edited later is a change of its own. */
  readonly newest: number
}

/** Returns the songs whose texts have to be compared again. */
async function meetTexts(push: Push, ids: readonly string[]): Promise<readonly string[]> {
  const { needs, cycle } = push
  const { keyring } = cycle
  if (!keyring) return []
  const remote = await cycle.server.readRows('songs', 'id', ids)
  const found = new Set(remote.map(({ id }) => id))
  await insertMissing(
    push,
    songs,
    ids.filter((id) => !found.has(id)),
  )
  const opened = await Promise.all(remote.map((row) => openRemoteRow(keyring, 'songs', row)))
  const again: string[] = []
  const sent: SentText[] = []
  for (const { row, isUnreadable } of opened) {
    // Another key has closed it: nobody can say what would be overwritten.
    if (isUnreadable) continue
    try {
      const meeting = await whenWhole(needs, cycle, () => meetText(push, keyring, row))
      if (meeting === 'again') again.push(row.id)
      else if (meeting) sent.push(meeting)
    } catch (error) {
      cycle.signal.throwIfAborted()
      // Without a copy the edit waits: neither what others wrote nor what was written here may be lost.
      needs.log.logEventUngated('sync', 'songs push: the text could not be merged and waits', undefined, {
        song_id: row.id,
        kind: classifyErrorKind(error),
      })
    }
  }
  if (!sent.length) return again

  const changes = await Promise.all(
    sent.map(async ({ change }) => ({
      ...change,
      fields: await closeColumns(cycle.keyring, 'songs', change.fields),
    })),
  )
  const outcomes = await cycle.server.changeRows('songs', changes)
  await whenWhole(needs, cycle, () => {
    for (const [index, answer] of outcomes.entries()) {
      const { id, outcome } = answer
      noteOwnRevision(needs.db, cycle, 'songs', answer)
      const { change, newest } = sent[index]!
      if (outcome === 'written') settleText(push, id, newest, change.changedAt)
      else if (outcome === 'newer') again.push(id)
      else if (outcome !== 'missing') for (const edit of textEditsOf(needs.db, id)) push.refuse(edit, answer)
    }
  })
  return again
}

function meetText(push: Push, keyring: E2eeKeyring, remote: RemoteRow): SentText | 'again' | undefined {
  const { needs, timeOf } = push
  const { db } = needs
  const { id, chordpro_text: theirs } = remote as RemoteRow & { readonly chordpro_text: string | null }
  const edits = textEditsOf(db, id)
  const song = selectSongByIdAnyState(db, id)
  if (!song || !edits.length) return undefined
  const ours = song.chordproText
  const newest = newestEntry(db)
  if (ours === theirs) {
    const { contentModifiedAt, updatedAt } = fromServerRow(songs, remote) as Song
    updateRow(db, songs, id, { contentModifiedAt, updatedAt })
    settleText(push, id, newest)
    return undefined
  }

  const marks = textMarksOf(remote)
  const decision = decideTextMerge(commonText(keyring, textBasesOf(edits), marks), ours, theirs)
  if (decision.verdict === 'push') {
    noteSentText(db, edits, ours)
    const fields: ServerRow = {
      ...Object.fromEntries(
        Object.entries(toServerRow(songs, song)).filter(([column]) => columnsWithText.has(column)),
      ),
      text_marks: withTextMark(marks, markOfText(keyring, ours)),
    }
    const changedAt = timeOf(edits.at(-1)!)
    return { change: { id, fields, changedAt, expectedRevision: remote.sync_rev }, newest }
  }

  if (decision.verdict === 'conflictCopy') keepTextAside(needs, song, ours ?? '')
  const said = takeOver(push, remote, edits, song)
  if (decision.verdict !== 'merge') return undefined
  const taken = findShownSongAnyState(needs, id)!
  const { changes } = planFields(push, taken, decision.text)
  // What follows from the server's text is sent by whoever wrote that, and may be replaced already.
  const own = Object.entries(changes).filter(
    ([field, value]) => field === 'chordproText' || value !== said[field as keyof SongTextFields],
  )
  if (own.length) saveSongEdits(needs, taken, Object.fromEntries(own))
  needs.log.logEvent('sync', 'songs push: text moved on the server — field directives merged', undefined, {
    song_id: id,
  })
  return 'again'
}

/** The last text that both sides have held: the newest of the own ones that had arrived. */
function commonText(
  keyring: E2eeKeyring,
  bases: readonly (string | null)[] = [],
  marks: readonly string[],
): string | null {
  const arrived = bases.findLastIndex((text) => marks.includes(markOfText(keyring, text)))
  return bases[Math.max(0, arrived)] ?? null
}

const planFields = ({ needs }: Push, song: Song, text: string) =>
  planSongFieldsFromChordPro(song, text, needs.uiPreferences.peek().autoRemoveFieldDirectives)

/**
 * The song holds the server's text from now on, and the columns that follow from it. Its other columns have their own
 * edits, and so has what it says of itself already: the text may come from here. Returns what the text says of the song.
 */
function takeOver(
  push: Push,
  remote: RemoteRow,
  edits: readonly SyncChangeLog[],
  song: Song,
): Partial<SongTextFields> {
  const { db } = push.needs
  const theirs = fromServerRow(songs, remote) as Song
  const { fullChanges } = planFields(push, theirs, theirs.chordproText ?? '')
  const said = Object.entries(fullChanges).flatMap(([field, value]) =>
    value === null || value === song[field as keyof SongTextFields] ? [] : [field],
  )
  const taken = songs.columns.filter(({ field }) => field === 'chordproText' || said.includes(field))
  const done = dropFields(db, edits, new Set(taken.map(({ name }) => name)))
  push.settle('songs', done, [remote.id])
  updateRow(
    db,
    songs,
    remote.id,
    Object.fromEntries(taken.map(({ field }) => [field, theirs[field as keyof Song]])),
  )
  return fullChanges
}

/** The server has the text, so the edits until then have only other columns left to send. */
function settleText({ needs, settle }: Push, id: string, newest: number, time?: number): void {
  const { db } = needs
  const edits = textEditsOf(db, id).filter((edit) => edit.id <= newest)
  settle('songs', dropFields(db, edits, columnsWithText), [id], { time, newest })
}
