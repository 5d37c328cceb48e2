/** How the user sees what a library holds, in the order in which it is shown. Counts of a sync use the keys. */
export const libraryCategories = [
  { key: 'songs', label: 'Songs' },
  { key: 'sheet_songs', label: 'Sheet songs' },
  { key: 'setlists', label: 'Setlists' },
  { key: 'bands', label: 'Bands' },
  { key: 'members', label: 'Band members' },
  { key: 'tags', label: 'Tags' },
  { key: 'layouts', label: 'Layouts' },
  { key: 'print_layouts', label: 'Print layouts' },
] as const

export type LibraryCategory = (typeof libraryCategories)[number]['key']
