/** How a song moves on in theater mode. */
export const theaterAdvanceModes = [
  'autoscroll',
  'autoPageTurn',
  'manualPageTurn',
  'manualHalfPageTurn',
] as const
