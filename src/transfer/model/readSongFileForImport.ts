import type { Song } from '../../db/model/tables/songs.ts'
import { chordProFromSheet } from '../../song/model/chordProFromSheet.ts'
import { longestSongText } from '../../song/model/longestSongText.ts'
import { songDraftFromChordPro } from '../../song/model/songDraftFromChordPro.ts'
import { decodeText } from './decodeText.ts'
import { fileKindOf } from './fileKind.ts'
import type { ImportPreferences } from './importPreferences.ts'
import type { ImportOutcome, ImportProblem } from './importProblem.ts'
import { parseTagDirectives } from './parseTagDirectives.ts'
import { planFileImport } from './planFileImport.ts'

export interface SongFile {
  readonly path: string
  readonly bytes: Uint8Array
}

export interface ReadingOptions {
  readonly preferences: ImportPreferences
  /** Whether directives leave the text when the song's row holds what they say. */
  readonly autoRemoveFieldDirectives: boolean
}

export interface ImportedSong {
  readonly path: string
  readonly song: Partial<Song> & Pick<Song, 'title'>
  readonly tags: readonly string[]
}

/** Makes a song of a file, or says why there is none. Gives nothing for a file that shall be skipped. */
export function readSongFileForImport(
  { path, bytes }: SongFile,
  { preferences, autoRemoveFieldDirectives }: ReadingOptions,
): ImportedSong | ImportOutcome | undefined {
  const action = planFileImport(path, bytes, preferences)
  if (action === 'skip') return undefined
  const fail = (problem: ImportProblem) => ({ path, problem })
  if (action === 'notYet') return fail({ kind: 'kindNotReadYet' })

  const isChordProFile = fileKindOf(path) === 'chordPro'
  const isChordPro = action === 'chordProImport'
  const failure = { kind: isChordPro ? 'unreadable' : 'readOrParseFailed' } as const
  const text = decodeText(bytes)
  if (text === undefined) return fail({ kind: 'undecodable' })
  if (text.length > longestSongText) return fail({ kind: 'textTooLong' })
  if (!text.trim()) return fail({ kind: isChordPro ? 'emptyFile' : 'noText' })

  try {
    const song = songDraftFromChordPro(chordProFromSheet(text), path, autoRemoveFieldDirectives)
    return { path, song, tags: parseTagDirectives(song.chordproText ?? '') }
  } catch (error) {
    return fail(isChordProFile ? { kind: 'importFailed', error: String(error) } : failure)
  }
}
