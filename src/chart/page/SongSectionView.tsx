/*
 * Draws one section of a song: its label, if any, and a body that is a chord grid, a tab or a list
 * of lines. The component reads the chart's settings from the context and hands them down through
 * plain functions to the lyrics and diagrams. The data attributes set on the way are searched by
 * the code that finds lines, chords and gaps between letters on the screen, so they carry
 * behaviour and not only looks.
 */
import { memo, use } from 'react'
import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import { optionalCssColor } from '../../ui/model/color.ts'
import type { LyricLine } from '../model/lyricLine.ts'
import type { LineExtra, SectionLine, TabPart } from '../model/sectionBody.ts'
import type { SectionItem } from '../model/songItems.ts'
import { ChordGrid } from './ChordGrid.tsx'
import { ChartContext, type ChartSettings } from './chartContext.ts'
import { inOrder } from './inOrder.ts'
import { LyricLineRow, type Occurrences } from './LyricLineRow.tsx'
import { SectionLabel } from './SectionLabel.tsx'
import css from './SongSectionView.module.css'
import { TabSystem } from './TabSystem.tsx'
import { type ChartCss, textStyleForBlockStyle } from './textStyleForBlockStyle.ts'

type Props = {
  item: SectionItem
  commentStyle: SongBlockStyle
}

/**
 * Drawn again only when `item` or `commentStyle` is another object or the context changes, so an
 * item must be replaced, not altered in place.
 */
export const SongSectionView = memo(function SongSectionView({ item, commentStyle }: Props) {
  const settings = use(ChartContext)!
  const { section, style, inset, label, bar, body, readsFromRight } = item
  const look: ChartCss = {
    ...textStyleForBlockStyle(style),
    '--inset': inset || undefined,
    '--own-hue': optionalCssColor(bar?.color),
    '--own-label-color': optionalCssColor(style.barColor),
  }
  // Only an empty list of lines leaves the label alone; a grid or a tab never does. Tabs run from
  // left to right even in a section that reads from the right.
  return (
    <section
      className={css.section}
      data-section={section}
      data-hue={bar?.section}
      dir={readsFromRight ? 'rtl' : undefined}
      style={look}
    >
      {label && <SectionLabel label={label} isAlone={body.type === 'lines' && body.lines.length === 0} />}
      {body.type === 'grid' && <ChordGrid {...body} />}
      {body.type === 'tab' && (
        <div className={css.tab} dir="ltr">
          {inOrder(body.parts, drawTabPart)}
        </div>
      )}
      {body.type === 'lines' &&
        inOrder(body.lines, (line) => drawLine(line, readsFromRight, commentStyle, settings))}
    </section>
  )
})

function drawTabPart(part: TabPart) {
  if (typeof part !== 'string') return <TabSystem measures={part} />
  // A blank row has no `data-line`, so the reading line never stops at it.
  return part === '' ? <div className={css.blank} data-blank="" /> : <PlainLine text={part} />
}

const PlainLine = ({ text }: { text: string }) => (
  <div className={css.text} data-line="">
    {text}
  </div>
)

function drawLine(
  line: SectionLine,
  isInRightSection: boolean,
  commentStyle: SongBlockStyle,
  settings: ChartSettings,
) {
  if (line.type === 'blank') return <div className={css.blank} data-blank="" />
  if (line.type === 'comment') {
    return (
      <div className={css.comment} data-line="" dir="auto" style={textStyleForBlockStyle(commentStyle)}>
        <span
          className={line.isBoxed ? css.box : undefined}
          data-colored={commentStyle.color === null ? undefined : ''}
          style={{ fontStyle: line.slant }}
        >
          {line.text}
        </span>
      </div>
    )
  }
  const { line: lyrics, firstSegment, occurrences, style, extras } = line
  // A line that reads from the left must say so inside a right-to-left section, or it would
  // inherit that direction; elsewhere nothing needs to be set. `lyricPlaceNear` takes the
  // direction from the nearest `dir` as well.
  return (
    <div
      className={css.line}
      data-line=""
      data-first-segment={firstSegment}
      dir={lyrics.readsFromRight ? 'rtl' : isInRightSection ? 'ltr' : undefined}
      style={style && textStyleForBlockStyle(style)}
    >
      {drawLyrics(lyrics, occurrences, settings)}
      {inOrder(extras, (extra) => drawExtra(extra, settings))}
    </div>
  )
}

function drawExtra(extra: LineExtra, settings: ChartSettings) {
  if ('diagrams' in extra) {
    return (
      <span className={css.extra} data-diagrams="">
        {inOrder(extra.diagrams, settings.diagrams.ofDefinition)}
      </span>
    )
  }
  // An extra counts its segments from its own first one, though it lies within the line's element:
  // segment 2 of an extra that starts at 12 has the id 14.
  return (
    <span className={css.extra} data-first-segment={extra.firstSegment}>
      {drawLyrics(extra.line, extra.occurrences, settings)}
    </span>
  )
}

/** Where the same chord can look different from place to place, a line must know its places, and moves with them. */
function drawLyrics(
  line: LyricLine,
  occurrences: Occurrences,
  { diagrams, voicingSubscripts }: ChartSettings,
) {
  // One subscript anywhere in the song is enough to give all lines their places.
  const placesMatter = diagrams.aboveLyric !== undefined || voicingSubscripts.size > 0
  return <LyricLineRow line={line} occurrences={placesMatter ? occurrences : undefined} />
}
