/*
 * Plans what to fetch, then lets two workers draw from one queue until it is empty, and sums up
 * their outcomes. The workers share the byte counts, the devices found lost and the list of
 * outcomes; `strikes` comes from the caller and outlives the run. A file that fails becomes an
 * outcome and does not stop the others, whereas an error in planning rejects the whole run.
 */
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import { blobKey } from '../model/blobKind.ts'
import type { LanPeer } from '../model/lanPeer.ts'
import type { LanSyncProgress, LanSyncResult } from '../model/lanSyncRun.ts'
import { type LanSyncItem, type PlanNeeds, planLanSync } from './planLanSync.ts'
import { type ReceivedBlob, type ReceiveNeeds, receiveBlob } from './receiveBlob.ts'

export type RunNeeds = PlanNeeds &
  Omit<ReceiveNeeds, 'onLost' | 'isLost' | 'onBytes'> & {
    readonly clock: Pick<Clock, 'steady'>
    readonly log: Pick<Log, 'logBasic'>
    readonly recheck: (peer: LanPeer) => void
    /** How often each file has failed since it last came. */
    readonly strikes: Map<string, number>
  }

/** In milliseconds: nobody reads faster. */
const betweenSteps = 200

/** While one file is checked and written to the disk, the next one is on its way. */
const lanes = 2

const mostStrikes = 3

/** Fetches from other devices all that this one lacks. A run that nobody asked for leaves out what keeps failing. */
export async function runLanSync(
  needs: RunNeeds,
  peers: readonly LanPeer[],
  isAutomatic: boolean,
  tell: (progress: LanSyncProgress) => void,
): Promise<LanSyncResult> {
  const { clock, log, strikes } = needs
  const { items, skipped, failure } = await planLanSync(needs, peers)
  // With three strikes an automatic run leaves the file out; a run that was asked for tries it
  // regardless.
  const isGivenUp = ({ blob }: LanSyncItem) => isAutomatic && (strikes.get(blobKey(blob)) ?? 0) >= mostStrikes
  const wanted = items.filter((item) => !isGivenUp(item))
  const bytesTotal = wanted.reduce((sum, { blob }) => sum + blob.size, 0)
  const outcomes: ReceivedBlob[] = []
  const copied = () => outcomes.filter((outcome) => outcome === 'stored').length
  const lost = new Set<LanPeer>()
  const underWay = new Map<LanSyncItem, number>()
  let bytesDone = 0
  let currentFile: string | null = null
  let toldAt = -Infinity

  const tellProgress = () => {
    toldAt = clock.steady()
    // A file never adds more than its size: 160 bytes counted for a file of 100 add 100.
    const partly = underWay.entries().reduce((sum, [{ blob }, bytes]) => sum + Math.min(bytes, blob.size), 0)
    tell({
      ...{ copied: copied(), total: wanted.length },
      ...{ bytesDone: bytesDone + partly, bytesTotal, currentFile },
    })
  }

  const receive = (item: LanSyncItem): Promise<ReceivedBlob> => {
    const onBytes = (count: number) => {
      // Relies on the entry that `work` sets to 0 before the download and deletes after it.
      underWay.set(item, underWay.get(item)! + count)
      if (clock.steady() - toldAt >= betweenSteps) tellProgress()
    }
    // Holds for the rest of the run and for both lanes, so a device lost on one file counts as
    // lost for the next.
    const onLost = (peer: LanPeer) => {
      lost.add(peer)
      needs.recheck(peer)
    }
    const isLost = (peer: LanPeer) => lost.has(peer)
    return receiveBlob({ ...needs, onBytes, onLost, isLost }, item)
  }

  // One iterator for both workers: each `for` loop takes the next item from it, so no file is
  // fetched twice.
  const queue = wanted.values()
  const work = async () => {
    for (const item of queue) {
      const { blob } = item
      currentFile = blob.filename
      underWay.set(item, 0)
      tellProgress()
      const outcome = await receive(item)
      underWay.delete(item)
      outcomes.push(outcome)
      // Only stored files keep their bytes. When one fails, its partial bytes leave the sum and
      // the progress goes back.
      if (outcome === 'stored') bytesDone += blob.size
      // Any other outcome clears the count, 'rejected' included.
      if (outcome === 'storage' || outcome === 'transport')
        strikes.set(blobKey(blob), (strikes.get(blobKey(blob)) ?? 0) + 1)
      else strikes.delete(blobKey(blob))
      tellProgress()
    }
  }
  if (wanted.length > 0) tellProgress()
  await Promise.all(Array.from({ length: lanes }, work))
  // Received recordings are in the index only in memory until this one write.
  if (copied() > 0) await needs.syncedAudio.save()
  // Whoever looks learns what is wrong with the folder, before the next check of it.
  if (outcomes.includes('storage')) await needs.syncedAudio.checkRoot()

  const count = (...kinds: readonly ReceivedBlob[]) =>
    outcomes.filter((outcome) => kinds.includes(outcome)).length
  // Files given up count as failures: of 5 items with 1 left out and 1 failed in transport, 1 + 5
  // - 4 = 2. One that 'differs' is in none of the counts.
  const result: LanSyncResult = {
    copied: copied(),
    skipped: skipped + count('unneeded'),
    failures: count('rejected', 'storage', 'transport') + items.length - wanted.length,
    storageFailures: count('storage'),
    transportFailures: count('transport'),
    failure,
  }
  log.logBasic('lan_sync', 'sync done', { ...result, failure: failure ?? 'none', peers: peers.length })
  return result
}
