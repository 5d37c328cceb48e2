import type { Db } from '../../db/core/db.ts'
import type { Log } from '../../log/core/log.ts'
import { findShownSong, type ShownSongNeeds } from '../../song/core/shownSongs.ts'
import { hasAnyPendingDraftChange, hasUnsavedText, type SongEditDraft } from '../model/songEditDraft.ts'
import type { createDraftFiles } from './draftFiles.ts'

interface Needs extends ShownSongNeeds {
  readonly log: Pick<Log, 'logEventUngated'>
  readonly files: ReturnType<typeof createDraftFiles>
  /** Keeps a text as a song of its own. */
  readonly keepConflictCopy: (songId: string, text: string) => unknown
}

interface HeldDraft {
  readonly draft: SongEditDraft
  /** The window in which it is written; none after a restart, until one takes it. */
  readonly window?: string
}

/** Words that no song waits for. */
export interface LostWords {
  readonly name: string
  /** Of the song that they were written in. */
  readonly title: string | null
  readonly text: string
}

/** What is written in the windows and not saved. Where two write in one song, each has a draft of its own. */
export function createDrafts(needs: Needs) {
  const { db, log, files, keepConflictCopy } = needs
  /** By the id of the song; that of a second window by the window's name too. */
  const held = new Map<string, HeldDraft>()
  const openWindows = new Set<string>()
  /** By their names. Each stays on the disk until it is decided about: its library may come back. */
  const lost = new Map<string, SongEditDraft>()
  let isLossTold = false

  for (const [name, read] of files.readDraftMirrorFiles()) {
    const draft = withoutSavedText(needs, read)
    const isKnown = isSongKnown(db, read.songId)
    if (isKnown && hasAnyPendingDraftChange(draft)) held.set(name, { draft })
    else if (!isKnown && hasUnsavedText(draft)) lost.set(name, draft)
    else files.discardDraftMirror(name)
  }
  if (held.size > 0)
    log.logEventUngated('draft', 'drafts restored from disk', undefined, { count: held.size })

  const nameOf = (window: string, songId: string) => {
    const ofSecondWindow = `${songId} ${window}`
    const first = held.get(songId)
    return held.has(ofSecondWindow) || (first && first.window !== window) ? ofSecondWindow : songId
  }

  const hold = (name: string, draft: SongEditDraft, window: string) => {
    lost.delete(name)
    held.set(name, { draft, window })
    files.write(name, draft)
  }

  const forget = (name: string) => {
    if (held.delete(name)) files.discardDraftMirror(name)
  }

  return {
    find: (window: string, songId: string): SongEditDraft | undefined =>
      held.get(nameOf(window, songId))?.draft,

    /** A draft in which nothing waits is forgotten. */
    store: (window: string, draft: SongEditDraft): void => {
      const name = nameOf(window, draft.songId)
      if (hasAnyPendingDraftChange(draft)) hold(name, draft, window)
      else forget(name)
    },

    /** Gives a window what was written in those that are gone. Of two texts of one song, the second becomes a copy. */
    takeLeft: (window: string): SongEditDraft[] => {
      const left = [...held].filter(([, { window: before }]) => !before || !openWindows.has(before))
      return left
        .sort(([one], [other]) => one.length - other.length)
        .flatMap(([name, { draft }]) => {
          const { songId } = draft
          if (name !== songId) {
            forget(name)
            if (held.has(songId)) {
              if (hasUnsavedText(draft)) keepConflictCopy(songId, draft.pendingChordPro!)
              return []
            }
          }
          hold(songId, draft, window)
          return draft
        })
    },

    /** Once, for one window to offer them. */
    takeLost: (): LostWords[] => {
      if (isLossTold) return []
      isLossTold = true
      return [...lost].map(([name, { songTitle, pendingChordPro }]) => ({
        name,
        title: songTitle,
        text: pendingChordPro!,
      }))
    },

    forgetLost: (name: string): void => {
      if (lost.delete(name)) files.discardDraftMirror(name)
    },

    windowOpened: (window: string) => openWindows.add(window),
    windowClosed: (window: string) => openWindows.delete(window),
  }
}

/** In the library, or as a band's copy. */
const isSongKnown = (db: Db, songId: string): boolean =>
  db.get(
    `SELECT 1 FROM songs WHERE id = ?1 AND deleted_at IS NULL
     UNION ALL SELECT 1 FROM band_songs WHERE song_id = ?1 AND deleted_at IS NULL`,
    songId,
  ) !== undefined

/** The app may have ended between saving a text and forgetting its draft. */
function withoutSavedText(needs: ShownSongNeeds, draft: SongEditDraft): SongEditDraft {
  const stored = findShownSong(needs, draft.songId)
  const isSaved = stored && draft.pendingChordPro?.trim() === (stored.chordproText ?? '').trim()
  return isSaved ? { ...draft, pendingChordPro: null } : draft
}
