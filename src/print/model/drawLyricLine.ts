/*
 * Sets one lyric line, with its chords above the syllables, in as many rows as the column needs.
 * The line and its extras are first cut into unbreakable atoms, which are dealt out greedily to
 * rows, and each row is then drawn with one common height for chords and one for text. The inner
 * functions share the looks, the diagram unit and the chord row's measures, which are worked out
 * once at the start. A line with nothing to show yields no figures.
 */
import { chordLabel } from '../../chart/model/chordLabel.ts'
import type { LyricCell, LyricLine } from '../../chart/model/lyricLine.ts'
import type { LineExtra } from '../../chart/model/sectionBody.ts'
import { textWords } from '../../chart/model/textWords.ts'
import { isKnownChordName } from '../../chords/model/chordSymbols.ts'
import { fingeringOccurrenceKey } from '../../chords/model/fingeringChoices.ts'
import { buildChordDiagram } from './buildChordDiagram.ts'
import type { PdfBlock } from './buildSongPdfBlocks.ts'
import { drawDefinition } from './drawDefinition.ts'
import { type Figure, type Mark, padded } from './figure.ts'
import { blockLook, chordLook, lineGap, type SongLook } from './songLook.ts'
import type { TextLook } from './typesetter.ts'

type Occurrences = LyricBlock['occurrences']
type LyricBlock = Extract<PdfBlock, { type: 'lyric' }>

/** What no line break tears: a word, or the cells of a word with chord changes inside. */
interface Atom {
  readonly width: number
  /** The width without the blanks at its end, which may stand beyond the edge. */
  readonly ink: number
  /**
   * A string is plain text that joins its neighbours in one run, cells carry chords, and a figure
   * is already drawn.
   */
  readonly content: string | readonly Cell[] | Figure
}

interface Cell {
  readonly width: number
  readonly chord: Figure | undefined
  readonly text: string
  /** A hyphen bridges the gap where a chord is wider than its syllable. */
  readonly hyphen: Mark | undefined
}

