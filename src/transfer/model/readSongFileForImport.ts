import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import type { Song } from '../../db/model/tables/songs.ts'
import { longestSongText } from '../../song/model/longestSongText.ts'
import { songDraftFromChordPro } from '../../song/model/songDraftFromChordPro.ts'
import { decodeText } from './decodeText.ts'
import { extensionOf, fileKindOf, fileNameOf } from './fileKind.ts'
import type { ImportPreferences } from './importPreferences.ts'
import type { ImportOutcome, ImportProblem } from './importProblem.ts'
import { isImage } from './isImage.ts'
import { officeText } from './officeText.ts'
import { parseTagDirectives } from './parseTagDirectives.ts'
import { type PdfChoices, planFileImport } from './planFileImport.ts'
import { songTextOfFile } from './songTextOfFile.ts'

export interface SongFile {
  readonly path: string
  readonly bytes: Uint8Array
}

export interface ReadingOptions {
  readonly preferences: ImportPreferences
  /** Whether directives leave the text when the song's row holds what they say. */
  readonly autoRemoveFieldDirectives: boolean
  /** For an import that asks for each PDF file. */
  readonly pdfChoices: PdfChoices
}

export interface ImportedSong {
  readonly path: string
  readonly song: Partial<Song> & Pick<Song, 'title'>
  readonly tags: readonly string[]
  /** Tells other versions of a song from a copy. */
  readonly digest: string
}

/** A file that stays as it is, and becomes the content of its song. */
export interface ImportedSheet extends Pick<ImportedSong, 'path' | 'song'> {
  readonly sheet: { readonly content: Uint8Array; readonly mime: string; readonly previewKind: string }
}

/** Makes songs of a file, or says why there is none. Gives nothing for a file that shall be skipped. */
export async function readSongFileForImport(
  { path, bytes }: SongFile,
  options: ReadingOptions,
): Promise<readonly (ImportedSong | ImportedSheet | ImportOutcome)[]> {
  const action = planFileImport(path, bytes, options.preferences, options.pdfChoices[path])
  switch (action) {
    case 'skip':
      return []
    case 'imageSheet':
      if (!isImage(bytes)) return [{ path, problem: { kind: 'imageDamaged' } }]
      return [sheetFromFile(path, bytes)]
    case 'pdfSheet':
      return [sheetFromFile(path, bytes)]
    case 'pdfExtractText':
      // Whoever reads PDF files has a library for it.
      return []
    default:
      return songsFromBytes(path, bytes, options, action === 'chordProImport')
  }
}

async function songsFromBytes(
  path: string,
  bytes: Uint8Array,
  options: ReadingOptions,
  isChordPro: boolean,
): Promise<readonly (ImportedSong | ImportOutcome)[]> {
  if (fileKindOf(path) !== 'wordOdt') {
    const text = await decodeText(bytes)
    if (text === undefined) return [{ path, problem: { kind: 'undecodable' } }]
    return splitSongs(text).map((song) => songFromImportedText(path, song, options, isChordPro))
  }
  try {
    return [songFromImportedText(path, officeText(path, bytes), options, false)]
  } catch {
    return [{ path, problem: { kind: 'readOrParseFailed' } }]
  }
}

/** A file may hold a whole songbook; remarks above its first song are none. */
function splitSongs(text: string): readonly string[] {
  const songs = text
    .split(/^[ \t]*\{\s*(?:new_song|ns)\b[^}\n]*\}\s*/im)
    .filter((song) => /^[ \t]*[^#\s]/m.test(song))
  return songs.length > 0 ? songs : [text]
}

/** A sheet is known by the name of its file alone. */
function sheetFromFile(path: string, content: Uint8Array): ImportedSheet {
  const extension = extensionOf(path)
  const title = fileNameOf(path).slice(0, -extension.length)
  const mime = sheetMimeTypes[extension] ?? 'application/octet-stream'
  const previewKind = extension === '.pdf' ? 'pdf' : 'image'
  return { path, song: { title, songContentKind: 'sheet' }, sheet: { content, mime, previewKind } }
}

const sheetMimeTypes: Readonly<Record<string, string>> = {
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.webp': 'image/webp',
}

/** Makes a song of what stands in a file. */
export function songFromImportedText(
  path: string,
  text: string,
  { autoRemoveFieldDirectives }: ReadingOptions,
  isChordPro: boolean,
): ImportedSong | ImportOutcome {
  const fail = (problem: ImportProblem) => ({ path, problem })
  if (text.length > longestSongText) return fail({ kind: 'textTooLong' })
  if (!text.trim()) return fail({ kind: isChordPro ? 'emptyFile' : 'noText' })
  try {
    const song = songDraftFromChordPro(songTextOfFile(text, path), path, autoRemoveFieldDirectives)
    const written = song.chordproText ?? ''
    const digest = bytesToHex(sha256(utf8ToBytes(written)))
    return { path, song, tags: parseTagDirectives(written), digest }
  } catch (error) {
    if (fileKindOf(path) === 'chordPro') return fail({ kind: 'importFailed', error: String(error) })
    return fail({ kind: isChordPro ? 'unreadable' : 'readOrParseFailed' })
  }
}
