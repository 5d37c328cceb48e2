/*
 * Writes a progression as ChordPro text: the title, then the chords of each section in brackets,
 * set off by an empty line. Sections without chords drop out first, and what is left decides
 * whether section directives are written.
 */
import {
  allProgressionSections,
  chordsOfSection,
  type ProgressionWorkspace,
  progressionChordName,
} from './progression.ts'

const chordsInLine = 4

/** The chords as a song: a verse alone needs no sections. */
export function buildChordProSketch(progression: ProgressionWorkspace, title: string): string {
  const sections = allProgressionSections.flatMap((section) => {
    const chords = chordsOfSection(progression, section).map((chord) => `[${progressionChordName(chord)}]`)
    return chords.length > 0 ? { section, lines: linesOf(chords) } : []
  })
  // Without any chords this is true as well, and the text is just the title line.
  const isPlain = sections.every(({ section }) => section === 'verse')
  const parts = sections.map(({ section, lines }) =>
    isPlain ? lines : [`{start_of_${section}}`, ...lines, `{end_of_${section}}`],
  )
  return [`{title: ${title}}`, ...parts.flatMap((lines) => ['', ...lines]), ''].join('\n')
}

function linesOf(chords: readonly string[]): string[] {
  // Rounded up, so that five chords give a line of four and a line of one.
  const count = Math.ceil(chords.length / chordsInLine)
  return Array.from({ length: count }, (_, line) =>
    chords.slice(line * chordsInLine, (line + 1) * chordsInLine).join(' '),
  )
}