/** Chords above their syllables; one figure for each line on paper. */
export function drawLyricLine(
  look: SongLook,
  { line, occurrences, extras, style, readsFromRight }: LyricBlock,
  width: number,
): Figure[] {
  const { options, typesetter } = look
  const lyrics = blockLook(look, style)
  const chords = chordLook(look)
  const unit = diagramUnit(look, width)
  const { below, height: nameHeight } = chordRow(look, lyrics, chords)

  // Extras go through the same row filling, so they follow the words and move to a new row when
  // there is no room.
  const atoms = [...lineAtoms(line, occurrences), ...extras.flatMap(extraAtoms)]
  return fillRows(atoms, width).map(drawRow)

  function lineAtoms({ pieces }: LyricLine, occurrences: Occurrences): Atom[] {
    return pieces.flatMap((piece) => {
      if (typeof piece === 'string') return options.showLyrics ? words(piece) : []
      const cells = piece.flatMap((cell, index) => drawCell(cell, piece[index + 1], occurrences) ?? [])
      const total = cells.reduce((sum, cell) => sum + cell.width, 0)
      // A phrase that fits stays in one atom, which keeps a word with chord changes inside
      // together. A wider one is taken apart cell by cell.
      if (total <= width) return cells.length > 0 ? [{ width: total, ink: total, content: cells }] : []
      return cells.flatMap(narrowCell)
    })
  }

  function words(text: string): Atom[] {
    return textWords(text)
      .flatMap((word) => typesetter.partsOf(word, lyrics, width))
      .map((word) => ({
        width: typesetter.widthOf(word, lyrics),
        ink: typesetter.widthOf(word.trimEnd(), lyrics),
        content: word,
      }))
  }

  /** A phrase that is wider than the column keeps its first word below the chord; the others flow on. */
  function narrowCell(cell: Cell): Atom[] {
    // An atom of plain text carries no chord, so only the first word stays a cell. Its width
    // leaves room for the chord: a word of 20 under a chord of 24 at chord size 12 takes max(20,
    // 24 + 6) = 30. The hyphen goes, since the phrase's other words now follow. A cell of one word
    // or none can't be divided and stays whole.
    const [first = '', ...others] = words(cell.text)
    if (first === '' || others.length === 0) return [{ width: cell.width, ink: cell.width, content: [cell] }]
    const text = first.content as string
    const wide = Math.max(first.width, (cell.chord?.width ?? 0) + chords.size * 0.5)
    return [
      { width: wide, ink: wide, content: [{ ...cell, text, width: wide, hyphen: undefined }] },
      ...others,
    ]
  }

  function drawCell(
    { chord, text, blanks, continuesIntoNext }: LyricCell,
    next: LyricCell | undefined,
    occurrences: Occurrences,
  ): Cell | undefined {
    const name = options.showChords && chord ? chordFigure(chord, occurrences) : undefined
    const shown = options.showLyrics ? text : ''
    // Nothing to show; the caller drops the undefined, so no empty cell takes up width.
    if (!name && shown === '') return undefined
    const textWidth = typesetter.widthOf(shown, lyrics)
    if (!name) return { width: textWidth, chord: undefined, text: shown, hyphen: undefined }
    // A chord without words keeps its distance from the next by the blanks that were written after
    // it, plus a fixed share of the chord size.
    if (shown === '') {
      const room = chords.size * 0.8 + typesetter.widthOf(blanks, lyrics)
      return { width: name.width + room, chord: name, text: '', hyphen: undefined }
    }
    // The gap after a chord is tighter inside a word, so its syllables drift apart less. At chord
    // size 10, a chord of 20 over a syllable of 15 makes the cell max(15, 20 + 3) = 23 wide.
    const room = chords.size * (continuesIntoNext ? 0.3 : 0.5)
    const cellWidth = Math.max(textWidth, name.width + room)
    const hyphen =
      continuesIntoNext && next?.text && !line.readsFromRight
        ? hyphenBetween(textWidth, cellWidth, lyrics)
        : undefined
    return { width: cellWidth, chord: name, text: shown, hyphen }
  }

  function chordFigure(chord: NonNullable<LyricCell['chord']>, occurrences: Occurrences): Figure {
    const { voicings, settings } = look
    if (chord.isBarSymbol) return typesetter.line(chord.chord, chords)
    // A segment with no occurrence, missing or null, counts as the first, 0. The same place keys
    // both the shape and the subscript.
    const place = { chord: chord.chord, occurrence: occurrences[chord.segment] ?? 0 }
    // An unknown name, a missing shape or a piano shape falls through to the written chord name.
    if (options.chordDiagramPosition === 'topOfLine' && isKnownChordName(chord.chord)) {
      const shape = voicings.byPlace.get(fingeringOccurrenceKey(place))
      const number = voicings.subscripts.get(fingeringOccurrenceKey(place))
      if (shape && shape.instrument !== 'piano')
        return buildChordDiagram(look, { chord: chord.chord, shape, number }, unit)
    }
    return typesetter.line(chordLabel(place, settings.preferences.chordNotation, voicings.subscripts), chords)
  }

  function extraAtoms(extra: LineExtra): Atom[] {
    const gap = 8 * options.scale
    if ('line' in extra) {
      const [first, ...others] = lineAtoms(extra.line, extra.occurrences)
      // The gap has no ink, so it can stand at the end of a full row without forcing a break. If
      // the extra line shows nothing, its gap is left out too.
      return first ? [{ width: gap, ink: 0, content: { width: gap, height: 0 } }, first, ...others] : []
    }
    return extra.diagrams.map((definition) => {
      const content = padded(drawDefinition(look, definition, options.scale * options.chordDiagramScale), {
        left: gap,
      })
      return { width: content.width, ink: content.width, content }
    })
  }

  function drawRow(atoms: readonly Atom[]): Figure {
    const cells = atoms.flatMap(({ content }) => (isCells(content) ? content : []))
    const figures = atoms.flatMap(({ content }) =>
      isCells(content) || typeof content === 'string' ? [] : [content],
    )
    const names = cells.flatMap(({ chord }) => chord ?? [])
    const hasText = atoms.some(({ content }) => typeof content === 'string') || cells.some(({ text }) => text)
    // Names sit in a row that the song's look may make lower than they are; diagrams need their whole height.
    const highest = Math.max(0, ...names.map(({ height }) => height))
    // One diagram in the row is enough to pass this limit, and then the names beside it stand on
    // the foot of the diagram's height.
    const isNames = highest <= chords.size * 1.2
    const chordHeight = names.length === 0 ? 0 : isNames ? nameHeight : highest
    const textTop = chordHeight + (names.length > 0 && hasText ? below : 0)
    const ownHeight = textTop + (hasText ? lyrics.size * 1.12 : 0)
    const height = Math.max(ownHeight, ...figures.map((figure) => figure.height))
    // Extra figures taller than the row push chords and text down, so that all end at the same
    // foot. With 30 of its own and a figure of 50, the row is 50 high, top is 20, and the figure
    // lands at 30 - 50 + 20 = 0.
    const top = height - ownHeight

    const parts: { x: number; y: number; figure: Figure }[] = []
    const marks: Mark[] = []
    // Chords without words stand beside the label too.
    const used = atoms.slice(0, -1).reduce((sum, atom) => sum + atom.width, atoms.at(-1)?.ink ?? 0)
    // Moves a line that itself reads from the left to the right edge when its block reads from the
    // right.
    const start = readsFromRight ? Math.max(0, width - used) : 0
    // In a line that reads from the right, x counts from the right edge: a figure 40 wide at x 30
    // in a column of 200 starts at 130.
    const place = (x: number, y: number, figure: Figure) =>
      parts.push({ x: line.readsFromRight ? width - x - figure.width : start + x, y: top + y, figure })
    let x = 0
    let flowing = ''
    let flowStart = 0
    // Neighbouring words are collected and set as one line of text. The run must be closed before
    // cells or a figure are placed and once more after the last atom, or its words would be lost.
    const endFlow = () => {
      if (flowing.trim() !== '') place(flowStart, textTop, typesetter.line(flowing.trimEnd(), lyrics))
      flowing = ''
    }
    // This width is the atom's and hides the column's inside the loop.
    for (const { content, width } of atoms) {
      if (typeof content === 'string') {
        if (flowing === '') flowStart = x
        flowing += content
      } else {
        endFlow()
        let at = x
        for (const cell of isCells(content) ? content : []) {
          // Chords share a lower edge. A name higher than its row gets a negative offset and
          // reaches above it.
          if (cell.chord)
            place(at, isNames ? nameHeight - cell.chord.height : chordHeight - cell.chord.height, cell.chord)
          if (cell.text) place(at, textTop, typesetter.line(cell.text, lyrics))
          if (cell.hyphen) place(at, textTop, { width: cell.width, height: 0, marks: [cell.hyphen] })
          at += cell.width
        }
        if (!isCells(content)) place(x, ownHeight - content.height, content)
      }
      x += width
    }
    endFlow()
    return { width, height: height + lineGap(look, style), marks, parts }
  }
}

