import { signal } from '@preact/signals-core'
import type {
  CareOutcome,
  CatchUpQuestion,
  LeftChoice,
  LeftItems,
  LeftOutcome,
  LeftReason,
  RepairQuestion,
} from '../model/libraryCare.ts'
import type { SyncFailure } from '../model/syncStatus.ts'

const notYet = (): Promise<never> => Promise.reject(new Error('not built yet'))

/** What a musician decides when the libraries of her devices disagree. */
export function createLibraryCare() {
  return {
    prepareRepair: (): Promise<RepairQuestion | { readonly failure: SyncFailure }> => notYet(),
    repairLibrary: (_question: RepairQuestion): Promise<CareOutcome> => notYet(),
    catchUpQuestion: signal<CatchUpQuestion | null>(null),
    catchUp: (): Promise<CareOutcome> => notYet(),
    postponeCatchUp: (): void => {},
    checkAgainstServer: (): Promise<LeftItems | { readonly failure: SyncFailure }> => notYet(),
    leftItems: signal<LeftItems | null>(null),
    settleLeftItems: (_reason: LeftReason, _choice: LeftChoice): Promise<LeftOutcome> => notYet(),
  }
}
