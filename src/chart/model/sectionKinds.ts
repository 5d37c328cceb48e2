/*
 * Groups section types into numbered ones, lyrics, remarks and breaks, so that labels and layout
 * ask the same predicates.
 */
import type { ChordProSectionType } from '../../song/model/chordProDocument.ts'

type Types = ReadonlySet<ChordProSectionType>

const numberedTypes: Types = new Set(['verse', 'chorus', 'preChorus', 'bridge', 'intro', 'outro'])
/**
 * Spreads the numbered kinds, so a kind added to them counts as lyrics too and can take inline
 * diagrams.
 */
const lyricTypes: Types = new Set([...numberedTypes, 'lyrics', 'customBlock'])
const commentTypes: Types = new Set(['comment', 'commentItalic', 'commentBox', 'commentBlock'])

export const isNumberedSection = (type: ChordProSectionType) => numberedTypes.has(type)
export const isLyricSection = (type: ChordProSectionType) => lyricTypes.has(type)
export const isCommentSection = (type: ChordProSectionType) => commentTypes.has(type)
export const isBreak = (type: ChordProSectionType) => type === 'newPage' || type === 'columnBreak'
