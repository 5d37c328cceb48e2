/*
 * Turns a song's display style into a flat list of editable texts: the fixed kinds first, then the
 * blocks that the open song names in its own text. Each entry carries its current style and a
 * function that wraps a new one as style changes; nothing is applied here, that is left to the
 * caller.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { parseChordProCached } from '../../song/model/parseChordProCached.ts'
import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import type { StyleChanges } from '../../viewer/model/shownSongStyle.ts'
import { useSongScreen } from '../../viewer/page/useSongScreen.ts'
import {
  type BlockName,
  bodyBlocks,
  customBlockStyle,
  headBlocks,
  setCustomBlockStyle,
  songCustomBlockNames,
} from '../model/songBlocks.ts'

/** One kind of text of the open song, or one of the blocks that the song names itself. */
export interface SongBlock {
  readonly id: string
  readonly name: BlockName
  readonly label: string
  readonly style: SongBlockStyle
  readonly change: (style: SongBlockStyle) => StyleChanges
}

export function useSongBlocks(style: SongDisplayStyle): readonly SongBlock[] {
  const t = useMessages()
  const text = useValue(useSongScreen().openSong)?.chordproText ?? ''
  // The Record type demands a label for each block name, so a new kind does not compile without
  // one.
  const labels: Readonly<Record<BlockName, string>> = {
    titleStyle: t('Title', 'general'),
    metadataStyle: t('Metadata'),
    keyCapoStyle: t('Key/Capo'),
    chordSymbolStyle: t('Chord names'),
    sectionLabelStyle: t('Section labels'),
    verseStyle: t('Verse', 'section'),
    chorusStyle: t('Chorus'),
    preChorusStyle: t('Pre-Chorus'),
    bridgeStyle: t('Bridge'),
    introStyle: t('Intro'),
    outroStyle: t('Outro'),
    lyricsStyle: t('Lyrics'),
    tabStyle: t('Tabs'),
    commentStyle: t('Comments'),
    customBlockStyle: t('Custom blocks'),
  }
  const kinds = [...headBlocks, ...bodyBlocks].map((name) => ({
    id: name,
    name,
    label: labels[name],
    style: style[name],
    change: (next: SongBlockStyle) => ({ [name]: next }),
  }))
  // The prefix keeps ids apart: a song's block called "verseStyle" gets "own verseStyle" and
  // cannot clash with the fixed kind. These entries all share one name, so only the id tells them
  // apart.
  const own = songCustomBlockNames(parseChordProCached(text)).map((name) => ({
    id: `own ${name}`,
    name: 'customBlockStyle' as const,
    label: name,
    style: customBlockStyle(style, name),
    change: (next: SongBlockStyle) => setCustomBlockStyle(style, name, next),
  }))
  return [...kinds, ...own]
}
