/*
 * Gathers the table descriptors into one list, which `addTables` extends while features load.
 * Whether a table is synced is read from the descriptor itself, not from the array it was listed
 * in. The look-ups filter the list at each call and so see tables that were added later. The names
 * are kept as a type as well, so that a misspelt one fails to compile.
 */
import type { SyncedTable } from './defineSyncedTable.ts'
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
import { owedBandSongs } from './tables/owedBandSongs.ts'
import { printLayouts } from './tables/printLayouts.ts'
import { setlistPrintLayouts } from './tables/setlistPrintLayouts.ts'
import { setlistSongs } from './tables/setlistSongs.ts'
import { setlistStickyNotes } from './tables/setlistStickyNotes.ts'
import { setlists } from './tables/setlists.ts'
import { sharedSongs } from './tables/sharedSongs.ts'
import { songStickyNotes } from './tables/songStickyNotes.ts'
import { songs } from './tables/songs.ts'
import { songTags } from './tables/songTags.ts'
import { syncChangeLogs } from './tables/syncChangeLogs.ts'
import { syncDeadLetter } from './tables/syncDeadLetter.ts'
import { tags } from './tables/tags.ts'
import { userSettings } from './tables/userSettings.ts'

/**
 * These come first in the full list, and none of their names enters `SyncedTableName`.
 */
const ownTables = [
  appMeta,
  syncChangeLogs,
  syncDeadLetter,
  attachmentDownloadState,
  sharedSongs,
  owedBandSongs,
]

/** In the order in which they are sent and fetched: what others refer to comes first. */
const ownSyncedTables = [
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

/** A feature with a synced table of its own adds the name here, where it calls `addTables`. */
export interface SyncedTableNames extends Record<(typeof ownSyncedTables)[number]['name'], true> {}

/**
 * A union of the interface's keys: a name that a feature merges into the interface is accepted
 * wherever this type is asked for.
 */
export type SyncedTableName = keyof SyncedTableNames

export type AnySyncedTable = SyncedTable<SyncedTableName>

/**
 * The one array that changes. `allTables` is the same array under a read-only type, so what is
 * pushed here shows there too.
 */
const tables: TableDescriptor[] = [...ownTables, ...ownSyncedTables]

/** Complete once `app/model/features.ts` is loaded. */
export const allTables: readonly TableDescriptor[] = tables

/** The library has the tables from its next start on. What each declares says how it is synced, counted and restored. */
export function addTables(...added: TableDescriptor[]): void {
  // A name that is already listed is passed over and the earlier descriptor stays, so a repeated
  // call adds nothing. New tables go to the end, behind the built-in ones they may refer to.
  tables.push(...added.filter(({ name }) => !tables.some((table) => table.name === name)))
}

/**
 * Tests whether the field exists, whatever its value.
 */
const isSynced = (table: TableDescriptor): table is AnySyncedTable => 'ownership' in table

/**
 * Keeps the order of the list. A result held from before `addTables` lacks the new tables, so ask
 * again.
 */
export const syncedTables = (): readonly AnySyncedTable[] => tables.filter(isSynced)

/**
 * Gives `undefined` for an unknown name, and also for a listed table that has no `ownership`.
 */
export const syncedTable = (name: string): AnySyncedTable | undefined =>
  syncedTables().find((table) => table.name === name)