const isCells = (content: Atom['content']): content is readonly Cell[] => Array.isArray(content)

function fillRows(atoms: readonly Atom[], width: number): Atom[][] {
  const rows: Atom[][] = []
  // Starting at Infinity makes the first atom open the first row, so there is a last row to push
  // to. An atom wider than the column gets into a fresh row in the same way and is not dropped.
  let used = Infinity
  for (const atom of atoms) {
    // Only ink must fit: with 70 used of 100, a word of 30 plus a blank of 3 still goes in. The
    // small allowance absorbs rounding in the sums.
    if (used + atom.ink > width + 0.01) {
      rows.push([])
      used = 0
    }
    rows.at(-1)!.push(atom)
    used += atom.width
  }
  return rows
}

/** The spacing that the song's look gives its chords: above 0.5 a gap below them, under it a lower row. */
function chordRow(
  { style }: SongLook,
  lyrics: TextLook,
  chords: TextLook,
): { below: number; height: number } {
  // At lyric and chord size 12, a spacing of 1 gives a gap of 0.5 * 12 * 0.35 = 2.1 below the
  // chords, and a spacing of 0 lowers the row from 12 to 9.9. The row loses at most 45 percent of
  // the chord size.
  const distance = (style.chordSpacing - 0.5) * lyrics.size * 0.35
  return {
    below: Math.max(0, distance),
    height: chords.size - Math.min(Math.max(0, -distance), chords.size * 0.45),
  }
}

/** Diagrams above a line are never wider than the column. */
function diagramUnit({ options }: SongLook, width: number): number {
  const unit = options.scale * options.chordDiagramScale
  // A column 50 wide limits the unit to 47 / 58.5, about 0.8. Columns under 40 are treated as 40,
  // so the unit shrinks no further there.
  return Math.min(unit, (Math.max(40, width) * 0.94) / 58.5)
}

function hyphenBetween(textWidth: number, cellWidth: number, { size, color }: TextLook): Mark | undefined {
  // At size 10, a syllable of 15 in a cell of 23 gets min(3, 23 - 15 - 2) = 3, centred on 19, so
  // from 17.5 to 20.5. A gap of 2.5 or less leaves too short a stroke, and none is drawn.
  const length = Math.min(0.3 * size, cellWidth - textWidth - 0.2 * size)
  if (length <= 0.05 * size) return undefined
  const middle = (textWidth + cellWidth) / 2
  const y = 0.62 * size
  return {
    kind: 'line',
    from: [middle - length / 2, y],
    to: [middle + length / 2, y],
    outline: { color, width: size * 0.06 },
  }
}
