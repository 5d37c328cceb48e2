import type { SyncNeeds } from './syncCycle.ts'

/** A text that would be lost becomes a song of its own, and the musician hears of it. */
export function keepTextAside(
  { db, keepConflictCopy, tell }: Pick<SyncNeeds, 'db' | 'keepConflictCopy' | 'tell'>,
  song: { readonly id: string; readonly title: string },
  text: string,
): void {
  const copy = keepConflictCopy(song.id, text)
  db.afterCommit(() =>
    tell({
      kind: 'conflictCopy',
      songId: song.id,
      songTitle: song.title,
      copyId: copy.id,
      copyTitle: copy.title,
    }),
  )
}
