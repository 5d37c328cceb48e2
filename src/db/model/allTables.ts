import type { TableDescriptor } from './defineTable.ts'
import { appMeta } from './tables/appMeta.ts'
import { artists } from './tables/artists.ts'
import { attachmentDownloadState } from './tables/attachmentDownloadState.ts'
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
import { syncChangeLogs } from './tables/syncChangeLogs.ts'
import { syncDeadLetter } from './tables/syncDeadLetter.ts'
import { tags } from './tables/tags.ts'
import { userSettings } from './tables/userSettings.ts'

/** In the order in which they are created. */
export const allTables: readonly TableDescriptor[] = [
  appMeta,
  songs,
  genres,
  artists,
  bands,
  bandMembers,
  bandAccountMemberships,
  bandKeys,
  bandSongs,
  bandSongPrefs,
  setlists,
  setlistSongs,
  tags,
  songTags,
  syncChangeLogs,
  syncDeadLetter,
  attachmentDownloadState,
  displayLayouts,
  printLayouts,
  setlistPrintLayouts,
  chords,
  chordFingerings,
  fingeringFavorites,
  dmxFixtures,
  dmxScenes,
  dmxChases,
  songStickyNotes,
  setlistStickyNotes,
  userSettings,
]
