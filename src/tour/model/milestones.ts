/** The first steps with the app, in the order in which they are listed. They are stored by these names. */
export const milestones = ['addSong', 'transposeSong', 'createSetlist', 'openHelp', 'downloadDemos'] as const

export type Milestone = (typeof milestones)[number]
