/** What sticky notes are pinned to. */
export const stickyNotePinModes = ['screen', 'songSheet'] as const
