/** The songs that are ticked, to do something with all of them. */
export interface SongSelection {
  readonly ids: ReadonlySet<string>
  /** The song ticked last: a press with Shift reaches from there. */
  readonly anchor: string | undefined
}

export const emptySelection: SongSelection = { ids: new Set(), anchor: undefined }

export function toggleSongSelection({ ids }: SongSelection, id: string): SongSelection {
  const next = new Set(ids)
  if (!next.delete(id)) next.add(id)
  return { ids: next, anchor: id }
}

/** Ticks everything from the anchor to this song; without an anchor in the list, the song alone. */
export function extendSelection(
  selection: SongSelection,
  id: string,
  listed: readonly { readonly id: string }[],
): SongSelection {
  const from = listed.findIndex((song) => song.id === selection.anchor)
  const to = listed.findIndex((song) => song.id === id)
  if (from < 0 || to < 0) return toggleSongSelection(selection, id)
  const range = listed.slice(Math.min(from, to), Math.max(from, to) + 1).map((song) => song.id)
  return { ids: new Set([...selection.ids, ...range]), anchor: range.at(-1) }
}

/** Ticks exactly the listed songs, or none when they all were. */
export function toggleAll(
  selection: SongSelection,
  listed: readonly { readonly id: string }[],
): SongSelection {
  if (allSelected(selection, listed)) return emptySelection
  return { ids: new Set(listed.map(({ id }) => id)), anchor: selection.anchor }
}

export const allSelected = ({ ids }: SongSelection, listed: readonly { readonly id: string }[]): boolean =>
  listed.length > 0 && listed.every(({ id }) => ids.has(id))

/** The ticked songs in the order of the list. */
export const selectedInOrder = (
  ids: ReadonlySet<string>,
  listed: readonly { readonly id: string }[],
): readonly string[] => listed.flatMap(({ id }) => (ids.has(id) ? id : []))
