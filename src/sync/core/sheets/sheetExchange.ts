import { effect, type ReadonlySignal, signal } from '@preact/signals-core'
import type { SupabaseClient } from '@supabase/supabase-js'
import type { E2eeKeyring } from '../../../account/core/e2eeKeyring.ts'
import { classifyErrorKind } from '../../../log/model/errorKind.ts'
import type { AttachmentDownloadOutcome } from '../../../sheet/model/attachmentOutcomes.ts'
import type { Lifetime } from '../../../state/core/lifetime.ts'
import { readServerSheet } from './changeServerSheet.ts'
import { downloadSheet } from './downloadSheet.ts'
import { recordDownloadFailure } from './downloadState.ts'
import { type DescribedSheet, describedSheet, type SheetNeeds, type SheetSession } from './sheetSession.ts'
import { isInCloud, uploadSheet } from './uploadSheet.ts'

interface Needs extends SheetNeeds, Pick<Lifetime, 'onClose'> {
  readonly signedInUserId: ReadonlySignal<string | undefined>
  readonly keyring: ReadonlySignal<E2eeKeyring | undefined>
  readonly ensureBackendClient: () => Promise<SupabaseClient>
  /** The file that the song names is not wanted here: the musician keeps another one, or is asked which. */
  readonly keepsOwnSheet: (songId: string, sha256: string) => boolean
}

export interface SheetDirections {
  readonly sends: boolean
  readonly receives: boolean
}

/** A sheet that came from another device; a screen that shows its song opens it anew. */
export interface ArrivedSheet {
  readonly songId: string
  readonly serial: number
}

// The inner question is answered by an index, without the texts of all songs.
const ownSheets = `
  SELECT id FROM songs
  WHERE id IN (SELECT id FROM songs WHERE song_content_kind = 'sheet' AND deleted_at IS NULL)
    AND COALESCE(owner_id, ?1) = ?1`

const isWaiting = 'SELECT 1 FROM attachment_download_state WHERE song_id = ?'

/**
 * Brings the files of sheets to the other devices of an account, encrypted, and theirs to this one. It works beside the
 * sync of the songs, which never waits for a file.
 */
