/*
 * Draws one section of a song from a body that is already prepared as a chord grid, a tab or a
 * list of lines. The section sets its colours and inset as CSS variables on the outer element, and
 * the body type picks how the inside is drawn. Tab parts and lines go through `inOrder` with a
 * small drawing function for each kind, and lyric lines draw their extras below the same wrapper.
 */
import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import { optionalCssColor } from '../../ui/model/color.ts'
import type { LineExtra, SectionLine, TabPart } from '../model/sectionBody.ts'
import type { SectionItem } from '../model/songItems.ts'
import { ChordGrid } from './ChordGrid.tsx'
import type { SongDiagrams } from './chartContext.ts'
import { inOrder } from './inOrder.ts'
import { LyricLineRow } from './LyricLineRow.tsx'
import { SectionLabel } from './SectionLabel.tsx'
import css from './SongSectionView.module.css'
import { TabSystem } from './TabSystem.tsx'
import { type ChartCss, textStyleForBlockStyle } from './textStyleForBlockStyle.ts'

type Props = {
  item: SectionItem
  commentStyle: SongBlockStyle
  diagrams: SongDiagrams
}

export function SongSectionView({ item, commentStyle, diagrams }: Props) {
  const { section, style, inset, label, bar, body } = item
  // An inset of 0 becomes undefined, and React then leaves the variable out of the style.
  const look: ChartCss = {
    ...textStyleForBlockStyle(style),
    '--inset': inset || undefined,
    '--own-hue': optionalCssColor(bar?.color),
    '--own-label-color': optionalCssColor(style.barColor),
  }
  // The label counts as alone only for a body of type 'lines' without any line; a grid or a tab
  // does not count, even an empty one.
  return (
    <section className={css.section} data-section={section} data-hue={bar?.section} style={look}>
      {label && <SectionLabel label={label} isAlone={body.type === 'lines' && body.lines.length === 0} />}
      {body.type === 'grid' && <ChordGrid {...body} />}
      {body.type === 'tab' && inOrder(body.parts, drawTabPart)}
      {body.type === 'lines' && inOrder(body.lines, (line) => drawLine(line, commentStyle, diagrams))}
    </section>
  )
}

/**
 * A part that is not a string holds the measures of a tab system. An empty string is a gap between
 * them, and other text is drawn as it stands.
 */
function drawTabPart(part: TabPart) {
  if (typeof part !== 'string') return <TabSystem measures={part} />
  return part === '' ? <div className={css.blank} /> : <PlainLine text={part} />
}

const PlainLine = ({ text }: { text: string }) => (
  <div className={css.text} data-line="">
    {text}
  </div>
)

/**
 * Blank lines carry no `data-line`, unlike comments and lyrics. For a coloured comment
 * `data-colored` is an empty string, because the attribute must be present, while undefined
 * removes it.
 */
function drawLine(line: SectionLine, commentStyle: SongBlockStyle, diagrams: SongDiagrams) {
  if (line.type === 'blank') return <div className={css.blank} />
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
  // After the two returns above only a lyric line is left. Its own `line` field is renamed, since
  // the parameter already has that name.
  const { line: lyrics, style, extras } = line
  return (
    <div
      className={css.line}
      data-line=""
      dir={lyrics.readsFromRight ? 'rtl' : undefined}
      style={style && textStyleForBlockStyle(style)}
    >
      <LyricLineRow line={lyrics} />
      {inOrder(extras, (extra) => drawExtra(extra, diagrams))}
    </div>
  )
}

/**
 * An extra has either a `line` or `diagrams`, and the `in` tests tell the two apart.
 */
function drawExtra(extra: LineExtra, diagrams: SongDiagrams) {
  return (
    <span className={css.extra} data-diagrams={'diagrams' in extra || undefined}>
      {'line' in extra ? <LyricLineRow line={extra.line} /> : inOrder(extra.diagrams, diagrams.ofDefinition)}
    </span>
  )
}
