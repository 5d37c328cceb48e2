import { computed, effect, type ReadonlySignal, type Signal, signal, untracked } from '@preact/signals-core'
import type { Db } from '../../db/core/db.ts'
import { libraryFile } from '../../db/core/libraryFile.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Files } from '../../platform/files.ts'
import type { Sqlite } from '../../platform/sqlite.ts'
import type { Workers } from '../../platform/workers.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { FindJob, FoundTexts } from './findInTextIndex.ts'
import { readSortArtists, songsOfJob, type Updated, type UpdateJob } from './updateTextIndex.ts'

export interface TextIndexNeeds extends Pick<Lifetime, 'onClose'> {
  readonly db: Db
  readonly clock: Pick<Clock, 'now'>
  readonly files: Pick<Files, 'documents'>
  readonly sqlite: Sqlite
  readonly workers: Workers
  readonly log: Pick<Log, 'logEventUngated'>
}

/** Beside the library, so that what removes the library removes its texts here too. */
const indexFile = `${libraryFile}.search`

/**
 * The texts of the library in a file of their own, ready to be searched on other threads. Once it is started it follows
 * the library, and finds out what changed while it was not there.
 */
export function createTextIndex({ db, clock, files, sqlite, workers, log, onClose }: TextIndexNeeds) {
  const paths = { library: files.documents.locate(libraryFile), index: files.documents.locate(indexFile) }
  const updatedArtists = signal<ReadonlyMap<number, string> | undefined>(undefined)
  // Until the index has been compared with the library, it counts as it was left: no list must change its order then.
  const sortArtists = computed(() => updatedArtists.value ?? readLeftArtists(sqlite, paths.index))
  const isLost = signal(false)
  /** How often the index was updated. */
  const version = signal(0)
  const changed = new Set<string>()
  const wanted = new Map<Signal<FoundTexts | undefined>, Omit<FindJob, 'index'>>()
  const watched = new Set<Signal<FoundTexts | undefined>>()
  /** The id up to which the index agrees with the library; `undefined` when all of it does. */
  let comparedTo: string | undefined = ''
  let isStarted = false
  let isClosed = false
  let failures = 0

  /** A damaged index is made anew, once; when that fails too, the next start tries again. */
  const giveUp = (error: unknown) => {
    if (isClosed) return
    log.logEventUngated('data', 'search index failed', error)
    isLost.value = ++failures > 1
    comparedTo = ''
    for (const ending of ['', '-wal', '-shm']) files.documents.blocking.remove(indexFile + ending)
  }

  const updateOnce = async () => {
    const ids = [...changed].slice(0, songsOfJob)
    for (const id of ids) changed.delete(id)
    const songs = comparedTo === undefined || ids.length ? ids : { after: comparedTo }
    const job: UpdateJob = { ...paths, songs, now: unixSeconds(clock) }
    const updated = await workers.run<UpdateJob, Updated>('library/core/updateTextIndex.ts', job)
    if ('after' in songs) comparedTo = updated.last
    if (updated.sortArtists) updatedArtists.value = updated.sortArtists
    if (updated.isChanged || version.peek() === 0) version.value++
  }

  const findOnce = async () => {
    // While somebody types, the words typed last are those that count.
    const [texts, job] = [...wanted].at(-1)!
    wanted.delete(texts)
    const found = await workers.run<FindJob, FoundTexts>('library/core/findInTextIndex.ts', {
      index: paths.index,
      ...job,
    })
    if (found.searched < Number.POSITIVE_INFINITY && watched.has(texts) && !wanted.has(texts))
      wanted.set(texts, { ...job, first: [] })
    texts.value = found
  }

  onClose(() => {
    isClosed = true
  })

  const update = oneAtATime(
    () => !isClosed && !isLost.peek() && (comparedTo !== undefined || changed.size > 0),
    updateOnce,
    giveUp,
  )
  const find = oneAtATime(() => !isClosed && !isLost.peek() && wanted.size > 0, findOnce, giveUp)

  return {
    isLost: isLost as ReadonlySignal<boolean>,
    /** Under whom a text wants its song sorted, by the song's number. */
    sortArtists,

    start: (): void => {
      if (isStarted || isClosed) return
      isStarted = true
      for (const table of ['songs', 'shared_songs'])
        onClose(
          db.onChange(table, (ids) => {
            if (ids === 'any') comparedTo = ''
            else for (const id of ids) changed.add(id)
            void update()
          }),
        )
      void update()
    },

    /**
     * Which texts hold the lower-cased words; `undefined` until they are found. Where that takes long, those of the
     * `first` songs come before the others.
     */
    find: (words: string, first: () => readonly number[]): ReadonlySignal<FoundTexts | undefined> => {
      let stopFollowing = () => {}
      const texts: Signal<FoundTexts | undefined> = signal(undefined, {
        watched: () => {
          watched.add(texts)
          stopFollowing = effect(() => {
            if (version.value === 0) return
            // What shows already must not go for a moment.
            wanted.set(texts, { words, first: texts.peek() ? [] : untracked(first) })
            void find()
          })
        },
        unwatched: () => {
          watched.delete(texts)
          stopFollowing()
          wanted.delete(texts)
        },
      })
      return texts
    },
  }
}

function readLeftArtists(sqlite: Sqlite, path: string): ReadonlyMap<number, string> {
  try {
    const index = sqlite.open(path, { readOnly: true })
    try {
      return readSortArtists(index)
    } finally {
      index.close()
    }
  } catch {
    // There is none yet, or it is damaged and will be made anew.
    return new Map()
  }
}

/** Does the work as long as there is some; whoever calls meanwhile adds to it. */
function oneAtATime(isNeeded: () => boolean, work: () => Promise<void>, fail: (error: unknown) => void) {
  let isWorking = false
  return async (): Promise<void> => {
    if (isWorking) return
    isWorking = true
    while (isNeeded()) await work().catch(fail)
    isWorking = false
  }
}
