/**
 * The fields a song list can be sorted by.
 */
export const songSortFields = ['lastModified', 'title', 'artist', 'workflowStatus', 'setlistOrder'] as const

export type SongSortField = (typeof songSortFields)[number]
