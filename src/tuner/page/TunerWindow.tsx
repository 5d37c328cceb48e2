/*
 * Floats the tuner card in a dialog that can be dragged by its header and resized by its grip. The
 * place comes from the preferences until the first move, then from local state, and passes through
 * fitTuner on each render so that it suits the measured stage. Pointer and keys share one path:
 * pull turns a distance into a new place with moveTuner or resizeTuner. The result is stored when
 * a drag ends or after each key press.
 */
import { Dialog } from '@base-ui/react/dialog'
import MoveDiagonal2 from 'lucide-react/icons/move-diagonal-2'
import { type KeyboardEvent, type PointerEvent, use, useCallback, useRef, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreferences } from '../../state/page/usePreference.ts'
import { DialogSlotContext } from '../../ui/page/Dialog.tsx'
import { followSize } from '../../ui/page/followSize.ts'
import { useLayer } from '../../ui/page/useLayer.ts'
import { fitTuner, moveTuner, resizeTuner, type Space, type TunerPlace } from '../model/tunerPlace.ts'
import { TunerCard } from './TunerCard.tsx'
import css from './TunerWindow.module.css'
import { useTuner } from './useTuner.ts'

const placePreferences = [
  'tunerWindowLeft',
  'tunerWindowTop',
  'tunerWindowWidth',
  'tunerWindowHeight',
] as const

/**
 * In pixels for each key press; other keys find nothing here and are left alone.
 */
const arrows: Readonly<Record<string, readonly [x: number, y: number]>> = {
  ArrowLeft: [-24, 0],
  ArrowRight: [24, 0],
  ArrowUp: [0, -24],
  ArrowDown: [0, 24],
}

/** Floats over the song, where the musician has put it last. */
export function TunerWindow() {
  const t = useMessages()
  const { open, dismiss, gone } = use(DialogSlotContext)!
  const { keepTunerPlace } = useTuner()
  const kept = usePreferences(placePreferences)
  const [space, setSpace] = useState<Space>()
  // Undefined until the first move; from then on it takes precedence over the preferences.
  const [moved, setMoved] = useState<TunerPlace>()
  // Where the pointer went down and the place at that time; null while nothing is pulled. A ref is
  // enough, as nothing drawn depends on it.
  const grab = useRef<{ readonly x: number; readonly y: number; readonly from: TunerPlace } | null>(null)
  const mayClose = useLayer(open, dismiss)
  // The callback must stay the same between renders, or React would detach and attach it each time
  // and the measuring would start over. What followSize returns is handed to React as the
  // clean-up.
  const measure = useCallback(
    (stage: HTMLElement | null) =>
      stage
        ? followSize(stage, () => setSpace({ width: stage.clientWidth, height: stage.clientHeight }))
        : undefined,
    [],
  )
  // Until the stage is measured the space is 0 by 0, which makes all four numbers 0. A smaller
  // stage changes only what is shown, not what was kept.
  const place = fitTuner(
    moved ?? {
      left: kept.tunerWindowLeft,
      top: kept.tunerWindowTop,
      width: kept.tunerWindowWidth,
      height: kept.tunerWindowHeight,
    },
    space ?? { width: 0, height: 0 },
  )

  /** For a part of the window that is pulled, or pushed with the arrow keys. */
  const pull = (change: typeof moveTuner) => {
    const letGo = () => {
      // Stored once on release rather than at each pointer move. A first click without a move
      // leaves moved undefined, and nothing is stored.
      if (grab.current && moved) keepTunerPlace(moved)
      grab.current = null
    }
    return {
      onPointerDown: (event: PointerEvent) => {
        // What a menu in it hears comes by here as well.
        const isMeant =
          event.target instanceof Element &&
          event.currentTarget.contains(event.target) &&
          !event.target.closest('button')
        if (event.button !== 0 || !isMeant) return
        // With the capture, moves and the release still arrive when the pointer runs ahead of the
        // header or the grip.
        event.currentTarget.setPointerCapture(event.pointerId)
        grab.current = { x: event.clientX, y: event.clientY, from: place }
      },
      onPointerMove: (event: PointerEvent) => {
        // A pointer that merely hovers sends moves as well.
        if (!grab.current) return
        const { x, y, from } = grab.current
        // Reckoned from the start of the drag, not from the last move: 50 pixels past the edge and
        // 50 back end where they began, whereas adding up clamped steps would drift.
        setMoved(change(from, event.clientX - x, event.clientY - y, space!))
      },
      onPointerUp: letGo,
      onPointerCancel: letGo,
      onKeyDown: (event: KeyboardEvent) => {
        const step = arrows[event.key]
        // Arrow keys pressed in a child, such as a button, are not meant for the window.
        if (!step || event.target !== event.currentTarget) return
        // Otherwise the arrow keys could scroll as well.
        event.preventDefault()
        const next = change(place, ...step, space!)
        setMoved(next)
        // A key press has no release to wait for, so each step is stored.
        keepTunerPlace(next)
      },
    }
  }

  return (
    <Dialog.Root
      open={open}
      onOpenChange={(open, details) => {
        // Closing needs the consent of mayClose. Then dismiss starts it, and gone follows only
        // when the closing transition has finished.
        if (!open && mayClose(details)) dismiss()
      }}
      onOpenChangeComplete={(open) => !open && gone()}
    >
      <Dialog.Portal>
        <Dialog.Backdrop className={css.backdrop} />
        <Dialog.Viewport ref={measure} className={css.stage}>
          <Dialog.Popup className={css.window} style={place} aria-label={t('Tuner')}>
            <TunerCard height={place.height} headerProps={pull(moveTuner)} onClose={dismiss} />
            {/* biome-ignore lint/a11y/useSemanticElements: a rule (<hr>) cannot hold the grip */}
            <div
              role="separator"
              tabIndex={0}
              aria-label={t('Resize the tuner')}
              aria-valuenow={Math.round(place.width)}
              className={css.grip}
              {...pull(resizeTuner)}
            >
              <MoveDiagonal2 />
            </div>
          </Dialog.Popup>
        </Dialog.Viewport>
      </Dialog.Portal>
    </Dialog.Root>
  )
}
