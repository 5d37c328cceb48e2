import type { Messages } from '../../l10n/model/messages.ts'
import type { Shortcut } from '../../ui/model/shortcutLabel.ts'
import { type ChordPaletteItem, insertItems } from './insertItems.ts'

/** What an entry writes: one of the usual items, or a chord that the song has already. */
export type Insertion = { readonly item: ChordPaletteItem } | { readonly chord: string }

interface EditorMenuEntry {
  readonly label: string
  readonly insertion: Insertion
  readonly shortcut?: Shortcut
}

interface InsertGroup {
  readonly title: string
  readonly entries: readonly EditorMenuEntry[]
}

/** Control with 0 writes an empty chord, with 1 to 9 the first chords of the song. */
const quickKey = (digit: number): Shortcut | undefined =>
  digit <= 9 ? { key: String(digit), control: true } : undefined

export function quickInsertion(songChords: readonly string[], digit: number): Insertion | undefined {
  if (digit === 0) return { item: insertItems[0]! }
  const chord = songChords[digit - 1]
  return chord === undefined ? undefined : { chord }
}

/** Everything that can be inserted, for menus and panels; the chords are those that the song has already. With selected words, only what can enclose them. */
export function buildInsertMenuEntries(
  t: Messages,
  songChords: readonly string[],
  hasSelection: boolean,
): readonly InsertGroup[] {
  const itemsOf = (group: ChordPaletteItem['group']): EditorMenuEntry[] =>
    insertItems
      .filter((item) => item.group === group && (!hasSelection || item.wrapLabel))
      .map((item) => ({
        label: ((hasSelection && item.wrapLabel) || item.insertLabel)(t),
        insertion: { item },
        shortcut: group === 'chords' ? quickKey(0) : undefined,
      }))
  const chords = songChords.map((chord, index) => ({
    label: `[${chord}]`,
    insertion: { chord },
    shortcut: quickKey(index + 1),
  }))
  return [
    { title: t('Chords'), entries: [...itemsOf('chords'), ...chords] },
    { title: t('Sections'), entries: itemsOf('sections') },
    { title: t('Metadata'), entries: itemsOf('metadata') },
  ]
}