export function createSheetExchange(needs: Needs) {
  const { db, files, log, signedInUserId, keyring, ensureBackendClient, onClose } = needs
  const arrivedSheet = signal<ArrivedSheet>()
  /** What needs no other look in this run, until the song changes. */
  const settled = new Set<string>()
  const fetching = new Map<string, Promise<AttachmentDownloadOutcome>>()
  let running: Promise<void> | undefined
  let following: Promise<void> | undefined

  onClose(
    db.onChange('songs', (ids) => {
      if (ids === 'any') settled.clear()
      else for (const id of ids) settled.delete(id)
    }),
  )
  // What one account had under way must not end up with the next.
  let ofAccount = new AbortController()
  onClose(
    effect(() => {
      void [signedInUserId.value, keyring.value]
      settled.clear()
      ofAccount = new AbortController()
      const mine = ofAccount
      return () => mine.abort()
    }),
  )

  const tellSheetArrived = (songId: string): void => {
    arrivedSheet.value = { songId, serial: (arrivedSheet.peek()?.serial ?? 0) + 1 }
  }

  const openSession = async (asked?: AbortSignal): Promise<SheetSession | undefined> => {
    const [userId, key, { signal: own }] = [signedInUserId.peek(), keyring.peek(), ofAccount]
    if (!userId || !key) return undefined
    const client = await ensureBackendClient()
    return { userId, keyring: key, client, signal: asked ? AbortSignal.any([own, asked]) : own }
  }

  const download = async (
    session: SheetSession,
    songId: string,
    isWanted: boolean,
  ): Promise<AttachmentDownloadOutcome> => {
    let described = describedSheet(needs, songId)
    if (!described) return 'skipped'
    if (isWanted && !described.sheet.remote) described = await lookForReference(session, songId, described)
    const outcome = await downloadSheet(needs, session, songId, described)
    if (outcome === 'downloaded') tellSheetArrived(songId)
    return outcome
  }
  /** Its device may have sent it since the last sync. */
  const lookForReference = async (session: SheetSession, songId: string, described: DescribedSheet) => {
    const known = await readServerSheet(session, songId)
    return known?.sha256 === described.sheet.sha256 ? { ...described, sheet: known } : described
  }
  const fetchOnce = (
    session: SheetSession,
    songId: string,
    isWanted = false,
  ): Promise<AttachmentDownloadOutcome> => {
    const begun =
      fetching.get(songId) ?? download(session, songId, isWanted).finally(() => fetching.delete(songId))
    fetching.set(songId, begun)
    return begun
  }

  /** Returns what was done, if anything. */
  const settle = async (session: SheetSession, songId: string, { sends, receives }: SheetDirections) => {
    const described = describedSheet(needs, songId)
    if (!described) return undefined
    const isHere = (await files.support.entry(described.path))?.size === described.sheet.bytes
    const isWanted = !needs.keepsOwnSheet(songId, described.sheet.sha256)
    if (receives && isWanted && (!isHere || db.get(isWaiting, songId))) {
      const outcome = await fetchOnce(session, songId)
      if (outcome !== 'skipped') return outcome
    }
    if (!sends || isInCloud(session, songId, described.sheet.remote)) return undefined
    const outcome = await uploadSheet(needs, session, songId, described)
    if (outcome === 'skipped') settled.delete(songId)
    return outcome
  }

  const exchange = async (directions: SheetDirections, asked?: AbortSignal): Promise<void> => {
    const session = await openSession(asked)
    if (!session) return
    const done: Record<string, number> = {}
    for (const { id } of db.all<{ id: string }>(ownSheets, session.userId)) {
      if (session.signal.aborted) break
      if (settled.has(id)) continue
      // Before the look at it: what changes meanwhile gets another one.
      settled.add(id)
      try {
        const outcome = await settle(session, id, directions)
        if (outcome) done[outcome] = (done[outcome] ?? 0) + 1
      } catch (error) {
        settled.delete(id)
        if (session.signal.aborted) break
        done.failed = (done.failed ?? 0) + 1
        log.logBasic('attachment', 'sheet exchange failed', { kind: classifyErrorKind(error) })
        // Without a network every other one would fail too.
        if (isWithoutAnswer(error)) break
      }
    }
    if (Object.keys(done).length > 0) log.logBasic('attachment', 'sheets exchanged', done)
  }

  const exchangeSheets = (directions: SheetDirections, asked?: AbortSignal): Promise<void> => {
    if (running) {
      // What has come since it began may not be on its list.
      following ??= running.then(() => {
        following = undefined
        return exchangeSheets(directions, asked)
      })
      return following
    }
    running = exchange(directions, asked).finally(() => {
      running = undefined
    })
    return running
  }

  return {
    /** For the end of each sync, which does not wait for it. One runs at a time. */
    exchangeSheets,

    /** For one that came by another way than through the cloud. */
    tellSheetArrived,

    offered: {
      /** The latest one that was fetched. */
      arrivedSheet: arrivedSheet as ReadonlySignal<ArrivedSheet | undefined>,

      /** For the sheet that somebody wants to see now: it waits for no other. */
      fetchSheet: async (songId: string): Promise<AttachmentDownloadOutcome> => {
        try {
          const session = await openSession()
          return session ? await fetchOnce(session, songId, true) : 'noCryptoKey'
        } catch (error) {
          recordDownloadFailure(needs, songId, String(error))
          log.logBasic('attachment', 'sheet not fetched', { kind: classifyErrorKind(error) })
          return 'failed'
        }
      },
    },
  }
}

const isWithoutAnswer = (error: unknown): boolean => (error as { status?: number }).status === undefined
