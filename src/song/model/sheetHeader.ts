import { isRepeatMark, namesNotes, readChordLine } from './chordLine.ts'
import { directiveValue } from './fieldDirective.ts'
import { isPlainWord } from './transposeWrittenChord.ts'

type SheetSection = 'verse' | 'chorus' | 'pre_chorus' | 'bridge'

/** What a line such as "[Verse 2]", "Chorus:" or "Intro: G D" says of the lines below it. */
export interface SheetHeader {
  readonly kind: SheetSection
  /** Null where the kind says it all: the app names that in the language of its user. */
  readonly label: string | null
  /** What stands behind the name on its line. */
  readonly rest: string
}

/** What musicians write above the parts of a song, in the languages of the app. C5 and C7 are chords, and so is "C2  G". */
const sectionNames: Readonly<Record<SheetSection, string>> = {
  pre_chorus: 'pre-?\\s?chorus|pre-?\\s?refrain|pré-?refrain|pré-?refrão',
  chorus:
    'chorus|c(?=[1-4]\\s*(?::|$))|r(?=\\s*\\d?:|$)|ref\\.?(?=\\s*\\d?:|$)|refr(?:ain|ão|én|en|äng|eng)|estribillo|coro|ritornello|omkvæd|kertosäe|nakarat|припев|приспів|サビ|후렴|副歌',
  bridge: 'bridge|puente|ponte|pont|brygga|бридж|брідж|브릿지',
  verse:
    'verse?|v(?=\\d)|\\d+[.)]$|stroph?e|strofa|estrofa|verso|couplet|zwrotka|sloka|säkeistö|куплет|' +
    'post-?\\s?chorus|intro(?:ducción|dução)?|outro|interlude|instrumental|zwischenspiel|coda|tag|hook|solo|break|' +
    'end(?:ing)?|riff|vamp|вступление|вступ|проигрыш|програш|соло|кода',
}

const kinds = Object.keys(sectionNames) as SheetSection[]
/** "x2", "(2x)", "(softly)" */
const remark = '(?:\\s*[-–—,]?\\s*(?:\\([^()]*\\)|\\d\\s*[x×]|[x×]\\s*\\d))?'
const namePattern = `(?:${Object.values(sectionNames).join('|')})(?:\\s*\\d+)?${remark}`

const plainHeader = new RegExp(`^[(<*=_#~-]*\\s*(${namePattern})\\s*[)>*=_#~-]*\\s*:?$`, 'iu')
/** Chords may stand beside the name; before a colon it may be any name. */
const headerBesideChords = new RegExp(`^(${namePattern})\\s*(:?)\\s+(.+)$`, 'iu')
const nameBesideChords = /^(\p{L}[^:|[\]{}]{0,30})():\s+(.+)$/u
const longestHeader = 500
const bracketHeader = /^\[([^[\]]+)\]\s*:?\s*(.*)$/

/** A letter in brackets is a chord, unless the sheet writes its chords without: then it marks a part. */
export function readSheetHeader(line: string, lettersMarkParts = false): SheetHeader | undefined {
  const text = line.trim()
  // Spaces by the thousand would be looked through once for each of them.
  if (text.length > longestHeader) return undefined
  const plain = plainHeader.exec(text)
  if (plain) return header(plain[1]!, '')
  const letter = lettersMarkParts && /^(?:\[([A-H])\]|([A-H]):)$/.exec(text)
  if (letter) return header((letter[1] ?? letter[2])!, '')
  const [, bracketed, after = ''] = bracketHeader.exec(text) ?? []
  if (bracketed && isHeaderName(bracketed)) {
    return isRepeatMark(after) ? header(`${bracketed} ${after}`, '') : header(bracketed, after)
  }
  for (const pattern of [headerBesideChords, nameBesideChords]) {
    const [, name = '', colon, rest = ''] = pattern.exec(text) ?? []
    const fewest = colon ? 1 : 2
    if (!namesNotes(name) && (readChordLine(rest)?.chordCount ?? 0) >= fewest) return header(name, rest)
  }
  return undefined
}

/** Brackets hold chords and remarks too. */
const isHeaderName = (text: string) =>
  /\p{L}{3}/u.test(text) && (isPlainWord(text) || !/^[\s(]*[A-H]/.test(text))

function header(name: string, rest: string): SheetHeader {
  const kind = kinds.find((kind) => new RegExp(`^(?:${sectionNames[kind]})`, 'iu').test(name)) ?? 'verse'
  const label = directiveValue(name)
  const isOnlyKind = label.toLowerCase().replace(/^pre[-\s]?/, 'pre_') === kind
  return { kind, label: isOnlyKind ? null : label, rest }
}
