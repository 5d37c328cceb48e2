/** What was changed in a song and waits to be saved, as the song will hold it. */
export interface SongEditDraft {
  readonly displaySettings?: string
  readonly playbackSettings?: string
}

export type SongEditDrafts = ReadonlyMap<string, SongEditDraft>

export const withDraftEdit = (drafts: SongEditDrafts, songId: string, edit: SongEditDraft): SongEditDrafts =>
  storeSongEditDraft(drafts, songId, { ...drafts.get(songId), ...edit })

/** After saving. What was edited again meanwhile still waits. */
export function markSongEditDraftSaved(
  drafts: SongEditDrafts,
  songId: string,
  saved: SongEditDraft,
): SongEditDrafts {
  const waiting = Object.entries(drafts.get(songId) ?? {}).filter(
    ([field, value]) => value !== saved[field as keyof SongEditDraft],
  )
  return storeSongEditDraft(drafts, songId, Object.fromEntries(waiting))
}

function storeSongEditDraft(drafts: SongEditDrafts, songId: string, draft: SongEditDraft): SongEditDrafts {
  const next = new Map(drafts)
  if (Object.keys(draft).length > 0) next.set(songId, draft)
  else next.delete(songId)
  return next
}
