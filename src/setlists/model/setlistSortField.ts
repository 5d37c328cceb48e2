/**
 * Names the sortable fields once and derives their type from the list; a field added here also
 * needs a comparison in `compareBy`, or that no longer compiles.
 */
export const setlistSortFields = ['title', 'eventDate', 'lastModified'] as const

export type SetlistSortField = (typeof setlistSortFields)[number]
