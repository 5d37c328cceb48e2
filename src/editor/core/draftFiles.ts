import type { Log } from '../../log/core/log.ts'
import type { Clock, Release } from '../../platform/clock.ts'
import type { AppFolder } from '../../platform/files.ts'
import { encodeSongEditDraft, readSongEditDraft, type SongEditDraft } from '../model/songEditDraft.ts'

interface Needs {
  readonly folder: AppFolder
  readonly clock: Clock
  readonly log: Pick<Log, 'logEvent'>
}

const fileOf = (name: string) => `drafts/${encodeURIComponent(name.toWellFormed())}.json`

/**
 * In milliseconds, from the first change that is not written yet; the next ones go along. With the way from the page
 * and to the disk it stays below half a second.
 */
const writeDelay = 250

/**
 * Every draft is a file of its own, named like its song, so that neither a crash of the app nor of the machine takes
 * unsaved words along.
 */
export function createDraftFiles({ folder, clock, log }: Needs) {
  const waiting = new Map<string, { readonly draft: SongEditDraft; readonly callOff: Release }>()
  const running = new Map<string, Promise<void>>()

  /** One file is written or removed in the order in which that was asked for. */
  const queue = (name: string, failure: string, work: () => Promise<void>) => {
    const done = (running.get(name) ?? Promise.resolve())
      .then(work)
      .catch((error) => log.logEvent('draft', failure, error, { song_id: name }))
      .finally(() => running.get(name) === done && running.delete(name))
    running.set(name, done)
  }

  const encode = (draft: SongEditDraft) => encodeSongEditDraft(draft, clock.now())

  const writeDraftMirrorFile = (name: string) => {
    const { draft } = waiting.get(name)!
    waiting.delete(name)
    queue(name, 'draft mirror write failed', () => folder.write(fileOf(name), encode(draft)))
  }

  const orLog = <Result>(failure: string, work: () => Result): Result | undefined => {
    try {
      return work()
    } catch (error) {
      log.logEvent('draft', failure, error)
      return undefined
    }
  }

  /** Somebody may still find words in a file that this version can't read. */
  const setAside = (path: string) => folder.blocking.rename(path, `${path}.${clock.now()}.unreadable`)

  const read = (file: string): SongEditDraft | undefined => {
    const path = `drafts/${file}`
    const text = orLog('draft mirror read failed', () => new TextDecoder().decode(folder.blocking.read(path)))
    if (text === undefined) return undefined
    try {
      return readSongEditDraft(text)
    } catch (error) {
      log.logEvent('draft', 'draft mirror unreadable, set aside', error)
      orLog('draft mirror not set aside', () => setAside(path))
      return undefined
    }
  }

  return {
    /** The drafts of earlier runs by their names. */
    readDraftMirrorFiles: (): Map<string, SongEditDraft> => {
      const found = new Map<string, SongEditDraft>()
      for (const file of orLog('draft mirror read failed', () => folder.blocking.names('drafts')) ?? []) {
        const draft = file.endsWith('.json') ? read(file) : undefined
        if (draft) found.set(decodeURIComponent(file.slice(0, -'.json'.length)), draft)
      }
      return found
    },

    write: (name: string, draft: SongEditDraft): void => {
      const callOff = waiting.get(name)?.callOff ?? clock.after(writeDelay, () => writeDraftMirrorFile(name))
      waiting.set(name, { draft, callOff })
    },

    discardDraftMirror: (name: string): void => {
      waiting.get(name)?.callOff()
      waiting.delete(name)
      queue(name, 'draft mirror delete failed', () => folder.remove(fileOf(name)))
    },

    /** What still waits is written at once. */
    close: (): void => {
      for (const [name, { draft, callOff }] of waiting) {
        callOff()
        const save = () =>
          orLog('draft mirror write failed', () => folder.blocking.write(fileOf(name), encode(draft)))
        save()
        // An earlier state that is being written would come out on top.
        void running.get(name)?.then(save)
      }
      waiting.clear()
    },
  }
}
