import { selectSongByIdAnyState } from '../../db/core/songRows.ts'
import { updateRow } from '../../db/core/writeRows.ts'
import { fromServerRow } from '../../db/model/serverRow.ts'
import { type Song, songs } from '../../db/model/tables/songs.ts'
import type { SyncChangeLog } from '../../db/model/tables/syncChangeLogs.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import { saveSongEdits } from '../../song/core/saveSongEdits.ts'
import { decideTextMerge } from '../../song/model/mergeSongTexts.ts'
import { planSongFieldsFromChordPro } from '../../song/model/planSongFieldsFromChordPro.ts'
import { openRemoteRow } from './openRemoteRow.ts'
import { closeColumns } from './outboundRows.ts'
import type { Push } from './push.ts'
import { newestEntry } from './serverTimes.ts'
import type { RemoteRow, RowChange, ServerRow } from './syncServer.ts'
import { dropFields, noteSentText, songsWithEditedText, textBasesOf, textEditsOf } from './textEdits.ts'
import { whenWhole } from './whenWhole.ts'

const songsAtOnce = 50

/** Somebody else may write the same song at the same time. The rest waits for the next cycle. */
const mostRounds = 3

/** What follows from a song's text, and goes or stays with it. */
const fieldsOfText = [
  'chordproText',
  'title',
  'artist',
  'album',
  'songKey',
  'capo',
  'tempo',
  'contentModifiedAt',
] as const satisfies readonly (keyof Song)[]

const columnsOfText = new Set(
  songs.columns
    .filter(({ field }) => (fieldsOfText as readonly string[]).includes(field))
    .map(({ name }) => name),
)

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
  const remote = await cycle.server.readRows('songs', 'id', ids)
  const opened = await Promise.all(
    remote.map(async (row) =>
      cycle.keyring ? openRemoteRow(cycle.keyring, 'songs', row) : { row, isUnreadable: false },
    ),
  )
  const again: string[] = []
  const sent: SentText[] = []
  for (const { row, isUnreadable } of opened) {
    // Another key has closed it: nobody can say what would be overwritten.
    if (isUnreadable) continue
    const meeting = await whenWhole(needs, cycle, () => meetText(push, row))
    if (meeting === 'again') again.push(row.id)
    else if (meeting) sent.push(meeting)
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
    for (const [index, { id, outcome }] of outcomes.entries()) {
      const { change, newest } = sent[index]!
      if (outcome === 'written') settleText(push, id, newest, change.changedAt)
      else if (outcome === 'newer') again.push(id)
    }
  })
  return again
}

function meetText(push: Push, remote: RemoteRow): SentText | 'again' | undefined {
  const { needs, timeOf } = push
  const { db } = needs
  const { id, chordpro_text: theirs } = remote as RemoteRow & { readonly chordpro_text: string | null }
  const edits = textEditsOf(db, id)
  const song = selectSongByIdAnyState(db, id)
  if (!song || !edits.length) return undefined
  const ours = song.chordproText
  const newest = newestEntry(db)
  if (ours === theirs) {
    settleText(push, id, newest)
    return undefined
  }

  const bases = textBasesOf(edits)
  const decision = bases?.includes(theirs)
    ? ({ verdict: 'push' } as const)
    : decideTextMerge(bases?.[0] ?? null, ours, theirs)
  if (decision.verdict === 'push') {
    noteSentText(db, edits, ours)
    const fields: ServerRow = { chordpro_text: ours }
    const changedAt = timeOf(edits.at(-1)!)
    return { change: { id, fields, changedAt, expectedRevision: remote.sync_rev }, newest }
  }

  if (decision.verdict === 'conflictCopy' && !keepCopy(push, song)) return undefined
  takeOver(push, remote, edits)
  if (decision.verdict !== 'merge') return undefined
  const taken = selectSongByIdAnyState(db, id)!
  const plan = planSongFieldsFromChordPro(
    taken,
    decision.text,
    needs.uiPreferences.peek().autoRemoveFieldDirectives,
  )
  if (plan.needsWrite) saveSongEdits(needs, taken, plan.changes)
  needs.log.logEvent('sync', 'songs push: text moved on the server — field directives merged', undefined, {
    song_id: id,
  })
  return 'again'
}

/** Without it the edit waits: what others wrote must not be overwritten, and what was written here must not be lost. */
function keepCopy({ needs }: Push, song: Song): boolean {
  const { db, log, tell, keepConflictCopy } = needs
  try {
    const copy = keepConflictCopy(song.id, song.chordproText ?? '')
    const notice = { songId: song.id, songTitle: song.title, copyId: copy.id, copyTitle: copy.title }
    db.afterCommit(() => tell({ kind: 'conflictCopy', ...notice }))
    return true
  } catch (error) {
    log.logEventUngated('sync', 'songs push: text conflict, no copy kept — edit waits', undefined, {
      song_id: song.id,
      kind: classifyErrorKind(error),
    })
    return false
  }
}

/** The song holds the server's text from now on, with all that follows from it. */
function takeOver({ needs, settle }: Push, remote: RemoteRow, edits: readonly SyncChangeLog[]): void {
  const { db } = needs
  settle('songs', dropFields(db, edits, columnsOfText), [remote.id])
  const theirs = fromServerRow(songs, remote)
  updateRow(db, songs, remote.id, Object.fromEntries(fieldsOfText.map((field) => [field, theirs[field]])))
}

/** The server has the text, so the edits until then have only other columns left to send. */
function settleText({ needs, settle }: Push, id: string, newest: number, time?: number): void {
  const { db } = needs
  const edits = textEditsOf(db, id).filter((edit) => edit.id <= newest)
  settle('songs', dropFields(db, edits, new Set(['chordpro_text'])), [id], { time, newest })
}
