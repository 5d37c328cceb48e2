/*
 * Offers pages the operations on other people, the live list of connections and the inbox. The
 * code behind the operations is imported with the first call, or when the inbox is watched while
 * somebody is signed in; `load` keeps the promise, so both ways share one instance. The operations
 * get `openInbox` and not the watch itself, because the watch starts later and changes with the
 * account.
 */
import { effect, type ReadonlySignal, signal } from '@preact/signals-core'
import { lateOperations } from '../../bridge/core/lateOperations.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { orderBy } from '../../l10n/model/textOrder.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import type { Connection } from '../model/connection.ts'
import type { Inbox } from '../model/incomingShare.ts'
import type { createPeopleOperations, PeopleNeeds } from './peopleOperations.ts'
import type { InboxWatch } from './watchInbox.ts'

type Loaded = ReturnType<typeof createPeopleOperations>
type Operations = Loaded['operations']

/** What pages can ask for, and where the log tells of its failures. */
const areas = {
  refreshConnections: 'direct_connect',
  refreshInbox: 'share_receive',
  createConnectCode: 'direct_connect',
  redeemConnectCode: 'direct_connect',
  sendShare: 'share_send',
  receiveShare: 'share_receive',
  declineShare: 'share_receive',
  blockUser: 'safety',
  unblockUser: 'safety',
  disconnect: 'safety',
  readBlockedAccounts: 'safety',
  fileAbuseReport: 'safety',
  hasAcceptedTerms: 'safety',
  acceptTerms: 'safety',
} satisfies Record<keyof Operations, string>

/**
 * The musicians whom the signed-in one is connected with, and what they send each other. Without an account nothing here
 * asks a server, and what would is not loaded.
 */
export function createPeople(needs: PeopleNeeds & { readonly appMessages: ReadonlySignal<Messages> }) {
  const { db, log, signedInUserId, appMessages, onClose } = needs
  let watch: InboxWatch | undefined
  const openInbox = () => watch

  let loading: Promise<Loaded> | undefined
  const load = (): Promise<Loaded> => {
    loading ??= import('./peopleOperations.ts').then(({ createPeopleOperations }) =>
      createPeopleOperations(needs, openInbox),
    )
    return loading
  }
  const call = async <Result>(name: keyof Operations, run: () => Promise<Result>): Promise<Result> => {
    try {
      // Without `await` a rejection would pass by the `catch`, and the log would not hear of it.
      return await run()
    } catch (error) {
      log.logEvent(areas[name], `${name} failed`, undefined, errorLogFields(error))
      throw error
    }
  }
  const operations = lateOperations(areas, async () => (await load()).operations, call)

  /** Returns how to end it. */
  const follow = (userId: string): (() => void) => {
    let isFollowed = true
    void load().then(({ watchInbox }) => {
      // The account may have changed or the page closed during the import. A watch begun then
      // would have nobody to stop it.
      if (isFollowed) watch = watchInbox(userId, (next) => (inbox.value = next))
    })
    return () => {
      isFollowed = false
      watch?.stop()
      watch = undefined
    }
  }
  let endWatch = () => {}
  const inbox = signal<Inbox | null>(null, {
    watched: () => {
      endWatch = effect(() => {
        // Reading the signal here runs the effect again for another account: the old watch is
        // ended first, then the inbox is emptied, so the shares of one account do not show under
        // the next.
        const userId = signedInUserId.value
        inbox.value = null
        return userId ? follow(userId) : undefined
      })
    },
    unwatched: () => endWatch(),
  })
  // `endWatch` is replaced whenever the inbox is watched anew, so it is looked up at closing and
  // not handed over now.
  onClose(() => endWatch())

  return {
    ...operations,

    connections: db.live(['artists'], () =>
      db
        .all<Connection>(
          `SELECT id, user_id AS userId, name, email FROM artists
           WHERE owner_id = ?1 AND user_id <> ?1 AND deleted_at IS NULL ORDER BY id`,
          signedInUserId.value ?? null,
        )
        .sort(orderBy('name', appMessages.value)),
    ),

    /** `null` until the server has answered. It is followed while a page is open. */
    inbox: inbox as ReadonlySignal<Inbox | null>,
  }
}
