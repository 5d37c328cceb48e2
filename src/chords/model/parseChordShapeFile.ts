/*
 * Reads chord definitions line by line and keeps each playable shape once, in the order of the
 * text. A line passes through one pattern, then its name and frets are checked, and finally its
 * spelling and base fret are brought to the form used for comparing shapes.
 */
import type { ChordFingering } from './chordFingering.ts'
import type { ChordQualityKey } from './chordQualities.ts'
import { lastFret } from './chordShapeFilter.ts'
import { normalizeChordName } from './chordSymbols.ts'
import { defaultChordTuning } from './chordTunings.ts'
import { shapeFrom } from './fingeringPitches.ts'
import { normalizeNoteSpelling } from './noteSpelling.ts'

export type ImportedChordShape = Pick<ChordFingering, 'positions' | 'fingers' | 'baseFret' | 'isFavorite'> & {
  readonly root: string
  readonly quality: ChordQualityKey
}

const definition = /\{define\s+(.+?)\s*\|([^#]+)#([^#]*)#(\d+)\}(D?)/

/**
 * Guitar shapes as a chord app writes them, one in a line: "{define Am7 |x:0:2:2:0:0#x:x:2:3:x:x#01}". Lines that are no
 * chord, or that no guitar can play, are left out, and so are repeated ones.
 */
export function parseChordShapeFile(text: string): ImportedChordShape[] {
  const shapes = new Map<string, ImportedChordShape>()
  for (const line of text.split('\n')) {
    const shape = line.trim().startsWith('#') ? undefined : readDefinition(line)
    if (!shape) continue
    // Built from the normalized values, so A#7 and Bb7 meet in one key. Fingers and favourite mark
    // are not part of it: the first line wins.
    const key = [shape.root, shape.quality, shape.positions, shape.baseFret].join('|')
    if (!shapes.has(key)) shapes.set(key, shape)
  }
  return [...shapes.values()]
}

function readDefinition(line: string): ImportedChordShape | undefined {
  const [, name = '', frets = '', fingers = '', base = '', mark] = definition.exec(line) ?? []
  const chord = normalizeChordName(name)
  const positions = frets.split(':').map(readFret)
  const strings = defaultChordTuning('guitar').openNotes.length
  if (!chord || positions.length !== strings || !positions.every(isOnNeck)) return undefined

  // Open and muted strings would pull the minimum below the base fret and hide that a line counts
  // from the nut.
  const fretted = positions.filter((position) => position > 0)
  // Base fret 0 is taken as 1.
  const baseFret = Math.max(1, Number(base))
  // Some count from the nut although they name a base fret.
  const countsFromNut = baseFret > 1 && fretted.length > 0 && Math.min(...fretted) >= baseFret
  const listed = fingers.split(':').map((finger) => Number(finger.trim()))
  // Written as a negation so that NaN, from an x, passes and becomes 0 below; a finger above 4
  // discards the whole fingering but not the shape.
  const isFingered = listed.length === strings && listed.every((finger) => !(finger > 4))
  return {
    root: normalizeNoteSpelling(chord.root),
    quality: chord.quality,
    positions: countsFromNut ? shapeFrom(positions, baseFret).positions : positions,
    fingers: isFingered ? listed.map((finger) => finger || 0) : positions.map(() => 0),
    baseFret,
    isFavorite: mark === 'D',
  }
}

/**
 * A blank fret becomes NaN, as Number would make it 0, an open string.
 */
const readFret = (text: string) => (/^\s*x\s*$/i.test(text) ? -1 : Number(text.trim() || Number.NaN))

const isOnNeck = (fret: number) => Number.isInteger(fret) && fret >= -1 && fret <= lastFret
