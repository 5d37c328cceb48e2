/*
 * Turns the songs of an evening into printed pages: a head with the facts of the event, then a
 * block for each song with its marker, title, key, playtime and notes. Each block is a list of
 * figures, one below the other, and those figures are the only places where a page may break. The
 * blocks go to fillPages, which keeps a block together where it can and begins later pages with
 * the event's title. Sizes and gaps grow with the scale of the options, while the top, bottom and
 * right margins do not.
 */
import type { Color } from '../../ui/model/color.ts'
import { formatMinutesSeconds } from '../../ui/model/minutesSeconds.ts'
import type { PrintedEvent } from './bookCover.ts'
import { type Figure, marksOf, type PrintedPage, padded, rule, space, stack } from './figure.ts'
import type { PageFormat } from './pageFormat.ts'
import type { SetlistPrintOptions } from './setlistPrintOptions.ts'
import { plainText, type TextLook, type Typesetter } from './typesetter.ts'

export interface RunSheetEntry {
  readonly title: string
  readonly artist: string
  /** The one that is heard. */
  readonly key: string | null
  /** What it says of a capo; empty without one. */
  readonly capo: string
  /** In seconds. */
  readonly playtime: number | null
  readonly notes: string
  /** Those that were pinned to this place in the setlist. */
  readonly stickyNotes: readonly string[]
}

export interface RunSheet {
  readonly event: PrintedEvent
  readonly bandName: string
  /** Those that belong to the whole evening. */
  readonly stickyNotes: readonly string[]
  readonly songs: readonly RunSheetEntry[]
}

interface Work {
  readonly sheet: RunSheet
  readonly options: SetlistPrintOptions
  readonly format: PageFormat
  readonly typesetter: Typesetter
}

/**
 * Kept free at the top and at the bottom alike, so a page has its height less 112 for its lines.
 */
const upwards = 56
const right = 48
const [ink, dark, grey, pale] = [0xff000000, 0xff424242, 0xff616161, 0xff757575]

