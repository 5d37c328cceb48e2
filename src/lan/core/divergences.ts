/*
 * Holds at most one open question for each `blobKey`, together with the hashes refused under that
 * key. Both live in memory, the questions as a signal that others can watch, and are written
 * together into one index, while the waiting copies lie as files beside it. `load` fills the
 * memory from that index by replacing the questions, so it must have finished before `isKnown` or
 * `add` is used; `settle` waits for it by itself. A copy is put at its `quarantinePath` first and
 * then announced with `add`.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { Clock } from '../../platform/clock.ts'
import type { Files } from '../../platform/files.ts'
import { type BlobDivergence, quarantineFileName, readBlobDivergence } from '../model/blobDivergence.ts'
import { blobKey } from '../model/blobKind.ts'
import type { LanBlobDescriptor } from '../model/lanManifest.ts'
import { readIndex } from '../model/readIndex.ts'
import { removeUnfinished } from './removeUnfinished.ts'
import { saveInTurn } from './saveInTurn.ts'

const folder = 'blob_divergences'
const index = `${folder}/index.json`

interface Needs {
  readonly files: Pick<Files, 'documents'>
  readonly clock: Pick<Clock, 'now'>
}

type Records = ReadonlyMap<string, BlobDivergence>

/** Keeps what other devices have and this one has otherwise, until the musician has decided; and what she decided. */
export function createDivergences({ files: { documents }, clock }: Needs) {
  // From `blobKey` to refused content hashes. One song can refuse several copies, and a new
  // content under the same key is still asked about.
  const declined = new Map<string, Set<string>>()
  let loading: Promise<void> | undefined
  const load = (): Promise<void> => {
    // The promise itself is kept, so callers that come at the same time share one read.
    loading ??= read()
    return loading
  }
  const records = signal<Records>(new Map())

  const read = async (): Promise<void> => {
    await removeUnfinished(documents, folder)
    const found = readIndex(await documents.readText(index).catch(() => undefined), readBlobDivergence)
    // An older refusal list may be absent, and a value that is no list is passed over without
    // losing the others.
    for (const [key, hashes] of Object.entries(found.declined ?? {}))
      if (Array.isArray(hashes)) declined.set(key, new Set(hashes))
    records.value = new Map(found.entries.map((divergence) => [blobKey(divergence), divergence]))
  }

  const save = saveInTurn(() => {
    // Sets are spread into arrays because JSON would turn a Set into `{}`.
    const hashes = declined.entries().map(([key, hashes]) => [key, [...hashes]])
    const entries = [...records.peek().values()]
    return documents.write(
      index,
      JSON.stringify({ version: 1, entries, declined: Object.fromEntries(hashes) }),
    )
  })

  const pathOf = ({ quarantineRelPath }: Pick<BlobDivergence, 'quarantineRelPath'>) =>
    `${folder}/${quarantineRelPath}`

  /** The question is settled. With `declines`, the same copy is not offered again. */
  const settle = async (key: string, { declines }: { readonly declines: boolean }): Promise<void> => {
    await load()
    const divergence = records.peek().get(key)
    // Settling a second time finds no record and changes nothing, not even the refusals.
    if (!divergence) return
    // `new Set(undefined)` is empty, so the first refusal under a key needs no case of its own.
    if (declines) declined.set(key, new Set(declined.get(key)).add(divergence.peerHash))
    // The map is copied because a signal tells its watchers only when it gets another value, not
    // when its map is changed in place.
    const left = new Map(records.peek())
    left.delete(key)
    records.value = left
    // The index is saved before the file goes. A stop in between leaves a file without a record,
    // not a record without its file.
    await save()
    await documents.remove(pathOf(divergence))
  }

  return {
    load,
    records: records as ReadonlySignal<Records>,
    settle,

    /** Whether she has decided about this copy, or has been asked. */
    isKnown: (blob: Pick<LanBlobDescriptor, 'songId' | 'kind' | 'hash'>): boolean =>
      records.peek().get(blobKey(blob))?.peerHash === blob.hash ||
      (declined.get(blobKey(blob))?.has(blob.hash) ?? false),

    /** Where a copy waits. */
    pathOf,
    // Must give the same name that `add` works out from the blob, or the record would point away
    // from the file.
    quarantinePath: (blob: LanBlobDescriptor): string =>
      pathOf({ quarantineRelPath: quarantineFileName({ ...blob, peerHash: blob.hash }) }),

    /** Asks about a copy that lies at its `quarantinePath`, in place of an earlier one. */
    add: async (
      blob: LanBlobDescriptor,
      { peerName, ...local }: Pick<BlobDivergence, 'localHash' | 'localPath' | 'peerName'>,
    ): Promise<void> => {
      const { songId, kind, hash: peerHash, size: peerSize, filename } = blob
      const key = blobKey(blob)
      const before = records.peek().get(key)
      const quarantineRelPath = quarantineFileName({ songId, kind, peerHash, filename })
      const detectedAt = new Date(clock.now()).toISOString()
      const divergence = {
        ...{ songId, kind, ...local, peerHash, peerName, peerSize },
        ...{ quarantineRelPath, filename, detectedAt },
      }
      records.value = new Map(records.peek()).set(key, divergence)
      await save()
      // The earlier copy goes only after the index names the new one. With an equal name the file
      // is the new copy itself and must stay.
      if (before && before.quarantineRelPath !== quarantineRelPath) await documents.remove(pathOf(before))
    },
  }
}

export type Divergences = ReturnType<typeof createDivergences>
