/*
 * Lays a grid of invisible-to-the-painter buttons over a painted chord diagram, one for each
 * string and row, and turns taps, drags and arrow keys into changes of the shape. The shape
 * belongs to the parent: each gesture computes a new state and passes it to onChange, and the
 * diagram is painted again from what comes back. Only the focused cell and the start of a drag are
 * kept here. Drawing and buttons must share one size, or fingers would land beside what they
 * touch.
 */
import { type KeyboardEvent, type PointerEvent, useMemo, useRef, useState } from 'react'
import { Drawing } from '../../chart/page/Drawing.tsx'
import { usePalette } from '../../chart/page/usePalette.ts'
import { chordDiagramColors, diagramInk } from '../../chords/model/chordDiagramColors.ts'
import { layoutChordDiagram } from '../../chords/model/chordDiagramLayout.ts'
import type { ChordEditorState } from '../../chords/model/chordEditorState.ts'
import { chordRootPitchClass } from '../../chords/model/chordNotation.ts'
import type { ChordTuning } from '../../chords/model/chordTunings.ts'
import { applyBarre, editorRows, setFretOrClear, toggleOpenMuted } from '../../chords/model/editChordShape.ts'
import { paintChordDiagram } from '../../chords/model/paintChordDiagram.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { arrowSteps } from '../../ui/model/arrowSteps.ts'
import { clamp } from '../../ui/model/clamp.ts'
import css from './FretboardPad.module.css'

type Props = {
  readonly state: ChordEditorState
  readonly tuning: ChordTuning
  readonly capo?: number
  /** Strings that nobody has touched yet are silent. A shape that is saved has them open. */
  readonly undecidedIsSilent?: boolean
  readonly onChange: (state: ChordEditorState) => void
}

/** A string and a row; row 0 is the place above the nut. */
type Cell = { readonly string: number; readonly row: number }

const height = 340
/**
 * One more than the frets shown, for the place above the nut.
 */
const rows = Array.from({ length: editorRows + 1 }, (_, row) => row)

/** A diagram to draw on: taps set fingers, a drag across the strings lays one finger over them. */
export function FretboardPad({ state, tuning, capo = 0, undecidedIsSilent = false, onChange }: Props) {
  const t = useMessages()
  const theme = usePalette()
  const pad = useRef<HTMLFieldSetElement>(null)
  // Only this cell can be reached with Tab; the arrow keys move on from there. Otherwise Tab would
  // have to pass through each cell of the grid.
  const [focused, setFocused] = useState<Cell>({ string: 0, row: 0 })
  // A ref, since nothing on screen depends on it and a press need not cause a render.
  const dragStart = useRef<Cell>(undefined)
  const strings = [...state.positions.keys()]
  // On a phone it takes the whole width of the dialog: each string needs room for a finger.
  const [room] = useState(() => innerWidth - 32)
  // Six strings ask for 56 * 6 + 40 = 376 pixels. In a window 390 wide the room is 358, so that
  // wins; four strings need 264 and fit.
  const width = Math.min(56 * strings.length + 40, room)
  // Memoised because the painting below depends on this object: a new one on each render would
  // have the diagram painted again each time.
  const size = useMemo(() => ({ width, height, fretCount: editorRows, showNoteNames: true }), [width])
  // Gives the grid by which the buttons are placed. Each is one string spacing wide and starts
  // half a spacing to the left of its string, so the string runs through its middle.
  const layout = layoutChordDiagram(size, strings.length)
  const steps = useMemo(() => {
    return paintChordDiagram(state, {
      ...size,
      tuning,
      capo,
      showFingerNumbers: true,
      undecidedIsSilent,
      rootPitchClass: chordRootPitchClass(state.chordName),
      colors: chordDiagramColors({ ink: diagramInk[theme.brightness] }, theme, { light: {}, dark: {} }),
    })
  }, [state, size, tuning, capo, undecidedIsSilent, theme])

  // Rows count from the base fret, as the positions in the state do. With base fret 5, row 2 is
  // stored as 2 and read out as fret 6.
  const press = ({ string, row }: Cell) =>
    onChange(row === 0 ? toggleOpenMuted(state, string) : setFretOrClear(state, string, row))

  function onPointerUp(event: PointerEvent) {
    const start = dragStart.current
    // Forgotten before any early return, so that a stale start cannot join a later release.
    dragStart.current = undefined
    const end = cellOf(document.elementFromPoint(event.clientX, event.clientY))
    // A release on the starting string is a tap and is left to the click handler of the cell.
    // Between two cells the browser sends neither of them a click, so a drag does not also set a
    // single finger. Drags that change rows or start above the nut do nothing.
    if (!start || !end || start.row === 0 || start.row !== end.row || start.string === end.string) return
    // The strings go in the order of the drag, so the first may be the higher number. From string
    // 0 to string 4 in row 2 the call gets 0, 4 and 2.
    onChange(applyBarre(state, start.string, end.string, start.row))
  }

  function onKeyDown(event: KeyboardEvent) {
    const step = arrowSteps[event.key]
    // Other keys keep their usual effect, such as Enter and Space, which press the focused button.
    if (!step) return
    event.preventDefault()
    // At an edge the clamp holds the cell where it is; the focus does not wrap around.
    const next = {
      string: clamp(focused.string + step[0], 0, strings.length - 1),
      row: clamp(focused.row + step[1], 0, editorRows),
    }
    setFocused(next)
    // Focus can move before the next render, as a button with tabIndex -1 still takes focus from a
    // script.
    pad.current?.querySelector<HTMLElement>(`[data-string="${next.string}"][data-row="${next.row}"]`)?.focus()
  }

  return (
    <fieldset
      ref={pad}
      className={css.pad}
      aria-label={t('Chord diagrams', 'general')}
      style={{ width, height }}
      onPointerDown={(event) => {
        dragStart.current = cellOf(event.target)
        // A finger holds what it touched first; the end of the drag must be found all the same.
        if (event.target instanceof Element) event.target.releasePointerCapture?.(event.pointerId)
      }}
      onPointerUp={onPointerUp}
      onKeyDown={onKeyDown}
    >
      <Drawing steps={steps} width={width} height={height} />
      {strings.flatMap((string) =>
        rows.map((row) => (
          <button
            key={`${string} ${row}`}
            type="button"
            className={css.cell}
            data-string={string}
            data-row={row}
            tabIndex={focused.string === string && focused.row === row ? 0 : -1}
            aria-label={[
              t('String {number}', { number: string + 1 }),
              row > 0 && `${t('Fret')} ${row + state.baseFret - 1}`,
            ]
              .filter(Boolean)
              .join(', ')}
            aria-pressed={state.positions[string] === row}
            style={{
              left: layout.gridLeft + (string - 0.5) * layout.stringSpacing,
              width: layout.stringSpacing,
              top: row === 0 ? 0 : layout.gridTop + (row - 1) * layout.fretSpacing,
              height: row === 0 ? layout.gridTop : layout.fretSpacing,
            }}
            onFocus={() => setFocused({ string, row })}
            onClick={() => press({ string, row })}
          />
        )),
      )}
    </fieldset>
  )
}

function cellOf(target: EventTarget | null): Cell | undefined {
  // Covers a release outside the window, where no element is found, and one on something without a
  // row, such as the pad itself.
  if (!(target instanceof HTMLElement) || target.dataset.row === undefined) return undefined
  return { string: Number(target.dataset.string), row: Number(target.dataset.row) }
}
