import { chordRootPattern } from '../../chords/model/noteSpelling.ts'
import {
  type SpellingContext,
  spellingContextForKey,
  transposeChordSymbol,
} from '../../chords/model/transposeChord.ts'
import { estimateKeyFromChords } from './estimateKeyFromChords.ts'
import { gridLineChordTokens, rewriteGridTokens } from './gridLine.ts'
import { directiveValueSource, joinContinuedLines } from './lineContinuation.ts'
import { type SongPassage, songPassages } from './songPassages.ts'
import { transposeChordDirective } from './transposeChordDirective.ts'
import { isPlainWord, transposeWrittenChord } from './transposeWrittenChord.ts'

/** Moves every chord of a song, its key and its diagrams; comment blocks only quote chords and stay. */
export function transposeChordProText(text: string, steps: number): string {
  if (steps === 0) return text
  const passages = songPassages(text)
  const song = passages.filter(({ kind }) => kind !== 'comment')
  const chords = chordsOfText(song)
  const key =
    keyFromKeyDirective(song.map((passage) => passage.text).join('')) ?? estimateKeyFromChords(chords)
  const context = {
    ...spellingContextForKey(key, steps),
    writesSigns: chords.some((chord) => /^[A-H]?[♭♯]/.test(chord.trim())),
    writesH: chords.some((chord) => /^\s*\(?H/.test(chord) && !isPlainWord(chord)),
  }
  return passages.map((passage) => transposePassage(passage, steps, context)).join('')
}

/** The song's key as its text gives it; a value that does not begin with the name of a note is none. */
function keyFromKeyDirective(text: string): string | undefined {
  return text
    .matchAll(directivePattern('key|k'))
    .map(([, , value]) => readValue(value!))
    .find((value) => /^[A-G]/i.test(value))
}

function chordsOfText(song: readonly SongPassage[]): string[] {
  const inline = song.flatMap(({ text }) => [...text.matchAll(/\[([^[\]\n]+)\]/g)].map(([, chord]) => chord!))
  const grids = song.filter(({ kind }) => kind === 'grid').flatMap(({ text }) => text.split('\n'))
  return [...inline, ...grids.flatMap(gridLineChordTokens)]
}

function transposePassage({ kind, text }: SongPassage, steps: number, context: SpellingContext): string {
  if (kind === 'comment') return text
  const transpose = (chord: string) => transposeWrittenChord(chord, steps, context)
  const transposed = text.replace(chordMarkupPattern, (written, name?: string, value = '', chord = '') => {
    const directive = name?.toLowerCase()
    if (!directive) return `[${transpose(chord)}]`
    // The shape that a {define} gives belongs to the chord that it names.
    if (directive === 'define') return written
    if (directive === 'chord') {
      const opening = written.slice(0, written.indexOf(':') + 1)
      return `${opening}${transposeChordDirective(value, steps, context)}}`
    }
    const key = transposeKey(readValue(value), steps, context)
    return key === undefined ? written : `{${name}: ${key}}`
  })
  if (kind === 'lyrics') return transposed
  const lines = transposed.split('\n').map((line) => rewriteGridTokens(line, transpose))
  return lines.join('\n')
}

const directivePattern = (names: string, orElse = '') =>
  new RegExp(String.raw`\{\s*(${names})\s*:(${directiveValueSource})\}${orElse}`, 'gi')

const chordMarkupPattern = directivePattern('key|k|chord|define', String.raw`|\[([^[\]\n]*)\]`)

const readValue = (value: string) => joinContinuedLines(value).trim()

/** Only the root moves: what follows it says no more than the mode. Undefined when the text names no key. */
function transposeKey(key: string, steps: number, context: SpellingContext): string | undefined {
  const root = isPlainWord(key) ? undefined : chordRootPattern.exec(key)?.[1]
  return (
    root && transposeChordSymbol(root, steps, { ...context, writesSigns: undefined }) + key.slice(root.length)
  )
}
