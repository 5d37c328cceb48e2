import type { ChordProSection, ChordProSectionType } from '../../song/model/chordProDocument.ts'
import { isBlankLine } from './renderableLines.ts'
import { isNumberedSection } from './sectionKinds.ts'
import type { SongViewPreferences } from './songViewPreferences.ts'

export type NamedSectionType = Exclude<
  ChordProSectionType,
  | 'lyrics'
  | 'comment'
  | 'commentItalic'
  | 'commentBox'
  | 'commentBlock'
  | 'newPage'
  | 'columnBreak'
  | 'chordDiagram'
>

/** The words that the song gives, or the name of the kind in the user's language with its number. */
export type SectionLabel =
  { readonly text: string } | { readonly type: NamedSectionType; readonly number?: number }

export interface SectionOrdinal {
  readonly number: number
  readonly total: number
}

/** Whether a song names a section without writing it out again: the band plays it all the same. */
export const isOnlyNamed = ({ explicit, lines }: ChordProSection) => explicit && lines.every(isBlankLine)

export function sectionLabel(
  section: ChordProSection,
  ordinal: SectionOrdinal | undefined,
  { showVerseLabel, numberSectionLabels }: SongViewPreferences,
): SectionLabel | undefined {
  const { type, label, explicit } = section
  const text = type === 'grid' ? '' : (label?.trim() ?? '')
  if (text !== '') return { text }
  switch (type) {
    case 'customBlock':
    case 'tab':
    case 'grid':
      return { type }
    case 'verse':
      if (!isOnlyNamed(section) && !(showVerseLabel && explicit)) return undefined
      break
    case 'chorus':
    case 'preChorus':
    case 'bridge':
    case 'intro':
    case 'outro':
      break
    default:
      return undefined
  }
  return numberSectionLabels && ordinal && ordinal.total > 1 ? { type, number: ordinal.number } : { type }
}

/** Counts the sections of each kind; paragraphs without a directive and repeats have no number. */
export function sectionOrdinals(sections: readonly ChordProSection[]): (SectionOrdinal | undefined)[] {
  const counts = new Map<ChordProSectionType, number>()
  const numbers = sections.map((section) => {
    const { type, explicit } = section
    if (!isNumberedSection(type) || (type === 'verse' && !explicit) || isOnlyNamed(section)) return undefined
    const number = (counts.get(type) ?? 0) + 1
    counts.set(type, number)
    return number
  })
  return sections.map(({ type }, index) => {
    const number = numbers[index]
    return number === undefined ? undefined : { number, total: counts.get(type)! }
  })
}
