/*
 * Fetches a list of songs from the maker's site, drops those that are damaged or unreadable and
 * inserts the rest into the library. The manifest is read first, then its songs side by side, and
 * one transaction writes them after that, so none is open during a download. A broken song costs
 * only itself, while a missing or unreadable manifest fails the whole run.
 */
import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex } from '@noble/hashes/utils.js'
import { type ReadonlySignal, signal } from '@preact/signals-core'
import { insertSongRow } from '../../db/core/songRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { MakerSite } from '../../site/core/makerSite.ts'
import { songDraftFromChordPro } from '../../song/model/songDraftFromChordPro.ts'

export interface DemoSongsNeeds extends SyncedWriteNeeds {
  readonly makerSite: Pick<MakerSite, 'readFile'>
}

export interface DemoImportResult {
  readonly added: number
  /** By title and artist. */
  readonly alreadyPresent: number
  /**
   * The first in the order of the manifest; absent when nothing was added.
   */
  readonly firstAddedSongId?: string
}

type DemoSongsState = 'idle' | 'downloading' | 'finished' | 'failed'

const limits = { milliseconds: 10_000, bytes: 2 ** 20 }

/** Songs for an empty library, from the maker's site. */
export function createDemoSongs(needs: DemoSongsNeeds) {
  const { db, random, makerSite } = needs
  const state = signal<DemoSongsState>('idle')

  const readManifest = async () => {
    const content = await makerSite.readFile('/files/demo/demo_songs_manifest.json', limits)
    if (!content) throw new Error('The site has no demo songs')
    // A manifest without songs counts as an empty list, so "{}" adds nothing and is no error.
    return (JSON.parse(new TextDecoder().decode(content)).songs ?? []) as readonly unknown[]
  }

  /** Nothing for a song that did not come, or came as another one. */
  const readSong = async (listed: unknown) => {
    // Object() turns null into an empty object, so a null entry is skipped for want of a file
    // instead of throwing here.
    const { file, sha256: digest } = Object(listed) as { file?: unknown; sha256?: unknown }
    if (typeof file !== 'string') return undefined
    const content = await makerSite.readFile(`/files/demo/songs/${file}`, limits).catch(() => null)
    if (!content || (typeof digest === 'string' && bytesToHex(sha256(content)) !== digest)) return undefined
    try {
      // With fatal, bytes that are no UTF-8 throw; by default they would become replacement
      // characters in the song.
      return songDraftFromChordPro(new TextDecoder('utf-8', { fatal: true }).decode(content), file)
    } catch {
      return undefined
    }
  }

  const isInLibrary = (title: string, artist: string): boolean =>
    db.get('SELECT 1 FROM songs WHERE title = ? AND artist = ? AND deleted_at IS NULL', title, artist) !==
    undefined

  const download = async (): Promise<DemoImportResult> => {
    const found = await Promise.all((await readManifest()).map(readSong))
    const songs = found.filter((song) => song !== undefined)
    const added: string[] = []
    db.transaction(() => {
      for (const song of songs) {
        if (isInLibrary(song.title, song.artist ?? '')) continue
        const id = random.uuid()
        insertSongRow(needs, { ...song, id })
        added.push(id)
      }
    })
    // Songs that were dropped count in neither number: six listed with two readable give 2 and 0
    // on a first run, 0 and 2 on the next.
    return {
      added: added.length,
      alreadyPresent: songs.length - added.length,
      ...(added[0] && { firstAddedSongId: added[0] }),
    }
  }

  return {
    demoSongsState: state as ReadonlySignal<DemoSongsState>,

    /** Adds those that the library lacks. Nothing while they are on their way already, or if they cannot be had. */
    downloadDemoSongs: async (): Promise<DemoImportResult | null> => {
      // No await lies between this check and the next line, so of two calls in a row the second
      // sees the state and gets null.
      if (state.peek() === 'downloading') return null
      state.value = 'downloading'
      try {
        const result = await download()
        state.value = 'finished'
        return result
      } catch (error) {
        state.value = 'failed'
        throw error
      }
    },
  }
}
