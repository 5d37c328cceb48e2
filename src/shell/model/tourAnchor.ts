/** The controls that a tour or a tip can point at. */
export type TourAnchorId =
  | 'editorToggle'
  | 'importButton'
  | 'metronomeTuner'
  | 'newSongButton'
  | 'settingsGear'
  | 'songKeyTranspose'
  | 'songSearchField'
  | 'statusBarPlayback'
  | 'statusBarTheater'
  | 'stickyNotesSection'
  | 'tabBands'
  | 'tabBar'
  | 'tabChords'
  | 'tabDevices'
  | 'tabSetlists'
  | 'tagFilterChips'
  | 'workflowStatusControl'

/** Marks a control: `<IconButton {...tourAnchor('importButton')} />`. A menu can stand for all that it offers. */
export const tourAnchor = (...ids: readonly TourAnchorId[]) => ({ 'data-tour': ids.join(' ') || undefined })
