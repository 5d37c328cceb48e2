import { chordRootPattern } from '../../chords/model/noteSpelling.ts'
import {
  type SpellingContext,
  spellingContextForKey,
  transposeChordSymbol,
} from '../../chords/model/transposeChord.ts'
import { estimateKeyFromChords } from './estimateKey.ts'
import { gridLineChordTokens, rewriteGridTokens } from './gridLine.ts'
import { type SongPassage, songPassages } from './songPassages.ts'
import { transposeChordDirective } from './transposeChordDirective.ts'
import { isPlainWord, transposeWrittenChord } from './transposeWrittenChord.ts'

/** Moves every chord of a song, its key and its diagrams; comment blocks only quote chords and stay. */
export function transposeChordProText(text: string, steps: number): string {
  if (steps === 0) return text
  const passages = songPassages(text)
  const song = passages.filter(({ kind }) => kind !== 'comment')
  const key = keyDirectiveValue(song.map((passage) => passage.text).join('')) ?? estimateKey(song)
  const context = spellingContextForKey(key, steps)
  return passages.map((passage) => transposePassage(passage, steps, context)).join('')
}

/** The song's key as its text gives it; a value that does not begin with the name of a note is none. */
export function keyDirectiveValue(text: string): string | undefined {
  return /\{\s*(?:key|k)\s*:\s*([A-G][^{}]*)\}/i.exec(text)?.[1]?.trim()
}

function estimateKey(song: readonly SongPassage[]): string | undefined {
  const inline = song.flatMap(({ text }) => [...text.matchAll(/\[([^[\]\n]+)\]/g)].map(([, chord]) => chord!))
  const grids = song.filter(({ kind }) => kind === 'grid').flatMap(({ text }) => text.split('\n'))
  return estimateKeyFromChords([...inline, ...grids.flatMap(gridLineChordTokens)])
}

function transposePassage({ kind, text }: SongPassage, steps: number, context: SpellingContext): string {
  if (kind === 'comment') return text
  const transpose = (chord: string) => transposeWrittenChord(chord, steps, context)
  const transposed = text.replace(markup, (written, name?: string, value = '', chord = '') => {
    const directive = name?.toLowerCase()
    if (!directive) return `[${transpose(chord)}]`
    // The shape that a {define} gives belongs to the chord that it names.
    if (directive === 'define') return written
    if (directive !== 'chord') return `{${name}:${transposeKey(value, steps, context)}}`
    const opening = written.slice(0, written.indexOf(':') + 1)
    return `${opening}${transposeChordDirective(value, steps, context)}}`
  })
  if (kind === 'lyrics') return transposed
  const lines = transposed.split('\n').map((line) => rewriteGridTokens(line, transpose))
  return lines.join('\n')
}

const markup = /\{\s*(key|k|chord|define)\s*:([^{}]*)\}|\[([^[\]\n]*)\]/gi

/** Only the root moves: what follows it says no more than the mode. */
function transposeKey(value: string, steps: number, context: SpellingContext): string {
  const key = value.trim()
  const root = isPlainWord(key) ? undefined : chordRootPattern.exec(key)?.[1]
  return root ? ` ${transposeChordSymbol(root, steps, context)}${key.slice(root.length)}` : value
}
