import { chordProFromSheet, plainLineEnds } from '../../song/model/chordProFromSheet.ts'
import { directiveValue } from '../../song/model/fieldDirective.ts'
import { firstPresentDirectiveValue, readHeaderDirectives } from '../../song/model/readHeaderDirectives.ts'
import { readLatinChords } from '../../song/model/readLatinChords.ts'
import { readSheetHeader } from '../../song/model/sheetHeader.ts'
import { tidySheet } from '../../song/model/tidySheet.ts'
import { withoutMenu } from './nameInPage.ts'
import { hasChords, hasDirectives, type NamedSong, readNameAbove, withoutNameAbove } from './readNameAbove.ts'
import { readSongCredit } from './readSongCredit.ts'

/** A song that was found in a web page or a pasted text, before its musician has looked at it. */
export interface ImportedSongDraft {
  readonly title: string
  readonly artist: string
  readonly album?: string | undefined
  readonly key?: string | undefined
  readonly capo?: number | undefined
  readonly tempo?: number | undefined
  /** What else stood above the song, line by line. */
  readonly notes: readonly string[]
  readonly body: string
  /** The address of its web page; empty for a pasted text. */
  readonly sourceUrl: string
}

/**
 * Undefined when nothing is left below the lines that only describe the song. A web page has told its `title` already.
 */
export function parsePastedSongText(text: string, title?: string): ImportedSongDraft | undefined {
  const sheet = readLatinChords(tidySheet(plainLineEnds(text)))
  const song = readDescription(
    title ? { title, artist: '', rest: withoutNameAbove(sheet, title) } : readNameAbove(withoutMenu(sheet)),
  )
  const body = normaliseImportedSongText(song.body)
  return body.trim() ? { ...song, body } : undefined
}

/** Parts a sheet from the lines that say more than its name. */
export function readDescription(named: NamedSong): ImportedSongDraft {
  const { body, notes, facts } = parseLeadingHeaderLines(named.rest)
  const directives = readHeaderDirectives(body)
  return {
    title: firstPresentDirectiveValue(directives, ['title', 't']) ?? facts.get('title') ?? named.title,
    artist:
      firstPresentDirectiveValue(directives, ['artist', 'a', 'subtitle', 'st']) ??
      facts.get('artist') ??
      named.artist,
    album: facts.get('album'),
    key: facts.get('key'),
    capo: firstIntegerIn(facts.get('capo')),
    tempo: firstIntegerIn(facts.get('tempo')),
    notes,
    body,
    sourceUrl: '',
  }
}

const factNames = new Map(
  Object.entries({
    song: 'title',
    title: 'title',
    artist: 'artist',
    band: 'artist',
    performer: 'artist',
    album: 'album',
    key: 'key',
    capo: 'capo',
    tempo: 'tempo',
    bpm: 'tempo',
  }),
)

/** Many sheets begin with lines such as "Artist: Ada" and "(slowly)". */
function parseLeadingHeaderLines(text: string) {
  const lines = text.split('\n')
  const facts = new Map<string, string>()
  const notes: string[] = []
  let bodyStart = 0
  for (let at = 0; at < lines.length; at++) {
    const line = lines[at]!.trim()
    if (line === '') continue
    // "Intro: G D" is a part of the song.
    if (readSheetHeader(line)) break
    const [said = '', ...more] = line.split(/\s{2,}/)
    const credit = readSongCredit(said)
    if (line.startsWith('(')) {
      const end = lines.findIndex((other, index) => index >= at && other.includes(')'))
      // One that is never closed would take the whole song.
      if (end < 0) break
      notes.push(
        lines
          .slice(at, end + 1)
          .join(' ')
          .replace(/\s+/g, ' ')
          .trim(),
      )
      at = end
    } else if (credit) {
      if (credit.performer && !facts.has('artist')) facts.set('artist', credit.performer)
      else notes.push(said)
      notes.push(...more)
    } else {
      const [, name = '', value = ''] =
        /^([A-Za-z][\w .'/&+-]*?)\s*:\s*(.+)$/.exec(line) ?? /^(capo)\s+(\d.*)$/i.exec(line) ?? []
      if (!value) break
      const fact = factNames.get(name.toLowerCase())
      if (!fact) notes.push(`${name}: ${value}`)
      else if (!facts.has(fact)) facts.set(fact, value)
    }
    bodyStart = at + 1
  }
  return { facts, notes, body: lines.slice(bodyStart).join('\n') }
}

const firstIntegerIn = (text = ''): number | undefined => {
  const digits = /\d+/.exec(text)?.[0]
  return digits && digits.length < 16 ? Number(digits) : undefined
}

/** Only a text with directives means to hide the lines that begin with "#". */
function shownRemark(line: string): string {
  const remark = directiveValue(line.replace(/^#+\s+|\s*#+$/g, ''))
  return remark && `{comment: ${remark}}`
}

/** As songs write it: chords in square brackets, and remarks such as "[x2]" in round ones. */
export function normaliseImportedSongText(text: string): string {
  const lines = plainLineEnds(text).replaceAll('\u00a0', ' ').split('\n')
  const remarksInRound = lines.map((line) =>
    readSheetHeader(line)
      ? line
      : line.replace(/\[([^[\]\n]{1,30})\]/g, (group, content: string) =>
          /^\/?(?:ch|tab)$/i.test(content) || hasChords(group) ? group : `(${content.trim()})`,
        ),
  )
  const song = chordProFromSheet(remarksInRound.join('\n'))
  return (hasDirectives(text) ? song : song.replace(/^#.*$/gm, shownRemark))
    .replaceAll('\t', '    ')
    .replace(/[^\S\n]+$/gm, '')
    .replace(/^\n+|\n+$/g, '')
}

/** The song as its musician sees it before it is in the library. */
export function composeImportedChordPro(song: ImportedSongDraft, tag = 'Imported'): string {
  const { body, notes, sourceUrl } = song
  // Only the exact name counts: "{t: …}" gives the song another name than "{title: …}" may.
  const present = new Set(
    Array.from(body.matchAll(/^\{([a-z_]\w*)(?::|\})/gim), ([, name]) => name!.toLowerCase()),
  )
  const facts = (['title', 'artist', 'album', 'key', 'capo', 'tempo'] as const).flatMap((name) => {
    const value = directiveValue(String(song[name] ?? ''))
    return value && !present.has(name) ? [`{${name}: ${value}}`] : []
  })
  return [
    ...facts,
    ...(tag && [`{tag: ${tag}}`]),
    ...(sourceUrl ? [`# Imported from ${sourceUrl.replace(/\s+/g, ' ')}`] : []),
    ...notes.map((note) => `{comment: ${directiveValue(note)}}`),
    body.trimStart(),
  ].join('\n')
}