/** The order of an evening, without words and chords. */
export function layOutRunSheet({ sheet, options, format, typesetter }: Work): PrintedPage[] {
  const { scale } = options
  const markerWidth = 26 * scale
  const indent = 32 * scale
  // The markers hang into the left margin, so that the text itself begins at 48 up to a scale of
  // 1: there the indent is 32 and the markers start at 16. At a scale of 2 the indent is 64, the
  // markers stay at 16 and the text moves to 80.
  const left = Math.max(16, 48 - indent)
  // The room for text alone; the column of the markers is already taken off.
  const width = format.width - left - indent - right
  const look = (size: number, color: Color, style: Partial<TextLook> = {}): TextLook => {
    return { ...plainText, size: size * scale, color, ...style }
  }
  /** One figure for each line, so that a long text can go on on the next page. */
  const write = (text: string, textLook: TextLook, above = 0): Figure[] =>
    typesetter.linesOf(text, textLook, width).map((line, index) => {
      const figure = typesetter.paragraph(line, textLook, { width })
      // Only the first line gets the gap above, and it is scaled here, so callers pass it
      // unscaled.
      return padded(figure, { top: index === 0 ? above * scale : 0 })
    })
  const indented = (figure: Figure) => padded(figure, { left: indent })

  const titleLook = look(13, ink, { bold: true })
  const artistLook = look(11, grey, { italic: true })

  const playtimeOf = ({ playtime }: RunSheetEntry) =>
    options.showPlaytime && playtime !== null ? formatMinutesSeconds(playtime * 1000) : ''
  /** At the end of a song's line, on the baseline of its title. */
  const fact = (text: string) =>
    typesetter.phrase([
      ['', titleLook],
      [text, look(11, dark)],
    ])
  // The keys stand below each other, whatever a song's length.
  const longestTime = Math.max(0, ...sheet.songs.map((song) => fact(playtimeOf(song)).width))
  // With no playtime to show, the column and its gap vanish and the keys move to the right edge.
  // With a longest time of 30 at scale 1 the column takes 40.
  const timesWidth = longestTime > 0 ? longestTime + 10 * scale : 0

  // The artist goes behind the last line of the title if both fit into the room and the options
  // allow it; otherwise it gets one line of its own below.
  const drawTitle = ({ title, artist }: RunSheetEntry, room: number): Figure => {
    const lines = typesetter.linesOf(title, titleLook, room, 2)
    const figures = lines.map((line) => typesetter.line(line, titleLook))
    if (!options.showArtist || artist === '') return stack(figures)
    const beside = typesetter.phrase([
      [lines.at(-1)!, titleLook],
      ['   —   ', artistLook],
      [artist, artistLook],
    ])
    // The last title line is already part of the joined phrase, so its own figure is dropped here,
    // or it would be printed twice.
    if (!options.artistOnSecondLine && beside.width <= room) return stack([...figures.slice(0, -1), beside])
    return stack([...figures, typesetter.paragraph(artist, artistLook, { width: room, mostLines: 1 })])
  }

  const drawSong = (song: RunSheetEntry, index: number): Figure[] => {
    const { key, capo, notes, stickyNotes } = song
    const isNumbered = options.positionStyle === 'number'
    const marker = typesetter.line(isNumbered ? `${index + 1}.` : '•', titleLook)
    const time = fact(playtimeOf(song))
    const keyFigure = fact((options.showKey && key) || '')
    // A key stands left of the whole column of times, even if this song has no time itself. With a
    // key 8 wide and a column of 30 the title gives up 38, and a further 12 as a gap at scale 1;
    // with only a time 20 wide it gives up 20 and the gap.
    const facts = keyFigure.width > 0 ? keyFigure.width + timesWidth : time.width
    const title = drawTitle(song, width - (facts > 0 ? facts + 12 * scale : 0))
    const head: Figure = {
      width: indent + width,
      height: title.height,
      parts: [
        { x: (markerWidth - marker.width) * (isNumbered ? 1 : 0.5), y: 0, figure: marker },
        { x: indent, y: 0, figure: title },
        { x: indent + width - timesWidth - keyFigure.width, y: 0, figure: keyFigure },
        { x: indent + width - time.width, y: 0, figure: time },
      ],
    }
    const below = [options.showElementNotes ? notes : '', ...(options.showStickyNotes ? stickyNotes : [])]
    const noteLines = below
      .filter(Boolean)
      .flatMap((note) => write(note, look(9.5, pale, { italic: true }), 2))
    // The capo belongs to the key: without showKey it is left out too.
    const capoLines = options.showKey && capo ? write(capo, look(9.5, dark), 2) : []
    // Title, artist, key and time are one figure and cannot be parted, while each line of capo and
    // notes is its own figure, where a long song may go on to the next page.
    return [padded(head, { top: 4 * scale }), ...[...capoLines, ...noteLines].map(indented), space(4 * scale)]
  }

  const drawHead = (): Figure[] => {
    const { event, bandName, stickyNotes } = sheet
    const facts = [
      options.showBandName && bandName,
      options.showEventDate && event.date,
      options.showEventLocation && event.location.trim(),
    ].filter(Boolean)
    const description = options.showDescription ? event.description.trim() : ''
    const lines = [
      ...write(event.title, look(22, ink, { bold: true })),
      ...(facts.length > 0 ? write(facts.join('   •   '), look(12, dark), 4) : []),
      ...(description ? write(description, look(12, grey, { italic: true }), 4) : []),
      ...(options.showStickyNotes ? stickyNotes : []).flatMap((note, index) =>
        write(`•  ${note}`, look(11, dark), index === 0 ? 8 : 2),
      ),
      space(10 * scale),
      rule(width),
      space(8 * scale),
    ]
    // The rule is indented as well, so the whole head lines up with the titles and not with the
    // markers.
    return lines.map(indented)
  }

  const runningTitle = indented(
    stack([
      typesetter.paragraph(sheet.event.title, look(11, pale, { bold: true }), { width, mostLines: 1 }),
      space(8 * scale),
    ]),
  )
  const pages = fillPages(
    [drawHead(), ...sheet.songs.map(drawSong)],
    runningTitle,
    format.height - 2 * upwards,
  )
  return pages.map((figures) => ({
    width: format.width,
    height: format.height,
    marks: marksOf(stack(figures), left, upwards),
  }))
}

/** What belongs together stays on one page, unless it is longer than that. */
function fillPages(blocks: readonly Figure[][], headOfOthers: Figure, room: number): Figure[][] {
  const pages: Figure[][] = [[]]
  let used = 0
  const breakFor = (height: number) => {
    // A page with fewer than two figures is never left: a later page holds only the running title
    // then, and breaking again would print it with nothing below. A line higher than the room is
    // therefore set all the same and runs over.
    if (used + height <= room || pages.at(-1)!.length < 2) return
    pages.push([headOfOthers])
    used = headOfOthers.height
  }
  for (const lines of blocks) {
    const { height } = stack(lines)
    // Moves the whole block on if it does not fit here but would fit below a running title. A
    // longer block gains nothing from that, so it begins where the page stands and breaks between
    // its lines.
    if (headOfOthers.height + height <= room) breakFor(height)
    for (const line of lines) {
      breakFor(line.height)
      pages.at(-1)!.push(line)
      // Has to follow each push, since breakFor compares this sum with the room: with 690 used of
      // 700, a line of 20 begins a new page.
      used += line.height
    }
  }
  return pages
}
