/*
 * Shows the current step of a tour as a popover that holds the focus, above a Spotlight that
 * darkens the rest. The card keeps no state of its own: its buttons call the tour's actions, and a
 * new run comes back as a prop with another position or control. The popover is held open, so it
 * goes away when its parent stops rendering it. If the lit control is lost, the tour is asked to
 * find the step again.
 */
import { Popover } from '@base-ui/react/popover'
import ArrowLeft from 'lucide-react/icons/arrow-left'
import { useRef } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { useLayer } from '../../ui/page/useLayer.ts'
import type { TourRun } from './createTour.ts'
import { Spotlight } from './Spotlight.tsx'
import css from './TourCard.module.css'
import { TourStepAction } from './TourStepAction.tsx'
import { useTour } from './useTour.ts'

/** Between the lit control and the card, and between the card and the edge of the window. */
const gap = 12

/** One step of a tour: it lights its control, and says beside it what it is for. */
export function TourCard({ run: { tour, steps, at, control } }: { run: TourRun }) {
  const t = useMessages()
  const { nextTourStep, previousTourStep, pauseGuidedTour, findTourStepAgain } = useTour()
  const card = useRef<HTMLDivElement>(null)
  const next = useRef<HTMLButtonElement>(null)
  // Makes the card a layer whose way of closing is to pause the tour, and gives the check that a
  // closing popover has to pass below.
  const mayClose = useLayer(true, pauseGuidedTour)
  // Relies on the run to keep its position inside the list: from 0 to steps.length - 1, and no run
  // without steps.
  const step = steps[at]!
  const isOffer = tour === 'beginner' && step.index === 0
  const isLast = at === steps.length - 1
  return (
    <Popover.Root
      open
      modal="trap-focus"
      onOpenChange={(_, details) => {
        // A press outside never ends the tour. Other ways out, the "Stop tour" button among them,
        // pause it if mayClose agrees, so that it can be resumed. What is refused must be
        // cancelled.
        if (details.reason !== 'outside-press' && mayClose(details)) void pauseGuidedTour()
        else details.cancel()
      }}
    >
      <Popover.Portal>
        <Spotlight control={control} onLost={findTourStepAgain} />
        <Popover.Positioner
          className={css.place}
          anchor={control ?? middleOfWindow}
          positionMethod="fixed"
          side={control && isInLowerHalf(control) ? 'top' : 'bottom'}
          sideOffset={control ? gap : ({ positioner }) => -positioner.height / 2}
          collisionPadding={gap}
          collisionAvoidance={control ? undefined : { side: 'none' }}
        >
          <Popover.Popup className={css.card} ref={card} initialFocus={hasKeyboard ? next : card}>
            <header className={css.header}>
              <Popover.Title className={css.title}>{step.title(t)}</Popover.Title>
              {steps.length > 1 && (
                <span className={css.count}>
                  {t('{step} / {total}', { step: at + 1, total: steps.length })}
                </span>
              )}
            </header>
            <Popover.Description className={css.text} aria-live="polite">
              {step.text(t)}
            </Popover.Description>
            {step.action && <TourStepAction action={step.action} />}
            <footer className={css.buttons}>
              <Popover.Close render={<Button look="quiet" />}>
                {isOffer ? t('Maybe later') : t('Stop tour')}
              </Popover.Close>
              <span className={css.steps}>
                {at > 0 && <IconButton icon={ArrowLeft} label={t('Back')} onClick={previousTourStep} />}
                <Button ref={next} look="primary" onClick={nextTourStep}>
                  {isOffer ? t('Show me') : isLast ? t('Done', 'tour') : t('Next', 'tour')}
                </Button>
              </span>
            </footer>
          </Popover.Popup>
        </Popover.Positioner>
      </Popover.Portal>
    </Popover.Root>
  )
}

/** Under a finger, a button that has the focus only looks as if it were pressed. */
const hasKeyboard = matchMedia('(pointer: fine)').matches

/**
 * A point without size, to which the card is moved up by half its height. In a window 800 high, a
 * card of 200 would begin at 400; the offset of -100 puts it from 300 to 500.
 */
const middleOfWindow = { getBoundingClientRect: () => new DOMRect(innerWidth / 2, innerHeight / 2) }

/**
 * Compares the room above with the room below, and the card goes where there is more. In a window
 * 800 high, a control from 600 to 640 has 600 above and 160 below, so the card stands on top. If
 * both are equal, it stands below.
 */
const isInLowerHalf = (control: Element): boolean => {
  const { top, bottom } = control.getBoundingClientRect()
  return top > innerHeight - bottom
}
