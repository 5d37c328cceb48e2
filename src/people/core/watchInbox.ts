import type { SupabaseClient } from '@supabase/supabase-js'
import { followTables } from '../../account/core/followTables.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import { type Inbox, type IncomingShare, parseShareInboxItem } from '../model/incomingShare.ts'
import { isPassing, SharingError } from '../model/sharingError.ts'
import { callFunction } from './callFunction.ts'

export interface InboxNeeds {
  readonly clock: Pick<Clock, 'after'>
  readonly log: Pick<Log, 'logBasic'>
  readonly client: () => Promise<SupabaseClient>
}

export type InboxWatch = ReturnType<typeof watchInbox>

const nextTry = 30_000

/** Calls `show` with what waits for an account, and again whenever that changes. */
export function watchInbox(needs: InboxNeeds, userId: string, show: (inbox: Inbox) => void) {
  const { clock, log } = needs
  let isWatched = true
  let shares: readonly IncomingShare[] = []
  /** Taken or declined: an answer that is on its way may still name them. */
  const settled = new Set<string>()
  let isWanted = false
  let reading: Promise<void> | undefined
  let forgetNextTry = () => {}

  const read = async (): Promise<void> => {
    let problem: Inbox['problem'] = null
    forgetNextTry()
    try {
      shares = (await listIncomingShares(needs)).filter(({ id }) => !settled.has(id))
    } catch (error) {
      problem = isPassing(error) ? 'unreached' : 'failed'
      log.logBasic('share_receive', 'inbox not read', { code: codeOf(error) })
    }
    if (!isWatched) return
    if (problem) forgetNextTry = clock.after(nextTry, refresh)
    show({ shares, problem })
  }

  /** One question at a time. What changes meanwhile is asked for once more, however often it changes. */
  const refresh = (): Promise<void> => {
    isWanted = true
    reading ??= (async () => {
      while (isWanted && isWatched) {
        isWanted = false
        await read()
      }
    })().finally(() => {
      reading = undefined
    })
    return reading
  }

  void refresh()
  const unfollow = followTables(
    needs,
    { channel: `shares:recipient:${userId}`, tables: ['shares'], filter: `recipient_id=eq.${userId}` },
    () => void refresh(),
  )

  return {
    refresh,
    /** They go at once, whatever the network does. */
    settle: (isSettled: (share: IncomingShare) => boolean): void => {
      for (const share of shares) if (isSettled(share)) settled.add(share.id)
      shares = shares.filter(({ id }) => !settled.has(id))
      show({ shares, problem: null })
      void refresh()
    },
    stop: (): void => {
      isWatched = false
      forgetNextTry()
      unfollow()
    },
  }
}

/** One line that cannot be read keeps none of the others away. */
async function listIncomingShares({ client, log }: InboxNeeds): Promise<readonly IncomingShare[]> {
  const { items } = await callFunction(await client(), 'share-transfer', { action: 'list_incoming' })
  const listed = Array.isArray(items) ? items : []
  const shares = listed.flatMap((item) => parseShareInboxItem(item) ?? [])
  const unreadable = listed.length - shares.length
  if (unreadable) log.logBasic('share_receive', 'unreadable shares left out', { count: unreadable })
  return shares
}

const codeOf = (error: unknown) => (error instanceof SharingError ? error.code : 'unknown')
