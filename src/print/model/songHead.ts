import { creditRoles, creditText } from '../../chart/model/credits.ts'
import { capoLine } from '../../chords/model/capoKeys.ts'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import { unusualTuning } from '../../chords/model/chordTunings.ts'
import { tuningLine } from '../../chords/model/tuningNames.ts'
import { readWholeNumber } from '../../ui/model/wholeNumber.ts'
import { type Alignment, type Figure, rule, space, stack } from './figure.ts'
import { blockLook, type SongLook } from './songLook.ts'
import type { SongToPrint } from './songToPrint.ts'
import type { TextLook } from './typesetter.ts'

interface HeadValues {
  readonly title: string
  readonly artist: string
  readonly key: string
}

/** What the text says of the song, else what the library knows: many texts hold nothing but the song. */
export function headValues(
  metadata: ReadonlyMap<string, string>,
  song: Pick<SongToPrint, 'title' | 'artist' | 'key'>,
): HeadValues {
  // A value of nothing but blanks counts as missing.
  const value = (name: string) => metadata.get(name)?.trim() ?? ''
  // The first name that is filled in wins, so a text with a composer but no artist prints the
  // composer, even if the library knows an artist.
  const byline = ['artist', 'composer', 'author', 'subtitle'].map(value).find((text) => text !== '')
  return {
    title: value('title') || song.title,
    artist: byline ?? song.artist,
    key: value('key') || (song.key ?? ''),
  }
}

/** The lines above a printed song. */
export function buildSongHead(
  look: SongLook,
  metadata: ReadonlyMap<string, string>,
  { title, artist, key, originalKey }: HeadValues & Pick<SongToPrint, 'originalKey'>,
  /** The head of a song that is read from the right stands there. */
  { width, align }: { readonly width: number; readonly align: Alignment | undefined },
): Figure {
  const { options, style, typesetter } = look
  const { scale } = options
  const { t } = look.settings
  const value = (name: string) => metadata.get(name)?.trim() ?? ''
  const lines: Figure[] = []
  // Empty texts add no line, which the check for an empty head below relies on. A size of 20 with
  // a line height of 1.2 gives 4 points of leading.
  const write = (text: string, textLook: TextLook, lineHeight = 1) => {
    const leading = textLook.size * (lineHeight - 1)
    if (text !== '') lines.push(typesetter.paragraph(text, textLook, { width, leading, align }))
  }
  const details = blockLook(look, style.metadataStyle)
  const facts = blockLook(look, style.keyCapoStyle)

  if (options.showTitle) {
    write(title, blockLook(look, style.titleStyle), style.titleStyle.lineHeight)
  }
  if (options.showArtist) {
    write(artist, details, style.metadataStyle.lineHeight)
  }
  if (options.showKeyCapo) {
    // A capo set in the style goes before the one in the text. Zero there counts as not set, and a
    // text without a readable number means no capo.
    const capo = style.capo || (readWholeNumber(value('capo')) ?? 0)
    write(keyAndCapo(look, key, originalKey, capo), facts)
    const tuning = unusualTuning(style, look.settings.customTunings)
    if (tuning) write(tuningLine(t, tuning), facts)
  }
  if (options.showMeta) {
    const duration = value('duration')
    // Missing parts are dropped before joining, so the bullet appears just when both album and
    // duration are there.
    write(
      [value('album'), duration && t('Duration: {duration}', { duration })].filter(Boolean).join('  •  '),
      facts,
    )
    for (const role of creditRoles) {
      const name = value(role)
      if (name !== '') write(creditText(t, role, name), details)
    }
    const copyright = value('copyright')
    // Two points below the metadata size but at least 1, then scaled: 12 at a scale of 1.5 gives
    // 15.
    const size = Math.max(1, style.metadataStyle.fontSize - 2) * scale
    // Puts the sign before a text that does not begin with it: "2020 Ann" becomes "© 2020 Ann".
    if (copyright !== '') write(copyright.replace(/^(?=[^©])/, '© '), { ...details, size })
  }
  // A head without lines takes no height, so neither the gap nor the separator is added.
  if (lines.length === 0) return space(0, width)
  lines.push(space(6 * scale))
  if (options.showHeaderSeparator) lines.push(rule(width), space(6 * scale))
  return stack(lines, { width })
}

function keyAndCapo({ settings }: SongLook, key: string, originalKey: string | null, capo: number): string {
  const { preferences, t } = settings
  const nameOf = (written: string) => chordNameInNamingSystem(written, preferences.chordNotation)
  // Without a known original key, the song counts as not moved.
  const isMoved = originalKey && originalKey !== key
  const named =
    key &&
    (isMoved
      ? t('Key: {key} (original: {originalKey})', { key: nameOf(key), originalKey: nameOf(originalKey) })
      : t('Key: {key}', { key: nameOf(key) }))
  if (capo === 0) return named
  // The capo's line names the key too, as it is gripped and as it is heard.
  return [isMoved && named, capoLine(t, capo, key, preferences)].filter(Boolean).join(' / ')
}
