import type { ChordDefinition } from './chordDefinition.ts'

/** A song's ChordPro text as structure. Shared by everyone who shows the song, so nobody changes it. */
export interface ChordProDocument {
  /** Values by long directive name, in order of first appearance; the first value of a name wins. */
  readonly metadata: ReadonlyMap<string, string>
  /** The shapes that the song gives its chords with {define}, all of them. */
  readonly definitions: readonly ChordDefinition[]
  readonly sections: readonly ChordProSection[]
  readonly passages: readonly ChordProPassage[]
}

/** Where a text has its chords without brackets, as grids do, or only quotes them. */
export interface ChordProPassage {
  readonly type: 'grid' | 'commentBlock'
  /** Offsets in the source text. */
  readonly start: number
  readonly end: number
}

export type ChordProSectionType =
  | 'verse'
  | 'chorus'
  | 'preChorus'
  | 'bridge'
  | 'tab'
  | 'grid'
  | 'lyrics'
  | 'commentBlock'
  | 'customBlock'
  | 'intro'
  | 'outro'
  | 'newPage'
  | 'columnBreak'
  | 'comment'
  | 'commentItalic'
  | 'commentBox'
  | 'chordDiagram'

export interface ChordProSection {
  readonly type: ChordProSectionType
  /** Empty for breaks and diagrams, and where a song only names a section that it repeats: {chorus}. */
  readonly lines: readonly ChordProLine[]
  readonly label: string | null
  /** Whether a directive opened the section; false for plain paragraphs, blank lines and what has no lines. */
  readonly explicit: boolean
  /** Only for chord diagrams. */
  readonly chordDefinition: ChordDefinition | null
  /** Whether a chord diagram, or the paragraph after one, stands on the line that the text before it began. */
  readonly continuesLine: boolean
}

export type ChordProCommentType = 'comment' | 'commentItalic' | 'commentBox'

export interface ChordProLine {
  /** Never empty: a blank line holds one segment with an empty lyric. */
  readonly segments: readonly ChordProSegment[]
  readonly type: 'lyric' | ChordProCommentType
  /** The name to show for a custom block that stands inside another section. */
  readonly blockLabel: string | null
}

/** A chord, or none, and the lyric that follows it. */
export interface ChordProSegment {
  /** Counts up through the document. Stored chord shapes name it, so the same text always gives the same ids. */
  readonly id: number
  readonly chord: string | null
  readonly lyric: string
  /** How many segments before this one carry exactly the same chord. Stored chord shapes name it too. */
  readonly chordOccurrence: number | null
  /** Offsets in the source text; the lyric has none when it is empty. */
  readonly lyricOffset: number | null
  readonly chordStart: number | null
  readonly chordEnd: number | null
}
