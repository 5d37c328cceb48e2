import { type RefObject, useEffect, useState } from 'react'
import { createPortal } from 'react-dom'
import { type LyricPlace, lyricPlaceNear } from '../../chart/page/lyricPlaceNear.ts'
import { segmentIdOf } from '../../chart/page/segmentIdOf.ts'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import type { Point } from '../../ui/model/dragGesture.ts'
import { useDragLayer } from '../../ui/page/drag/DragArea.tsx'
import type { DragSource } from '../../ui/page/drag/dragLayer.ts'
import { payloadWith } from '../../ui/page/drag/payloadWith.ts'
import { useDropTarget } from '../../ui/page/drag/useDropTarget.ts'
import type { ChordDragPayload } from '../model/chartChords.ts'
import css from './ChordCarrying.module.css'
import { useSongEditor } from './useSongEditor.ts'

type Props = { chart: RefObject<HTMLElement | null> }

/** What the hand holds: a chord, and how far from the middle of its left edge. */
interface Held {
  readonly chord: ChordDragPayload
  readonly grip: Point
}

const isHeld = payloadWith<Held>('grip')

/** In milliseconds; a shorter touch scrolls or selects. */
const holdTime = 500

/** In pixels: nobody loses a chord who only slips over the edge of the chart. */
const edge = 16

/** Where the song scrolls, without the bars above and below it. */
const songIn = (chart: HTMLElement) => chart.querySelector('article')?.closest('[tabindex="0"]') ?? chart

/** The chords of the chart move to other syllables, and away; those of the diagrams beside it are written anew. */
export function ChordCarrying({ chart }: Props) {
  const { chartChords } = useSongEditor()
  const layer = useDragLayer()
  const notation = usePreference('chordNotation')
  const [place, setPlace] = useState<LyricPlace>()

  const placeOf = ({ grip }: Held, { x, y }: Point) =>
    lyricPlaceNear(chart.current!, { x: x - grip.x, y: y - grip.y })

  useDropTarget(chart, {
    accepts: isHeld,
    // The whole song would be read aloud.
    name: '',
    onHover: (held, at) => setPlace(placeOf(held, at)),
    onLeave: () => setPlace(undefined),
    onDrop: (held, at) => {
      const place = placeOf(held, at)
      if (place) chartChords.dropChordOnSegment(held.chord, place)
    },
  })

  useEffect(() => {
    const isAway = ({ x, y }: Point) => {
      const { left, right, top, bottom } = songIn(chart.current!).getBoundingClientRect()
      return x < left - edge || x > right + edge || y < top - edge || y > bottom + edge
    }
    const sourceOf = (chord: ChordDragPayload, grip: Point): DragSource => ({
      payload: { chord, grip } satisfies Held,
      holdTime,
      preview: () => (
        <ChordInHand
          name={chordNameInNamingSystem(chord.chord, notation)}
          isLeaving={chord.from ? isAway : undefined}
        />
      ),
      onEnd: (end, at) => {
        if (end === 'refused' && isAway(at)) chartChords.removeChord(chord)
      },
    })
    // The panel beside the song has diagrams too.
    return layer.addSourcesIn(chart.current!.parentElement!, (start, at) => {
      const element = start.closest<HTMLElement>('[data-segment], [data-diagram]')
      if (!element) return undefined
      const { diagram } = element.dataset
      const chord =
        diagram === undefined ? chartChords.takeChord(segmentIdOf(element)) : chartChords.newChord(diagram)
      if (!chord) return undefined
      const { x, y, height } = element.getBoundingClientRect()
      const source = sourceOf(
        chord,
        diagram === undefined ? { x: at.x - x, y: at.y - y - height / 2 } : { x: 0, y: 0 },
      )
      return { element, options: () => source }
    })
  }, [layer, chart, chartChords, notation])

  if (!place) return undefined
  const { x, top, height } = place
  return createPortal(<div className={css.place} style={{ left: x, top, height }} />, document.body)
}

type ChordInHandProps = {
  name: string
  /** Whether it goes if it is let go there. */
  isLeaving: ((at: Point) => boolean) | undefined
}

function ChordInHand({ name, isLeaving }: ChordInHandProps) {
  const t = useMessages()
  const [leaves, setLeaves] = useState(false)
  useEffect(() => {
    if (!isLeaving) return
    const listening = new AbortController()
    const follow = ({ clientX, clientY }: PointerEvent) => setLeaves(isLeaving({ x: clientX, y: clientY }))
    window.addEventListener('pointermove', follow, { signal: listening.signal })
    return () => listening.abort()
  }, [isLeaving])
  return (
    <div className={css.chord} data-leaves={leaves || undefined}>
      {name}
      {leaves && <span className={css.fate}>{t('Remove from line')}</span>}
    </div>
  )
}
