/** What was changed in a song and waits to be saved, as the song will hold it. */
export interface UnsavedChanges {
  readonly chordproText?: string
  readonly displaySettings?: string
  readonly playbackSettings?: string
  /** The song's text when the change of its text began: without it, nobody could merge what was written elsewhere. */
  readonly baseText?: string
}

export type SongEditDrafts = ReadonlyMap<string, UnsavedChanges>

/** What is given as `undefined` waits no longer. */
export const withDraftEdit = (drafts: SongEditDrafts, songId: string, edit: UnsavedChanges): SongEditDrafts =>
  storeSongEditDraft(drafts, songId, { ...drafts.get(songId), ...edit })

/** After saving. What was edited again meanwhile still waits. */
export function markSongEditDraftSaved(
  drafts: SongEditDrafts,
  songId: string,
  saved: UnsavedChanges,
): SongEditDrafts {
  const draft = drafts.get(songId) ?? {}
  const waiting = (['chordproText', 'displaySettings', 'playbackSettings'] as const).filter(
    (field) => draft[field] !== saved[field],
  )
  return storeSongEditDraft(drafts, songId, {
    ...Object.fromEntries(waiting.map((field) => [field, draft[field]])),
    ...(waiting.includes('chordproText') && { baseText: draft.baseText }),
  })
}

function storeSongEditDraft(drafts: SongEditDrafts, songId: string, draft: UnsavedChanges): SongEditDrafts {
  const next = new Map(drafts)
  const waiting = Object.entries(draft).filter(([, value]) => value !== undefined)
  if (waiting.length > 0) next.set(songId, Object.fromEntries(waiting))
  else next.delete(songId)
  return next
}
