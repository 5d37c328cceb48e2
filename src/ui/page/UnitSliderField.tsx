import { Popover } from '@base-ui/react/popover'
import { type KeyboardEvent, useEffect, useReducer, useRef, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { clamp } from '../model/clamp.ts'
import {
  buttonStep,
  type SliderRange,
  snapStep,
  snapToStep,
  unitOf,
  unitValueEntry,
  valueWithUnit,
} from '../model/unitValue.ts'
import { CheckboxRow } from './CheckboxRow.tsx'
import { EntryField } from './EntryField.tsx'
import { focusStops } from './focusStops.ts'
import popup from './popup.module.css'
import { Slider } from './Slider.tsx'
import { Stepper } from './Stepper.tsx'
import { Tooltip } from './Tooltip.tsx'
import css from './UnitSliderField.module.css'
import { useHeldValue } from './useHeldValue.ts'
import { useLayer } from './useLayer.ts'

type Props = SliderRange & {
  label: string
  value: number
  onChange(value: number): void
  /** Called for each movement of the thumb, for those who show it elsewhere. */
  onDrag?(value: number): void
}

/** A slider for quick changes. Touching it opens a small panel for the exact value. */
export function UnitSliderField({ label, value, onChange, onDrag, ...range }: Props) {
  const t = useMessages()
  const { kind, minimum, maximum } = range
  const { shown, hold, letGo } = useHeldValue(value)
  const [open, setOpen] = useState(false)
  const [snaps, setSnaps] = useState(false)
  const [touches, touch] = useReducer((count: number) => count + 1, 0)
  const field = useRef<HTMLDivElement>(null)
  const valueButton = useRef<HTMLButtonElement>(null)
  const panel = useRef<HTMLDivElement>(null)

  const current = clamp(shown, minimum, maximum)
  const round = snapStep(range)
  const step = (snaps && round) || buttonStep(range)

  const close = () => {
    // The field commits when it loses the focus, and the keyboard goes on where it came from.
    if (panel.current?.contains(document.activeElement)) valueButton.current?.focus()
    setOpen(false)
  }

  const mayClose = useLayer(open, close)

  const onKeyDown = (event: KeyboardEvent) => {
    touch()
    if (event.key === 'Tab') {
      const edge = focusStops(event.currentTarget).at(event.shiftKey ? 0 : -1)
      // The value has the focus then, and the browser goes on from there.
      if (event.target === edge) close()
      return
    }
    if (event.key !== 'Enter' || !(event.target instanceof HTMLInputElement)) return
    event.preventDefault()
    event.stopPropagation()
    close()
  }

  // The panel covers part of the song, so it goes by itself when nobody has touched it for a while.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each touch starts the time anew
  useEffect(() => {
    if (!open) return
    const timer = setTimeout(close, 5000)
    return () => clearTimeout(timer)
  }, [open, touches])

  const change = (next: number) => {
    touch()
    letGo(next)
    onChange(next)
  }

  const stepValue = (direction: 1 | -1) => {
    const next = current + direction * step
    change(snaps ? snapToStep(next, range) : clamp(next, minimum, maximum))
  }

  return (
    <div ref={field} className={css.field}>
      <Slider
        label={label}
        value={current}
        minimum={minimum}
        maximum={maximum}
        step={step}
        wording={(value) => valueWithUnit(value, kind)}
        onDrag={(next) => {
          touch()
          hold(next)
          setOpen(true)
          onDrag?.(next)
        }}
        onChange={change}
      />
      <button
        ref={valueButton}
        type="button"
        className={css.value}
        aria-label={`${label}: ${valueWithUnit(current, kind)}`}
        onClick={() => setOpen(true)}
      >
        {valueWithUnit(current, kind)}
      </button>
      <Popover.Root
        open={open}
        onOpenChange={(next, details) => {
          const isPress = details.reason !== 'escape-key'
          // The slider belongs to its panel.
          if (!next && isPress && field.current?.contains(details.event.target as Node | null))
            details.cancel()
          else if (!next && mayClose(details)) close()
        }}
      >
        <Popover.Portal>
          <Popover.Positioner
            anchor={field}
            side="top"
            sideOffset={8}
            collisionPadding={8}
            className={popup.place}
          >
            <Popover.Popup
              ref={panel}
              className={css.panel}
              initialFocus={false}
              finalFocus={false}
              aria-label={label}
              onPointerDown={touch}
              onKeyDownCapture={onKeyDown}
            >
              <div className={css.exact}>
                <EntryField
                  label={label}
                  labelHidden
                  value={current}
                  rules={unitValueEntry(range, snaps)}
                  onCommit={change}
                  unit={unitOf(kind)}
                  digits={5}
                  inputMode="decimal"
                />
                <Stepper
                  onDecrease={current > minimum + 1e-9 ? () => stepValue(-1) : undefined}
                  onIncrease={current < maximum - 1e-9 ? () => stepValue(1) : undefined}
                />
              </div>
              {round !== null && (
                <Tooltip
                  text={t(
                    'Snaps only this slider to 5% steps so round values are easy to hit; other sliders are unaffected and the tick resets when the popover closes.',
                  )}
                >
                  <div>
                    <CheckboxRow label={t('5% increments')} checked={snaps} onChange={setSnaps} />
                  </div>
                </Tooltip>
              )}
            </Popover.Popup>
          </Popover.Positioner>
        </Popover.Portal>
      </Popover.Root>
    </div>
  )
}
