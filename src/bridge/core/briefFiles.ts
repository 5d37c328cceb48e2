import type { Clock } from '../../platform/clock.ts'
import type { Files } from '../../platform/files.ts'
import type { Random } from '../../platform/random.ts'
import type { Transfers } from './transfers.ts'

export interface BriefFilesNeeds {
  readonly files: Pick<Files, 'support'>
  readonly random: Pick<Random, 'uuid'>
  readonly clock: Pick<Clock, 'after'>
  readonly transfers: Pick<Transfers, 'offer' | 'withdraw'>
}

/** For what is saved or printed: its dialog may stay open for a while, and a printer may be slow. */
export const oneHour = 60 * 60_000

/** Offers to pages what was made for them and is not kept. The folder belongs to the feature that names it. */
export function createBriefFiles(needs: BriefFilesNeeds, folder: string) {
  const { random, clock, transfers } = needs
  const { support } = needs.files
  // What the last run left behind.
  support.blocking.remove(folder)

  /** Returns the address; after so many milliseconds nothing is there any more. */
  return async (content: Uint8Array, type: string, keptFor = 60_000): Promise<string> => {
    const path = `${folder}/${random.uuid()}`
    await support.write(path, content)
    const address = transfers.offer({ location: support.locate(path), type })
    clock.after(keptFor, () => {
      transfers.withdraw(address)
      support.blocking.remove(path)
    })
    return address
  }
}
