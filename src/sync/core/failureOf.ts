import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { SyncFailure } from '../model/syncStatus.ts'
import { SyncServerError } from './syncServer.ts'

const ofTheWay = ['socket', 'timeout', 'network', 'ssl']

/** What the musician hears when a cycle was cut short. */
export function failureOf(error: unknown): SyncFailure {
  if (!(error instanceof SyncServerError))
    return ofTheWay.includes(classifyErrorKind(error)) ? 'offline' : 'failed'
  return error.failure === 'refused' ? 'failed' : error.failure
}
