import type { SupabaseClient } from '@supabase/supabase-js'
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
  const { clock, log, client } = needs
  let isWatched = true
  let shares: readonly IncomingShare[] = []
  let isWanted = false
  let reading: Promise<void> | undefined
  let forgetNextTry = () => {}
  let leaveChannel = () => {}

  const read = async (): Promise<void> => {
    let problem: Inbox['problem'] = null
    forgetNextTry()
    try {
      shares = await listIncomingShares(needs)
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

  const listen = async (): Promise<void> => {
    const server = await client()
    if (!isWatched) return
    const filter = `recipient_id=eq.${userId}`
    const channel = server
      .channel(`shares:recipient:${userId}`)
      .on('postgres_changes', { event: '*', schema: 'public', table: 'shares', filter }, refresh)
      // What came while the channel was away, it does not repeat.
      .subscribe((status) => {
        if (status === 'SUBSCRIBED') void refresh()
        // The server has moved, and took its client along.
        if (status === 'CLOSED' && isWatched) listenLater()
      })
    leaveChannel = () => void server.removeChannel(channel)
  }
  const listenLater = () => {
    leaveChannel = clock.after(nextTry, startListening)
  }
  const startListening = () => void listen().catch(() => isWatched && listenLater())
  void refresh()
  startListening()

  return {
    refresh,
    stop: (): void => {
      isWatched = false
      forgetNextTry()
      leaveChannel()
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
