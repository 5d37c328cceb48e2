import type { SongShelf } from './songListRow.ts'
import type { SongSortField } from './songSortField.ts'

/** Stand in the tag filter beside the ids of tags, for what a song holds. */
export const audioFilter = '__audio__'
export const sheetFilter = '__sheet__'

/** Whether a list keeps only the songs of a tag, or hides them. */
export type TagFilterState = 'include' | 'exclude'

export type TagFilter = Readonly<Record<string, TagFilterState>>

/** Which songs a list shows. */
export interface SongFilter {
  readonly search: string
  readonly shelf: SongShelf
  /** 0 for any. */
  readonly minimumRating: number
  /** 0 for any. */
  readonly workflowStatus: number
  readonly tags: TagFilter
  readonly setlistId: string | null
  /** Keeps the songs that a band has. */
  readonly bandId: string | null
}

export interface SongQuery extends SongFilter {
  readonly sort: { readonly field: SongSortField; readonly ascending: boolean }
}

export const noFilter: SongFilter = {
  search: '',
  shelf: 'library',
  minimumRating: 0,
  workflowStatus: 0,
  tags: {},
  setlistId: null,
  bandId: null,
}

/** Whether songs of the shelf may be missing from the list. */
export const hidesSongs = ({
  search,
  minimumRating,
  workflowStatus,
  tags,
  setlistId,
  bandId,
}: SongFilter): boolean =>
  search.trim() !== '' ||
  minimumRating > 0 ||
  workflowStatus > 0 ||
  Object.keys(tags).length > 0 ||
  setlistId !== null ||
  bandId !== null

export interface BandWithSongs {
  readonly id: string
  readonly name: string
  /** The musician may change its songs. */
  readonly mayEdit: boolean
}

/** What there is to filter by beside the tags. */
export interface SongFilterChoices {
  readonly hasAudio: boolean
  readonly hasSheets: boolean
  /** Those that have songs. */
  readonly bands: readonly BandWithSongs[]
}

/** A press asks for the tag, the next one hides its songs, the third lets go of it. */
export function cycleTagFilterState(tags: TagFilter, key: string): TagFilter {
  if (tags[key] === 'exclude') return withoutTag(tags, key)
  return { ...tags, [key]: tags[key] === 'include' ? 'exclude' : 'include' }
}

export function withoutTag(tags: TagFilter, key: string): TagFilter {
  const { [key]: _, ...others } = tags
  return others
}
