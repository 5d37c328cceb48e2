import type { JobMachine } from '../../platform/workers.ts'
import { copyWhole } from './copyWhole.ts'
import { checkDatabase } from './findDamage.ts'

/** Absolute paths. */
export interface CopyAndCheckJob {
  readonly from: string
  readonly to: string
}

/** Returns what is wrong with the copy, if anything. */
export function run({ from, to }: CopyAndCheckJob, { sqlite }: JobMachine): string | null {
  copyWhole(sqlite, from, to)
  return checkDatabase(sqlite, to, 'quick_check') ?? null
}
