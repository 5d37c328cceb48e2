import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import {
  type SyncDirection,
  storedSyncDirection,
  syncDirectionOf,
} from '../../account/model/syncDirection.ts'
import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'

interface Needs {
  readonly db: Db
  readonly signedInUserId: ReadonlySignal<string | undefined>
}

/**
 * Who only receives shows what another device of the account sends. Without such a device it sends all the same: then it
 * is "paused". So it is at first, until all that was changed here before has been sent.
 */
export type ReceiveOnlyEffect = 'active' | 'paused'

/** Which way changes go between this library and the account. */
export function createSyncDirection({ db, signedInUserId }: Needs) {
  const direction = signal(syncDirectionOf(readAppMeta(db, 'sync_direction')) ?? 'bidirectional')
  const changed = signal(0)
  const effect = computed((): ReceiveOnlyEffect => {
    void changed.value
    const userId = signedInUserId.value
    return userId && readAppMeta(db, `receive_only_effect:${userId}`) === 'active' ? 'active' : 'paused'
  })
  return {
    direction: direction as ReadonlySignal<SyncDirection>,
    /** What is changed here stays here, and goes back to the state of the server. */
    receivesOnly: computed(() => direction.value === 'receiveOnly' && effect.value === 'active'),
    /** Whether somebody has chosen it. */
    isChosen: (): boolean => readAppMeta(db, 'sync_direction') !== undefined,

    setDirection: (next: SyncDirection): void => {
      db.transaction(() => {
        writeAppMeta(db, 'sync_direction', storedSyncDirection(next))
        const userId = signedInUserId.peek()
        if (next !== direction.peek() && userId) writeAppMeta(db, `receive_only_effect:${userId}`, 'paused')
      })
      direction.value = next
      changed.value++
    },
    setEffect: (userId: string, next: ReceiveOnlyEffect): void => {
      writeAppMeta(db, `receive_only_effect:${userId}`, next)
      changed.value++
    },
  }
}

export type SyncDirections = ReturnType<typeof createSyncDirection>
