import type { ReadonlySignal } from '@preact/signals-core'
import { type MouseEvent, memo, useMemo, useRef, useState } from 'react'
import { createKeeper } from '../../bridge/model/keepIdentity.ts'
import { isKnownChordName } from '../../chords/model/chordSymbols.ts'
import type { ChordPlace } from '../../chords/model/fingeringChoices.ts'
import type { ChordDefinition } from '../../song/model/chordDefinition.ts'
import type { ChordProDocument } from '../../song/model/chordProDocument.ts'
import { signLanguage } from '../../song/model/signLanguage.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { optionalCssColor } from '../../ui/model/color.ts'
import { lyricLines, mostReadFromRight } from '../model/readsFromRight.ts'
import { type SongItem, songItems } from '../model/songItems.ts'
import { type ShownPitch, songMetadataHeader } from '../model/songMetadataHeader.ts'
import type { SongViewPreferences } from '../model/songViewPreferences.ts'
import { ChartContext, type SongDiagrams } from './chartContext.ts'
import { chordNear } from './chordNear.ts'
import { inOrder } from './inOrder.ts'
import { SongBreakMarker } from './SongBreakMarker.tsx'
import css from './SongDocumentView.module.css'
import { SongMetadataHeader } from './SongMetadataHeader.tsx'
import { SongSectionView } from './SongSectionView.tsx'
import { segmentIdOf } from './segmentIdOf.ts'
import { type ChartCss, fontFamilyCss } from './textStyleForBlockStyle.ts'
import { useChordKeys } from './useChordKeys.tsx'
import { useFirstScreenFirst } from './useFirstScreenFirst.ts'
import { useLightLayout } from './useLightLayout.ts'

type Props = {
  /** Already transposed: nothing here moves a chord. */
  document: ChordProDocument
  song: ShownPitch
  /** For a text that does not name itself, where nothing else on the screen says which song it is. */
  title?: string | undefined
  /** The effective style of the open song. */
  style: SongDisplayStyle
  /** What `useDrawnStyle` makes of it. */
  drawn: SongDisplayStyle
  preferences: SongViewPreferences
  diagrams: SongDiagrams
  voicingSubscripts?: ReadonlyMap<string, number>
  /** Break marks are for writing; in theater mode they take no room, but pages still end there. */
  showBreakMarks?: boolean
  /** A finger changes a size: only the lines in view are laid out with each step. */
  isPulled?: boolean
  /** Changes when something beside the chart takes room from it, or gives it back. */
  neighbour?: ReadonlySignal<unknown> | undefined
  /** On stage the keys belong to the pages. */
  hasChordKeys?: boolean
  /** Without it, chords do not answer a tap. */
  onChordTap?: (place: ChordPlace, segmentId: number) => void
}

/** About a screen full of verses. */
const itemsPerPart = 6

const noSubscripts: ReadonlyMap<string, number> = new Map()

/** A song's chart: its header and all sections, from top to bottom. */
export function SongDocumentView({
  document,
  song,
  title,
  style,
  drawn,
  preferences,
  diagrams,
  voicingSubscripts = noSubscripts,
  showBreakMarks = true,
  isPulled = false,
  neighbour,
  hasChordKeys = false,
  onChordTap,
}: Props) {
  const { songKey, capo, transposeSteps, shownKey, tuning } = song
  const { chordNotation } = preferences
  const chart = useRef<HTMLElement>(null)
  useLightLayout(chart, isPulled, neighbour)
  const header = useMemo(
    () =>
      songMetadataHeader(
        document.metadata,
        drawn,
        { songKey, capo, transposeSteps, shownKey, tuning },
        chordNotation,
        title,
      ),
    [document, drawn, songKey, capo, transposeSteps, shownKey, tuning, chordNotation, title],
  )
  const [keepItems] = useState(createKeeper<readonly SongItem[]>)
  const items = useMemo(
    () => keepItems(songItems(document, drawn, preferences)),
    [document, drawn, preferences, keepItems],
  )
  const isFromRight = useMemo(() => mostReadFromRight(items.flatMap(lyricLines)) ?? false, [items])
  const language = useMemo(() => signLanguage(wordsOf(document)), [document])
  const shownItems = useFirstScreenFirst(items, style)
  // While a finger pulls at a size, the same elements come again and again.
  const content = useMemo(
    () => (
      <>
        {header && (
          <SongMetadataHeader header={header} factStyle={drawn.keyCapoStyle} readsFromRight={isFromRight} />
        )}
        {inOrder(inParts(shownItems), (part) => (
          <div className={css.part}>
            {inOrder(part, (item) => drawItem(item, drawn, diagrams, showBreakMarks))}
          </div>
        ))}
      </>
    ),
    [header, isFromRight, shownItems, drawn, diagrams, showBreakMarks],
  )
  const settings = useMemo(
    () => ({
      showChords: style.showChords,
      notation: chordNotation,
      voicingSubscripts,
      diagrams,
      hasChordKeys,
    }),
    [style.showChords, chordNotation, voicingSubscripts, diagrams, hasChordKeys],
  )

  const pressChord = (element: Element) => {
    const segmentId = segmentIdOf(element)
    const place = chordPlace(document, segmentId)
    if (place) onChordTap?.(place, segmentId)
  }
  const tapChord = (event: MouseEvent) => {
    const target = event.target as Element
    const isByItself = event.detail === 0
    const element = isByItself
      ? target.closest('[data-segment]')
      : chordNear(target, { x: event.clientX, y: event.clientY })
    if (element) pressChord(element)
  }
  const chordKeys = useChordKeys(pressChord)

  return (
    <ChartContext value={settings}>
      <article
        ref={chart}
        className={css.chart}
        lang={language}
        style={chartCss(style)}
        data-spacing={preferences.sourceDrivenSpacing ? 'source' : 'automatic'}
        data-lyrics={style.showLyrics ? undefined : 'hidden'}
        aria-busy={shownItems !== items || undefined}
        data-tappable={onChordTap ? '' : undefined}
        onClick={onChordTap && tapChord}
        onKeyDown={hasChordKeys ? chordKeys.onKeyDown : undefined}
      >
        {hasChordKeys && chordKeys.before}
        {content}
        {hasChordKeys && chordKeys.after}
      </article>
    </ChartContext>
  )
}

