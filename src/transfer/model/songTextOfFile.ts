import { chordProFromSheet, plainLineEnds } from '../../song/model/chordProFromSheet.ts'
import { readLatinChords } from '../../song/model/readLatinChords.ts'
import { readSheetHeader } from '../../song/model/sheetHeader.ts'
import { tidySheet } from '../../song/model/tidySheet.ts'
import { extensionOf, fileKindOf, fileNameOf } from './fileKind.ts'
import { composeImportedChordPro, readDescription } from './importedSongDraft.ts'
import { hasChords, hasDirectives, readNameAbove } from './readNameAbove.ts'

/** What stands in a file, as the text of its song. The title is missing there when the file is called the same. */
export function songTextOfFile(text: string, path: string): string {
  const title = fileNameOf(path).slice(0, -extensionOf(path).length)
  if (hasDirectives(text)) return withoutTitleLine(chordProFromSheet(text), title)
  // The chords of a document stand in their brackets already. The name of a part still tells that it was a sheet.
  const isDocument = ['wordOdt', 'pdf'].includes(fileKindOf(path))
  const isSheet = isDocument && text.split('\n').some((line) => readSheetHeader(line))
  return withoutTitleLine(chordProFromSheet(describe(text, title), isSheet), title)
}

function withoutTitleLine(text: string, title: string): string {
  const [first = ''] = text.trimStart().split('\n', 1)
  const isTitle = first.trim().toLowerCase() === title.trim().toLowerCase()
  return isTitle
    ? text
        .trimStart()
        .slice(first.length)
        .replace(/^\s*\n/, '')
    : text
}

/** The artist has a gap on both sides where the title has one; below it may stand how the song is played. */
const artistApart = /^(.+)\n\s*\n(?=.+\n(?:(?:capo|key|tempo|tuning)\b.*\n)*\s*\n)/i

/**
 * Writes title, artist and capo as directives where they stand above the song. The first lines may be sung, unless the first
 * one is called as the file, or an empty line parts them from the song.
 */
function describe(text: string, fileTitle: string): string {
  // A title on the left and its artist on the right share a line.
  const sheet = plainLineEnds(text)
    .trim()
    .replace(/^(\S.*?) {4,}(?=\S)/, (line, title: string) => (hasChords(line) ? line : `${title}\n`))
  const [above = ''] = sheet.split(/\n\s*\n/, 1)
  const [first = ''] = above.split('\n', 1)
  const names = [fileTitle, ...fileTitle.split(/\s[-–—]+\s/)].map(lettersOf)
  const beginsWithTitle = lettersOf(first) !== '' && names.includes(lettersOf(first))
  if (!beginsWithTitle && (above.startsWith('#') || above.split('\n').some(hasChords))) return text
  const isSung = !sheet.split('\n').some(hasChords)
  const named = beginsWithTitle || !isSung ? sheet.replace(artistApart, '$1\n') : sheet
  const song = readDescription(readNameAbove(readLatinChords(tidySheet(named)), beginsWithTitle))
  // Where the next lines have no chords, the first ones may be a verse of their own.
  const [begin = ''] = song.body.trim().split(/\n\s*\n/, 1)
  if (!beginsWithTitle && !begin.split('\n').some((line) => hasChords(line) || readSheetHeader(line)))
    return text
  const title = song.body.startsWith(first) || song.title === fileTitle ? '' : song.title
  const isDescribed = [title, song.artist, song.album, song.key, song.capo, song.tempo].some(Boolean)
  return isDescribed && song.body.trim() ? composeImportedChordPro({ ...song, title }, '') : text
}

/** Old systems wrote "muehle" for "Mühle". */
const lettersOf = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/\P{L}+/gu, '')
    .replace(/(?<=[aou])e/g, '')
    .replaceAll('ß', 'ss')
