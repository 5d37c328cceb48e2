/*
 * Gathers the definitions of the synced tables into one list whose order matters. A table goes
 * behind those its rows point to: `chords` before `chordFingerings`, `songs` and `tags` before
 * `songTags`, `setlists` before `setlistSongs`. Tables that serve this device alone, such as the
 * outbox `syncChangeLogs` or `sharedSongs`, are not in it. `as const` makes the list a fixed
 * tuple, from which the type of the names is derived.
 */
import { artists } from './tables/artists.ts'
import { bandAccountMemberships } from './tables/bandAccountMemberships.ts'
import { bandKeys } from './tables/bandKeys.ts'
import { bandMembers } from './tables/bandMembers.ts'
import { bandSongPrefs } from './tables/bandSongPrefs.ts'
import { bandSongs } from './tables/bandSongs.ts'
import { bands } from './tables/bands.ts'
import { chordFingerings } from './tables/chordFingerings.ts'
import { chords } from './tables/chords.ts'
import { displayLayouts } from './tables/displayLayouts.ts'
import { dmxChases } from './tables/dmxChases.ts'
import { dmxFixtures } from './tables/dmxFixtures.ts'
import { dmxScenes } from './tables/dmxScenes.ts'
import { fingeringFavorites } from './tables/fingeringFavorites.ts'
import { genres } from './tables/genres.ts'
import { printLayouts } from './tables/printLayouts.ts'
import { setlistPrintLayouts } from './tables/setlistPrintLayouts.ts'
import { setlistSongs } from './tables/setlistSongs.ts'
import { setlistStickyNotes } from './tables/setlistStickyNotes.ts'
import { setlists } from './tables/setlists.ts'
import { songStickyNotes } from './tables/songStickyNotes.ts'
import { songs } from './tables/songs.ts'
import { songTags } from './tables/songTags.ts'
import { tags } from './tables/tags.ts'
import { userSettings } from './tables/userSettings.ts'

/** In the order in which they are sent and fetched: what others refer to comes first. */
export const syncedTables = [
  genres,
  artists,
  chords,
  chordFingerings,
  bands,
  bandAccountMemberships,
  bandMembers,
  bandKeys,
  tags,
  songs,
  dmxFixtures,
  dmxScenes,
  dmxChases,
  setlists,
  setlistSongs,
  bandSongs,
  bandSongPrefs,
  songTags,
  displayLayouts,
  printLayouts,
  setlistPrintLayouts,
  fingeringFavorites,
  songStickyNotes,
  setlistStickyNotes,
  userSettings,
] as const

/**
 * Follows from the list, so a table added above joins this type by itself and one taken out leaves
 * it.
 */
export type SyncedTableName = (typeof syncedTables)[number]['name']