const wordsOf = ({ metadata, sections }: ChordProDocument): string => {
  const segments = sections.flatMap(({ lines }) => lines.flatMap(({ segments }) => segments))
  return [...metadata.values(), ...segments.map(({ lyric }) => lyric)].join('')
}

/** A browser passes over a part that is out of sight without a look at each of its sections. */
const inParts = (items: readonly SongItem[]) =>
  Array.from({ length: Math.ceil(items.length / itemsPerPart) }, (_, part) =>
    items.slice(part * itemsPerPart, (part + 1) * itemsPerPart),
  )

function drawItem(item: SongItem, style: SongDisplayStyle, diagrams: SongDiagrams, showBreakMarks: boolean) {
  switch (item.type) {
    case 'section':
      return <SongSectionView item={item} commentStyle={style.commentStyle} />
    case 'gap':
      return <Gap lines={item.lines} />
    case 'diagrams':
      return <DefinedChords definitions={item.definitions} ofDefinition={diagrams.ofDefinition} />
    case 'break':
      return (
        <div data-line={item.isPageBreak ? 'break' : ''}>
          {showBreakMarks && <SongBreakMarker isPageBreak={item.isPageBreak} />}
        </div>
      )
  }
}

const Gap = memo(({ lines }: { lines: number }) => (
  <div className={css.gap} data-blank="" style={{ '--lines': lines } as ChartCss} />
))

type DefinedChordsProps = {
  definitions: readonly ChordDefinition[]
  ofDefinition: SongDiagrams['ofDefinition']
}

const DefinedChords = memo(({ definitions, ofDefinition }: DefinedChordsProps) => (
  <div className={css.diagrams} data-line="">
    {inOrder(definitions, ofDefinition)}
  </div>
))

function chordPlace({ sections }: ChordProDocument, segmentId: number): ChordPlace | undefined {
  for (const { lines } of sections) {
    for (const { segments } of lines) {
      const segment = segments.find(({ id }) => id === segmentId)
      if (segment?.chord && isKnownChordName(segment.chord)) {
        return { chord: segment.chord, occurrence: segment.chordOccurrence ?? 0 }
      }
    }
  }
}

/** Every length of the chart follows from these, so that zooming changes one number and draws nothing anew. */
function chartCss(style: SongDisplayStyle): ChartCss {
  const { chordSymbolStyle: chord, sectionLabelStyle: label, verseStyle, chordSpacing } = style
  return {
    '--scale': style.scale,
    '--line-spacing': style.lineSpacing,
    '--verse-size': verseStyle.fontSize,
    '--verse-line-height': verseStyle.lineHeight,
    '--chord-size': chord.fontSize * style.chordSymbolScale,
    '--chord-slant': chord.italic ? 'italic' : 'normal',
    '--chord-weight': chord.bold ? 700 : 600,
    '--chord-family': fontFamilyCss(chord.fontFamily ?? style.chordSymbolFontFamily),
    '--chord-color': optionalCssColor(chord.color) ?? 'var(--color-text-accent)',
    '--chord-spacing': chordSpacing,
    '--diagram-scale': style.chordDiagramScale,
    '--definition-scale': style.inlineChordDirectiveScale,
    '--label-size': label.fontSize,
    '--label-slant': label.italic ? 'italic' : 'normal',
    '--label-weight': label.bold ? 700 : 400,
    '--label-family': fontFamilyCss(label.fontFamily),
    '--bar-width': style.showSectionBars ? '3px' : '0',
  }
}
