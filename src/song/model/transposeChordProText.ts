/*
 * Transposes a whole song in two rounds. The first gathers the chords and the key outside comment
 * blocks and settles one spelling for the song; the second rewrites the passages with it and joins
 * them again. In a passage, one pattern finds directives and bracketed chords, and grids then get
 * a further pass for their bare chords. What is not recognized goes back as it was written.
 */
import { chordRootPattern } from '../../chords/model/noteSpelling.ts'
import {
  type SpellingContext,
  spellingContextForKey,
  transposeChordSymbol,
} from '../../chords/model/transposeChord.ts'
import { chordTokenText, isRepeatMark, namesNotes, readChordLine, rewriteChordLine } from './chordLine.ts'
import { canonicalDirectiveKey, commentDirectiveKind, commentNames } from './directives.ts'
import { estimateKeyFromChords } from './estimateKeyFromChords.ts'
import { gridLineChordTokens, rewriteGridTokens } from './gridLine.ts'
import { directiveValueSource, joinContinuedLines } from './lineContinuation.ts'
import { type SongPassage, songPassages } from './songPassages.ts'
import { transposeChordDirective } from './transposeChordDirective.ts'
import { isPlainWord, transposeWrittenChord } from './transposeWrittenChord.ts'

/** Moves every chord of a song, its key and its diagrams; comment blocks only quote chords and stay. */
export function transposeChordProText(text: string, steps: number): string {
  // Even a move by nothing would rewrite text, for example {key:C} as {key: C}.
  if (steps === 0) return text
  const passages = songPassages(text)
  const song = passages.filter(({ kind }) => kind !== 'comment')
  const chords = chordsOfText(song)
  // Gathered from the untransposed text, since key and spelling must be known before the first
  // chord is moved.
  const key =
    keyFromKeyDirective(song.map((passage) => passage.text).join('')) ?? estimateKeyFromChords(chords)
  // Signs and the German H are habits of the song as a whole: a single [B♭] or [H7] decides for
  // all its chords. Words such as "Hold" must not count as an H chord.
  const context = {
    ...spellingContextForKey(key, steps),
    writesSigns: chords.some((chord) => /^[A-H]?[♭♯]/.test(chord.trim())),
    writesH: chords.some((chord) => /^\s*\(?H/.test(chord) && !isPlainWord(chord)),
  }
  return passages.map((passage) => transposePassage(passage, steps, context)).join('')
}

/** The song's key as its text gives it; a value that does not begin with the name of a note is none. */
function keyFromKeyDirective(text: string): string | undefined {
  // The first usable value wins, so an empty {key: } is passed over and a later change of key has
  // no say.
  return text
    .matchAll(directivePattern('key|k'))
    .map(([, , value]) => readValue(value!))
    .find((value) => /^[A-H]/i.test(value))
}

/**
 * Grid passages are searched twice, for chords in brackets and for bare ones in their rows.
 * Brackets may also hold words such as "Chorus"; they are not sorted out here.
 */
function chordsOfText(song: readonly SongPassage[]): string[] {
  const inline = song.flatMap(({ text }) => [...text.matchAll(/\[([^[\]\n]+)\]/g)].map(([, chord]) => chord!))
  const grids = song.filter(({ kind }) => kind === 'grid').flatMap(({ text }) => text.split('\n'))
  return [...inline, ...grids.flatMap(gridLineChordTokens)]
}

function transposePassage({ kind, text }: SongPassage, steps: number, context: SpellingContext): string {
  if (kind === 'comment') return text
  const transpose = (chord: string) => transposeWrittenChord(chord, steps, context)
  // The directive is the first alternative of the pattern, so brackets inside a matched directive
  // are taken with it and do not get moved a second time. Without a name, the match is a bracket.
  const transposed = text.replace(chordMarkupPattern, (written, name?: string, value = '', chord = '') => {
    const directive = name?.toLowerCase()
    if (!directive) return `[${transpose(chord)}]`
    // The shape that a {define} gives belongs to the chord that it names.
    if (directive === 'define') return written
    if (directive === 'chord') {
      // Keeps the spacing and capitals before the value, as in "{ Chord:".
      const opening = written.slice(0, written.indexOf(':') + 1)
      return `${opening}${transposeChordDirective(value, steps, context)}}`
    }
    if (isCommentDirective(directive)) return `{${name}:${transposeRemark(value, transpose)}}`
    // The name keeps its capitals but loses the spaces around it: { K : Ebm } up 2 becomes {K:
    // Fm}.
    const key = transposeKey(readValue(value), steps, context)
    return key === undefined ? written : `{${name}: ${key}}`
  })
  if (kind === 'lyrics') return transposed
  // Bare chords are looked for line by line, and a line in the passage that is no grid row comes
  // back unchanged.
  const lines = transposed.split('\n').map((line) => rewriteGridTokens(line, transpose))
  return lines.join('\n')
}

/**
 * Group 1 is the name and group 2 the value. What orElse adds stands after the closing brace, so
 * it is an alternative to the whole directive. Just spaces may come between name and colon, which
 * keeps {keys: C} from passing as a key.
 */
const directivePattern = (names: string, orElse = '') =>
  new RegExp(String.raw`\{\s*(${names})\s*:(${directiveValueSource})\}${orElse}`, 'gi')

const isCommentDirective = (name: string) => commentDirectiveKind(canonicalDirectiveKey(name)) !== undefined

/**
 * Built when the module loads, so directivePattern has to be defined above it. The added
 * alternative brings group 3, the content of a bracket, which may be empty.
 */
const chordMarkupPattern = directivePattern(
  ['key|k|chord|define', ...commentNames].join('|'),
  String.raw`|\[([^[\]\n]*)\]`,
)

/** A remark may quote chords in brackets, and end in some: "Intro: G C D". */
function transposeRemark(remark: string, transpose: (chord: string) => string): string {
  const written = remark.replace(/\[([^[\]\n]*)\]/g, (_, chord: string) => `[${transpose(chord)}]`)
  const words = [...written.matchAll(/\S+/g)]
  // In " Intro: G C D (2x)" the last real word is "Intro:", since (2x) is a repeat mark. Chords
  // are then looked for behind it, from G at index 8. Without any such word the index is -1 and
  // the search begins at the first word.
  const lastWord = words.findLastIndex(
    ([word]) => /\p{L}/u.test(word) && !isRepeatMark(word) && !chordTokenText(word),
  )
  const start = words.slice(lastWord + 1).find(([word]) => chordTokenText(word))?.index
  // Notes that are named as such, as in "Tuning: D A D", are not chords to move.
  const chords = start !== undefined && !namesNotes(written) && readChordLine(written.slice(start))
  // A single chord at the end proves too little: in "Play A" it stays.
  if (!chords || chords.chordCount < 2) return written
  return written.slice(0, start) + rewriteChordLine(written.slice(start), chords, transpose)
}

const readValue = (value: string) => joinContinuedLines(value).trim()

/** Only the root moves: what follows it says no more than the mode. Undefined when the text names no key. */
function transposeKey(key: string, steps: number, context: SpellingContext): string | undefined {
  // Undefined here makes the caller keep the directive as written.
  const root = isPlainWord(key) ? undefined : chordRootPattern.exec(key)?.[1]
  return (
    root && transposeChordSymbol(root, steps, { ...context, writesSigns: undefined }) + key.slice(root.length)
  )
}
