import { directiveValue } from '../../song/model/fieldDirective.ts'
import { isPlainWord } from '../../song/model/transposeWrittenChord.ts'
import { isRepeatMark, readChordLine } from './chordLine.ts'

/** What a line such as "[Verse 2]", "Chorus:" or "Intro: G D" says of the lines below it. */
export interface SheetHeader {
  readonly kind: 'verse' | 'chorus' | 'pre_chorus' | 'bridge'
  /** Null where the kind says it all: the app names that in the language of its user. */
  readonly label: string | null
  /** What stands behind the name on its line. */
  readonly rest: string
}

const names =
  'Verse|Chorus|Pre-?\\s?Chorus|Post-?\\s?Chorus|Bridge|Intro|Outro|Interlude|Coda|Tag|Hook|Refrain|' +
  'Solo|Instrumental|Break|Ending|Strophe'
const repeats = '\\(?(?:\\d+\\s*[x×]|[x×]\\s*\\d+)\\)?'
const namePattern = `(?:(?:${names})(?:\\s*\\d+)?(?:\\s*${repeats})?)`

const plainHeader = new RegExp(`^[(<*=_#~-]*\\s*(${namePattern})\\s*[)>*=_#~-]*\\s*:?$`, 'i')
/** Chords may stand beside the name. */
const headerBesideChords = new RegExp(`^(${namePattern})\\s*(:?)\\s+(.+)$`, 'i')
const bracketHeader = /^\[([^[\]]+)\]\s*:?\s*(.*)$/

const kinds: readonly [RegExp, SheetHeader['kind']][] = [
  [/^pre-?\s?chorus/i, 'pre_chorus'],
  [/^(?:chorus|refrain)/i, 'chorus'],
  [/^bridge/i, 'bridge'],
]

export function readSheetHeader(line: string): SheetHeader | undefined {
  const text = line.trim()
  const plain = plainHeader.exec(text)
  if (plain) return header(plain[1]!, '')
  const [, bracketed, after = ''] = bracketHeader.exec(text) ?? []
  if (bracketed && isHeaderName(bracketed)) {
    return isRepeatMark(after) ? header(`${bracketed} ${after}`, '') : header(bracketed, after)
  }
  const [, name, colon, rest = ''] = headerBesideChords.exec(text) ?? []
  const chords = name && readChordLine(rest)
  return chords && (colon || chords.tokens.length > 1) ? header(name, rest) : undefined
}

/** Brackets hold chords and remarks too; a letter that stands alone marks a part. */
const isHeaderName = (text: string) =>
  /^[A-H]$/.test(text) || (/\p{L}{3}/u.test(text) && (isPlainWord(text) || !/^[\s(]*[A-H]/.test(text)))

function header(name: string, rest: string): SheetHeader {
  const kind = kinds.find(([pattern]) => pattern.test(name))?.[1] ?? 'verse'
  const label = directiveValue(name)
  const isOnlyKind = label.toLowerCase().replace(/[-\s]/, '_').replace('prechorus', 'pre_chorus') === kind
  return { kind, label: isOnlyKind ? null : label, rest }
}
