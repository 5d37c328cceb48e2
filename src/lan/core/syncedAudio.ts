import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Files } from '../../platform/files.ts'
import { readIndex } from '../model/readIndex.ts'
import {
  type LanSyncStorageProblem,
  readSyncedAudioEntry,
  type SyncedAudioEntry,
  type SyncedAudioStats,
  syncedAudioFileName,
} from '../model/syncedAudio.ts'
import type { BlobPlace } from './blobPlace.ts'
import { removeUnfinished } from './removeUnfinished.ts'
import { saveInTurn } from './saveInTurn.ts'

const folder = 'synced_audio'
const index = `${folder}/manifest.json`

interface Needs {
  readonly files: Pick<Files, 'documents'>
  readonly clock: Pick<Clock, 'now'>
  readonly log: Pick<Log, 'logEventUngated' | 'logBasic'>
}

interface Received {
  readonly entries: ReadonlyMap<string, SyncedAudioEntry>
  /** The files that are there, with their sizes. */
  readonly sizes: ReadonlyMap<string, number>
}

/** The recordings that came from other devices: files named by their content, and an index that gives them to songs. */
export function createSyncedAudio({ files: { documents }, clock, log }: Needs) {
  let loading: Promise<void> | undefined
  const load = (): Promise<void> => {
    loading ??= read()
    return loading
  }
  const received = signal<Received>({ entries: new Map(), sizes: new Map() })
  const problem = signal<LanSyncStorageProblem | null>(null)

  const readEntries = async (): Promise<ReadonlyMap<string, SyncedAudioEntry>> => {
    const text = await documents.readText(index).catch(() => undefined)
    return new Map(readIndex(text, readSyncedAudioEntry).entries.map((entry) => [entry.songId, entry]))
  }
  const readSizes = async (): Promise<ReadonlyMap<string, number>> => {
    const found = await documents.list(folder).catch(() => [])
    return new Map(
      found
        .filter(({ kind, path }) => kind === 'file' && path !== 'manifest.json')
        .map((f) => [f.path, f.size]),
    )
  }
  const read = async (): Promise<void> => {
    await removeUnfinished(documents, folder)
    received.value = { entries: await readEntries(), sizes: await readSizes() }
  }

  /** Files that had a song before. */
  const replaced = new Set<string>()
  const save = saveInTurn(async () => {
    const dropped = [...replaced]
    const entries = [...received.peek().entries.values()]
    await documents.write(index, JSON.stringify({ version: 1, entries }))
    for (const name of dropped) {
      replaced.delete(name)
      const isUsed = received
        .peek()
        .entries.values()
        .some(({ relativePath }) => relativePath === name)
      // On some systems a recording that plays cannot be deleted. It goes with the others.
      if (!isUsed) await documents.remove(`${folder}/${name}`).catch(() => {})
    }
    if (dropped.length > 0) received.value = { ...received.peek(), sizes: await readSizes() }
  })

  const findProblem = async (): Promise<{ found: LanSyncStorageProblem | null; error?: unknown }> => {
    try {
      const root = await documents.entry(folder)
      if (!root) await save()
      return { found: root?.kind === 'file' ? 'rootOccupied' : null }
    } catch (error) {
      return { found: 'rootUnusable', error }
    }
  }

  return {
    load,

    /** Where a received recording belongs, by its content and its name on the device that it comes from. */
    placeOf: (hash: string, filename: string): BlobPlace => ({
      root: 'documents',
      path: `${folder}/${syncedAudioFileName(hash, filename)}`,
    }),

    find: (songId: string): { entry: SyncedAudioEntry; place: BlobPlace } | undefined => {
      const entry = received.peek().entries.get(songId)
      return entry && { entry, place: { root: 'documents', path: `${folder}/${entry.relativePath}` } }
    },

    /**
     * Gives a song the recording that lies at its place. It holds at once; whoever has added all calls `save`. After a
     * crash in between there are files that no song has, and the next run finds them.
     */
    add: (songId: string, hash: string, filename: string, size: number): void => {
      const { entries, sizes } = received.peek()
      const before = entries.get(songId)
      if (before) replaced.add(before.relativePath)
      const relativePath = syncedAudioFileName(hash, filename)
      const syncedAt = new Date(clock.now()).toISOString()
      const entry = { songId, hash, relativePath, sourceFilename: filename, size, syncedAt }
      received.value = {
        entries: new Map(entries).set(songId, entry),
        sizes: new Map(sizes).set(relativePath, size),
      }
    },

    save,

    /** Makes sure of the folder. It may come back into use while the app runs. */
    checkRoot: async (): Promise<void> => {
      const before = problem.peek()
      const { found, error } = await findProblem()
      problem.value = found
      if (found && found === before) log.logBasic('lan_sync', 'synced-audio store still unavailable')
      else if (found) log.logEventUngated('lan_sync', 'synced-audio store unavailable', error, { found })
    },

    offered: {
      syncedAudioProblem: problem as ReadonlySignal<LanSyncStorageProblem | null>,

      syncedAudioStats: computed<SyncedAudioStats>(() => {
        const { entries, sizes } = received.value
        return { totalBytes: sizes.values().reduce((sum, size) => sum + size, 0), fileCount: entries.size }
      }),

      /** The received recording of a song, as `audio.loadRecording` takes it; null without one. */
      syncedAudioPath: new Family((songId: string) =>
        computed(() => {
          const { entries, sizes } = received.value
          const entry = entries.get(songId)
          return entry && sizes.has(entry.relativePath) ? `${folder}/${entry.relativePath}` : null
        }),
      ),

      /** Deletes all recordings that came from other devices, and returns how many bytes they had. */
      clearSyncedAudio: async (): Promise<number> => {
        await load()
        const before = await readSizes()
        for (const name of before.keys()) await documents.remove(`${folder}/${name}`).catch(() => {})
        received.value = { entries: new Map(), sizes: await readSizes() }
        await save()
        return before.values().reduce((sum, size) => sum + size, 0)
      },
    },
  }
}

export type SyncedAudio = ReturnType<typeof createSyncedAudio>
