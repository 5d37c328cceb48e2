import { effect, type ReadonlySignal, signal } from '@preact/signals-core'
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
export function createPeople(needs: PeopleNeeds) {
  const { db, log, signedInUserId, onClose } = needs
  let watch: InboxWatch | undefined
  const openInbox = () => watch

  let loading: Promise<Loaded> | undefined
  const load = (): Promise<Loaded> => {
    loading ??= import('./peopleOperations.ts').then(({ createPeopleOperations }) =>
      createPeopleOperations(needs, openInbox),
    )
    return loading
  }
  const operation =
    <Name extends keyof Operations>(name: Name) =>
    async (...input: Parameters<Operations[Name]>): Promise<Awaited<ReturnType<Operations[Name]>>> => {
      try {
        const { operations } = await load()
        const run = operations[name] as (...input: unknown[]) => ReturnType<Operations[Name]>
        return await run(...input)
      } catch (error) {
        log.logEvent(areas[name], `${name} failed`, undefined, errorLogFields(error))
        throw error
      }
    }
  const operations = Object.fromEntries(
    Object.keys(areas).map((name) => [name, operation(name as keyof Operations)]),
  ) as { readonly [Name in keyof Operations]: ReturnType<typeof operation<Name>> }

  /** Returns how to end it. */
  const follow = (userId: string): (() => void) => {
    let isFollowed = true
    void load().then(({ watchInbox }) => {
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
        const userId = signedInUserId.value
        inbox.value = null
        return userId ? follow(userId) : undefined
      })
    },
    unwatched: () => endWatch(),
  })
  onClose(() => endWatch())

  return {
    ...operations,

    connections: db.live(['artists'], () =>
      db.all<Connection>(
        `SELECT id, user_id AS userId, name, email FROM artists
         WHERE owner_id = ?1 AND user_id <> ?1 AND deleted_at IS NULL ORDER BY name COLLATE NOCASE, id`,
        signedInUserId.value ?? null,
      ),
    ),

    /** `null` until the server has answered. It is followed while a page is open. */
    inbox: inbox as ReadonlySignal<Inbox | null>,
  }
}
