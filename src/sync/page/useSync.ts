/*
 * Pairs the context that provides the sync actions with its hook.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { SyncActions } from './createSyncActions.ts'

export const [SyncContext, useSync] = createPart<SyncActions>('sync')
