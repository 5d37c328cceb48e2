/*
 * Builds a song's header from the metadata of its text, the pitch stored with the song and a title
 * known from elsewhere. Lines, facts and credits are gathered apart, each under the switches of
 * the style, and empty values drop out on the way. When all three lists end up empty there is no
 * header. Key and capo are worked out together, because a capo's fact can name the key as well.
 */
import { type ChordNotation, chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import type { ChordTuning } from '../../chords/model/chordTunings.ts'
import { spellingContextForKey, transposeChordSymbol } from '../../chords/model/transposeChord.ts'
import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import type { SongPitch } from '../../song/model/songPitch.ts'
import { readWholeNumber } from '../../ui/model/wholeNumber.ts'
import { type CreditRole, creditRoles } from './credits.ts'

export interface SongMetadataHeader {
  readonly lines: readonly HeaderLine[]
  readonly facts: readonly HeaderFact[]
  readonly credits: readonly HeaderLine[]
}

export interface HeaderLine {
  readonly text: string
  readonly style: SongBlockStyle
  readonly role: 'title' | 'line' | 'note'
  /** Set for a name that says nothing without what its owner did. */
  readonly credit?: CreditRole
}

export type HeaderFact =
  | { readonly type: 'key'; readonly key: string; readonly originalKey: string | undefined }
  | { readonly type: 'capo'; readonly number: number; readonly name: string | undefined }
  | { readonly type: 'tuning'; readonly tuning: ChordTuning }
  | { readonly type: 'plain' | 'year' | 'duration'; readonly text: string }

export interface ShownPitch extends SongPitch {
  /** The one that the chords suggest, for a capo in a song without a key. */
  readonly shownKey?: string | undefined
  /** Absent for the one that everybody takes. */
  readonly tuning?: ChordTuning | undefined
}

/**
 * Undefined when the song's text says nothing of itself, and nobody else names it, or when all of it is hidden. Without
 * its tuning and its capo nobody could play a song.
 */
export function songMetadataHeader(
  metadata: ReadonlyMap<string, string>,
  style: SongDisplayStyle,
  song: ShownPitch,
  notation: ChordNotation,
  knownTitle = '',
): SongMetadataHeader | undefined {
  // Decides whether key, capo and the other facts of `headerFacts` may show. A stored key alone
  // does not count, nor does a capo of 0.
  const isNamed = metadata.size > 0 || knownTitle !== '' || Boolean(song.capo)
  const { titleStyle, metadataStyle } = style
  const value = (name: string) => metadata.get(name)?.trim() ?? ''
  // Returns a list of none or one, so that callers can spread it without asking whether the value
  // is there.
  const line = (role: HeaderLine['role'], text: string, lineStyle = metadataStyle): HeaderLine[] =>
    text === '' ? [] : [{ role, text, style: lineStyle }]

  // The title of the text goes before the known one. The author steps in only where there is no
  // artist entry at all; a blank artist gives no line.
  const lines = [
    ...(style.showTitleBlock
      ? [...line('title', value('title') || knownTitle, titleStyle), ...line('line', value('subtitle'))]
      : []),
    ...(style.showAuthorBlock
      ? [
          ...line('line', metadata.has('artist') ? value('artist') : value('author')),
          ...line('note', value('album')),
        ]
      : []),
  ]
  const { tuning } = song
  // The tuning stands outside the `isNamed` check, so it shows even for a text without metadata.
  const facts: HeaderFact[] = style.showKeyBlock
    ? [
        ...(tuning ? [{ type: 'tuning', tuning } as const] : []),
        ...(isNamed ? headerFacts(metadata, song, notation) : []),
      ]
    : []
  // The pattern matches the empty place before a first character other than ©, so `2020 A` becomes
  // `© 2020 A`. An empty value has no first character, stays empty and gives no line.
  const credits = style.showKeyBlock
    ? [
        ...creditRoles.flatMap((credit) => line('line', value(credit)).map((line) => ({ ...line, credit }))),
        ...line('note', value('copyright').replace(/^(?=[^©])/, '© ')),
      ]
    : []
  return lines.length + facts.length + credits.length > 0 ? { lines, facts, credits } : undefined
}

function headerFacts(
  metadata: ReadonlyMap<string, string>,
  { songKey, capo, transposeSteps, shownKey }: ShownPitch,
  notation: ChordNotation,
): HeaderFact[] {
  const facts: HeaderFact[] = []
  const original = songKey ?? ''
  // The key in the text is taken as it stands, without transposing it again; only the stored key
  // is moved here. With `A` in the text, a stored `G` and 2 steps, the header shows A and names G
  // as the original.
  const key = metadata.get('key') || transposedKey(original, transposeSteps)
  // `??` lets a stored 0 stand, where `||` would fall through to the capo of the text. What cannot
  // be read as a number counts as no capo.
  const number = capo ?? readWholeNumber(metadata.get('capo') ?? '') ?? 0
  // A capo's line names the key too, as it is gripped and as it is heard.
  if (key !== '') {
    // Without a stored key there is no original to name, and one equal to the shown key would say
    // nothing new.
    const isMoved = transposeSteps !== 0 && original !== '' && original !== key
    if (isMoved || number === 0)
      facts.push({
        type: 'key',
        key: chordNameInNamingSystem(key, notation),
        originalKey: isMoved ? chordNameInNamingSystem(original, notation) : undefined,
      })
  }
  // For D with a capo on 2 and no transposition, this is the only fact that names the key. After a
  // transposition the key has its own fact too. `shownKey` serves only where no key is known.
  if (number > 0) facts.push({ type: 'capo', number, name: key || shownKey })

  const text = (type: 'plain' | 'year' | 'duration', value = '') => {
    if (value.trim() !== '') facts.push({ type, text: value.trim() })
  }
  // The `&&` passes a missing or empty tempo on as it is, so that no `BPM` stands without a
  // number.
  text('plain', metadata.get('tempo') && `${metadata.get('tempo')} BPM`)
  text('plain', metadata.get('time'))
  text('year', metadata.get('year'))
  text('duration', metadata.get('duration'))
  return facts
}

function transposedKey(key: string, steps: number): string {
  // Without a move the key keeps the spelling it was stored with.
  return steps === 0 ? key : transposeChordSymbol(key, steps, spellingContextForKey(key, steps))
}
