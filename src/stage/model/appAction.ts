// biome-ignore format: a list reads best in one piece
export const appActionNames = [
  'playPause', 'stop', 'nextSong', 'previousSong', 'nextSetlistEntry', 'previousSetlistEntry',
  'togglePresentation', 'theaterNextPage', 'theaterPrevPage', 'theaterModeOn', 'theaterModeOff',
  'firstSetlistEntry', 'lastSetlistEntry', 'metronomeToggle', 'metronomeOff', 'metronomeOn',
  'dmxBlackout', 'dmxApplyCurrentCue', 'dmxOutputToggle', 'dmxOutputOn', 'dmxOutputOff',
] as const

/** What a pedal, a MIDI device or an OSC surface can be mapped to. It is stored by name. */
export type AppAction = (typeof appActionNames)[number]

export const appEvents = [
  'songSelected',
  'playbackStarted',
  'playbackStopped',
  'setlistEntryChanged',
] as const

/** What the app tells other devices. */
export type AppEvent = (typeof appEvents)[number]
