import type { E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import { readRow, readRows } from '../../db/core/readRows.ts'
import { updateRow, upsertRow } from '../../db/core/writeRows.ts'
import { fromServerRow, type ServerRow } from '../../db/model/serverRow.ts'
import { bandSongs } from '../../db/model/tables/bandSongs.ts'
import { type OwedBandSong, owedBandSongs } from '../../db/model/tables/owedBandSongs.ts'
import { sharedSongs } from '../../db/model/tables/sharedSongs.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import { isSameBandSong, sharedFieldsOf } from '../../song/model/bandSongContent.ts'
import type { RemoteRow, SyncServer, WriteOutcome } from '../../sync/core/syncServer.ts'
import { whenWhole } from '../../sync/core/whenWhole.ts'
import { pickShared } from '../model/bandSongMarks.ts'
import { closePayload, openPayload, payloadStartOf } from './bandPayload.ts'
import {
  carryEditedCopy,
  endSharing,
  forget,
  type MeetingNeeds,
  type Message,
  meetSong,
  readOwnVersion,
} from './meetSong.ts'

type Server = Pick<SyncServer, 'readRows' | 'insertRows' | 'changeRows'>

export interface Sending {
  readonly server: Server
  readonly userId: string
  /** Aborted when the account changes or the core closes. */
  readonly signal: AbortSignal
}

const songsAtOnce = 100

/** Somebody else may write the same song at the same time. The rest waits for the next time. */
const mostRounds = 3

/** So often the server says no before a musician has to hear of it: a new role may not have arrived there. */
const mostRefusals = 5

/** A message with its payload closed. */
type Closed = Message & { readonly fields: ServerRow }

/** Tells bands what changed in their songs. What cannot be sent now stays owed. */
export async function sendOwedSongs(needs: MeetingNeeds, sending: Sending): Promise<void> {
  const { db, log } = needs
  const owed = readRows(db, owedBandSongs, 'WHERE user_id = ? ORDER BY id', sending.userId)
  let open: readonly string[] = owed.map(({ id }) => id)
  for (let round = 0; open.length && round < mostRounds; round++) {
    const again: string[] = []
    for (let start = 0; start < open.length; start += songsAtOnce)
      again.push(...(await sendSome(needs, sending, open.slice(start, start + songsAtOnce))))
    open = again
  }
  if (!owed.length) return
  const left = db.get<{ count: number }>('SELECT count(*) AS count FROM owed_band_songs')!.count
  log.logBasic('band_songs', 'owed', { tried: owed.length, left })
}

/** Returns those that have to be compared again. */
async function sendSome(
  needs: MeetingNeeds,
  { server, signal }: Sending,
  ids: readonly string[],
): Promise<readonly string[]> {
  const { db } = needs
  const readOwed = () =>
    readRows(db, owedBandSongs, 'WHERE id IN (SELECT value FROM json_each(?))', JSON.stringify(ids))
  const keyrings = new Map<string, E2eeKeyring>()
  for (const bandId of new Set(readOwed().map((owed) => owed.bandId))) {
    const keyring = await needs.keyringOf(bandId)
    if (keyring) keyrings.set(bandId, keyring)
  }
  const songIds = [...new Set(readOwed().map(({ songId }) => songId))]
  const copies = await server.readRows('band_songs', 'song_id', songIds)
  const contents = new Map<RemoteRow, ServerRow | undefined>()
  await Promise.all(
    copies.map(async (copy) => {
      const keyring = keyrings.get(String(copy.band_id))
      if (keyring) contents.set(copy, await openPayload(keyring, String(copy.payload)))
    }),
  )

  const messages = await whenWhole(needs, { signal }, () =>
    readOwed().flatMap((owed) => {
      const remote = findCopy(copies, owed)
      // Without the band's key, nobody knows what would be lost.
      if (!keyrings.has(owed.bandId)) return []
      return meetSong(needs, owed, remote && { row: remote, content: contents.get(remote) }) ?? []
    }),
  )
  const closed = await Promise.all(
    messages.map(async (message): Promise<Closed> => {
      const { content, columns, owed } = message
      const payload = content && (await closePayload(keyrings.get(owed.bandId)!, content))
      return { ...message, fields: { ...columns, ...payload } }
    }),
  )
  const inserts = closed.filter(({ revision }) => revision === undefined)
  const changes = closed.filter(({ revision }) => revision !== undefined)
  const outcomes = [
    ...(inserts.length
      ? await server.insertRows(
          'band_songs',
          inserts.map(({ id, fields }) => ({ id, ...fields })),
          0,
        )
      : []),
    ...(changes.length
      ? await server.changeRows(
          'band_songs',
          changes.map(({ id, fields, revision }) => ({
            id,
            fields,
            changedAt: needs.clock.now(),
            expectedRevision: revision!,
          })),
        )
      : []),
  ]
  return whenWhole(needs, { signal }, () =>
    [...inserts, ...changes].flatMap((message, index) =>
      takeOutcome(needs, message, outcomes[index]!) === 'again' ? message.owed.id : [],
    ),
  )
}

/** The one that counts; else the last one that was taken out. */
function findCopy(copies: readonly RemoteRow[], { bandId, songId }: OwedBandSong): RemoteRow | undefined {
  const found = copies.filter((copy) => copy.band_id === bandId && copy.song_id === songId)
  return (
    found.find((copy) => copy.deleted_at === null) ?? found.toSorted((a, b) => b.sync_rev - a.sync_rev)[0]
  )
}

function takeOutcome(
  needs: MeetingNeeds,
  message: Closed,
  { outcome, code }: WriteOutcome,
): 'again' | undefined {
  const { db } = needs
  const { owed } = message
  // The song itself may have arrived meanwhile.
  carryEditedCopy(needs, owed)
  if (outcome === 'inserted' || outcome === 'written') return void settle(needs, message)
  if (outcome !== 'refused' || code === '23505') return 'again'
  // The server has not heard of the band yet.
  if (code === '23503') return undefined
  const refusals = owed.refusals + 1
  if (refusals < mostRefusals) updateRow(db, owedBandSongs, owed.id, { refusals })
  else {
    const songTitle = String(message.content?.title ?? '')
    endSharing(needs, owed)
    db.afterCommit(() => needs.tell({ kind: 'bandRefused', songTitle }))
  }
  return undefined
}

/** What was written here meanwhile is a change of its own. */
function settle({ db, clock }: MeetingNeeds, { owed, id, content, fields }: Closed): void {
  const { songId, bandId, userId } = owed
  const now = readRow(db, owedBandSongs, 'WHERE id = ?', owed.id)
  const updatedAt = unixSeconds(clock)
  // As the next sync will bring it.
  const row = { ...fromServerRow(bandSongs, fields), updatedAt, syncStatus: 'synced' }
  if (!content) {
    updateRow(db, bandSongs, id, row)
    if (now?.wish === owed.wish) forget(db, owed)
    return
  }
  const payload = String(fields.payload)
  upsertRow(db, bandSongs, { ...row, id, bandId, songId, payload })
  const sent = pickShared(content)
  const own = readOwnVersion(db, songId, userId)
  // A copy that was taken out of the band meanwhile must not come back.
  if (!own && now?.wish === 'unshare') return
  const shown = own && !own.song ? own.content : sent
  const isLatest = !own || isSameBandSong(own.content, sent)
  upsertRow(db, sharedSongs, {
    ...sharedFieldsOf(shown),
    id: songId,
    bandId,
    payloadStart: payloadStartOf(payload),
    standing: !own || own.song ? 'agreed' : isLatest ? 'copy' : 'edited',
    disagreesSince: null,
    updatedAt,
  })
  if (now?.wish !== owed.wish) return
  if (isLatest) forget(db, owed)
  else updateRow(db, owedBandSongs, owed.id, { base: JSON.stringify(sent), sent: null, refusals: 0 })
}
