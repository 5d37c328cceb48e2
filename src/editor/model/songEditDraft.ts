/**
 * What was changed in one song and is not saved yet. Beside each pending value stands the one that the song held when
 * the change began; without it, what somebody else wrote meanwhile could not be told apart.
 */
export interface SongEditDraft {
  readonly songId: string
  /** For words whose song is gone. */
  readonly songTitle: string | null
  readonly pendingChordPro: string | null
  readonly lastPersistedChordPro: string | null
  readonly pendingDisplaySettings: string | null
  readonly lastPersistedDisplaySettings: string | null
  readonly pendingPlaybackSettings: string | null
  readonly lastPersistedPlaybackSettings: string | null
}

const fields = [
  'songTitle',
  'pendingChordPro',
  'lastPersistedChordPro',
  'pendingDisplaySettings',
  'lastPersistedDisplaySettings',
  'pendingPlaybackSettings',
  'lastPersistedPlaybackSettings',
] as const

const isPending = (pending: string | null, persisted: string | null) =>
  pending !== null && pending !== persisted

export const hasUnsavedText = (draft: SongEditDraft): boolean =>
  isPending(draft.pendingChordPro, draft.lastPersistedChordPro)

export const hasUnsavedDisplaySettings = (draft: SongEditDraft): boolean =>
  isPending(draft.pendingDisplaySettings, draft.lastPersistedDisplaySettings)

export const hasUnsavedPlaybackSettings = (draft: SongEditDraft): boolean =>
  isPending(draft.pendingPlaybackSettings, draft.lastPersistedPlaybackSettings)

export const hasAnyPendingDraftChange = (draft: SongEditDraft): boolean =>
  hasUnsavedText(draft) || hasUnsavedDisplaySettings(draft) || hasUnsavedPlaybackSettings(draft)

export const encodeSongEditDraft = (draft: SongEditDraft, time: number): string =>
  JSON.stringify({ ...draft, savedAt: new Date(time).toISOString() })

/** Undefined for JSON that is something else; throws when it can't be read. */
export function readSongEditDraft(text: string): SongEditDraft | undefined {
  const json: unknown = JSON.parse(text)
  if (typeof json !== 'object' || json === null || Array.isArray(json)) return undefined
  const values = json as Readonly<Record<string, unknown>>
  const { songId } = values
  if (typeof songId !== 'string') throw new TypeError('A draft names no song')
  const read = (field: string) => {
    const value = values[field] ?? null
    if (value !== null && typeof value !== 'string') throw new TypeError(`${field} is no text`)
    return value
  }
  return {
    songId,
    ...(Object.fromEntries(fields.map((field) => [field, read(field)])) as Omit<SongEditDraft, 'songId'>),
  }
}
