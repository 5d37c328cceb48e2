/** The main areas of the home shell. */
export const tabTypes = ['songs', 'setlists', 'bands', 'chords', 'devices'] as const

export type TabType = (typeof tabTypes)[number]
