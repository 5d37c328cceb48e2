/*
 * Holds the catalogue of what can be inserted into a song, and picks the spelling of an item for a
 * directive style. Small builders give each kind of item the same form. Menus filter the list by
 * group and by wrap label, while the inserting code reads the snippet itself to find where the
 * caret goes, so the punctuation and line breaks in these strings matter.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import type { ChordProDirectiveStyle } from '../../song/model/chordProDirectiveStyle.ts'

/** Something that musicians write into a song without typing it. */
export interface ChordPaletteItem {
  /**
   * Decides the heading in the menu and also how selected words are enclosed: in brackets, as a
   * directive's value, or between two lines.
   */
  readonly group: 'chords' | 'sections' | 'metadata'
  readonly shortForm: string
  /**
   * Absent where both styles share one spelling; snippetOf then falls back to the short form.
   */
  readonly longForm?: string
  /** Stands on a line of its own. */
  readonly ownLine: boolean
  /**
   * A function, since the language is known only when a menu asks.
   */
  readonly insertLabel: (t: Messages) => string
  /** What it does to selected words; absent where it cannot enclose any. */
  readonly wrapLabel?: (t: Messages) => string
}

type Label = (t: Messages) => string

/**
 * The caret goes before the closing brace, and a selection is written there after a space: "{t:}"
 * around "Hey" becomes "{t: Hey}".
 */
const directive = (name: string, insertLabel: Label, wrapLabel?: Label): ChordPaletteItem => ({
  group: 'metadata',
  shortForm: `{${name}:}`,
  ownLine: true,
  insertLabel,
  wrapLabel,
})

/**
 * Without a colon or a line break the caret goes behind the snippet. Having no wrap label, markers
 * are not offered while words are selected.
 */
const marker = (name: string, insertLabel: Label): ChordPaletteItem => ({
  group: 'sections',
  shortForm: `{${name}}`,
  ownLine: true,
  insertLabel,
})

/**
 * Wrapping splits the snippet at its line breaks and uses the first and third parts, so the empty
 * line between them has to stay.
 */
const block = (letters: string, name: string, insertLabel: Label, wrapLabel: Label): ChordPaletteItem => ({
  group: 'sections',
  shortForm: `{so${letters}}\n\n{eo${letters}}`,
  longForm: `{start_of_${name}}\n\n{end_of_${name}}`,
  ownLine: true,
  insertLabel,
  wrapLabel,
})

/** In the order in which they are offered. */
export const insertItems: readonly ChordPaletteItem[] = [
  {
    group: 'chords',
    shortForm: '[]',
    ownLine: false,
    // This item has to stay first in the list: quickInsertion takes entry 0 for the digit 0.
    insertLabel: (t) => t('Chord'),
    wrapLabel: (t) => t('Mark as Chord'),
  },
  directive(
    't',
    (t) => t('song title'),
    (t) => t('Mark as title'),
  ),
  directive(
    'st',
    (t) => t('subtitle'),
    (t) => t('Mark as subtitle'),
  ),
  directive(
    'a',
    (t) => t('song artist'),
    (t) => t('Mark as artist'),
  ),
  directive(
    'composer',
    (t) => t('composer'),
    (t) => t('Mark as composer'),
  ),
  directive(
    'lyricist',
    (t) => t('lyricist'),
    (t) => t('Mark as lyricist'),
  ),
  directive(
    'arranger',
    (t) => t('arranger'),
    (t) => t('Mark as arranger'),
  ),
  directive(
    'album',
    (t) => t('album name'),
    (t) => t('Mark as album'),
  ),
  directive(
    'copyright',
    (t) => t('copyright'),
    (t) => t('Mark as copyright'),
  ),
  directive('duration', (t) => t('duration')),
  directive(
    'c',
    (t) => t('comment'),
    (t) => t('Mark as comment'),
  ),
  directive(
    'comment_italic',
    (t) => t('comment (italic)'),
    (t) => t('Mark as italic comment'),
  ),
  block(
    'c',
    'chorus',
    (t) => t('new chorus'),
    (t) => t('Wrap in chorus block'),
  ),
  block(
    'v',
    'verse',
    (t) => t('new verse'),
    (t) => t('Wrap in verse block'),
  ),
  block(
    'p',
    'pre_chorus',
    (t) => t('new pre-chorus'),
    (t) => t('Wrap in pre-chorus block'),
  ),
  block(
    'b',
    'bridge',
    (t) => t('new bridge (block)'),
    (t) => t('Wrap in bridge block'),
  ),
  block(
    't',
    'tab',
    (t) => t('new tab staff'),
    (t) => t('Wrap in tab staff'),
  ),
  block(
    'g',
    'grid',
    (t) => t('new chord grid'),
    (t) => t('Wrap in chord grid'),
  ),
  block(
    'cm',
    'comment',
    (t) => t('new comment block'),
    (t) => t('Wrap in comment block'),
  ),
  block(
    'l',
    'lyrics',
    (t) => t('lyrics-only block'),
    (t) => t('Wrap in lyrics-only block'),
  ),
  {
    group: 'sections',
    shortForm: '{start_of_block: }\n\n{end_of_block}',
    ownLine: true,
    // The ": }" in this snippet is searched for: it puts the caret at the missing name, and when
    // wrapping it sets the words on lines of their own.
    insertLabel: (t) => t('new custom block'),
    wrapLabel: (t) => t('Wrap in custom block'),
  },
  marker('prechorus', (t) => t('pre-chorus marker')),
  marker('intro', (t) => t('intro marker')),
  marker('outro', (t) => t('outro marker')),
  marker('np', (t) => t('page break')),
]

/**
 * In long style a chorus becomes "{start_of_chorus}", while "{t:}" stays as it is.
 */
export const snippetOf = (
  { shortForm, longForm }: ChordPaletteItem,
  style: ChordProDirectiveStyle,
): string => (style === 'long' ? (longForm ?? shortForm) : shortForm)
