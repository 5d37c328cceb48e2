/*
 * Offers the buttons that start, resume or restart the tours and bring back the checklist, chosen
 * by the stored status of each tour. Every handler goes through leaveFor, since what it begins is
 * shown outside the preferences. The buttons write no status themselves: they call the tour and
 * checklist actions, and follow the preferences when these change.
 */
import CirclePlay from 'lucide-react/icons/circle-play'
import ListChecks from 'lucide-react/icons/list-checks'
import RotateCcw from 'lucide-react/icons/rotate-ccw'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreferences } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { useLeaveFor } from '../../ui/page/useLeaveFor.ts'
import type { TourId } from '../model/tours.ts'
import css from './TourEntries.module.css'
import { useGettingStarted } from './useGettingStarted.ts'
import { useTour } from './useTour.ts'

/**
 * Kept outside the component so that each render passes the same array, and const so that the keys
 * keep their literal types.
 */
const statuses = ['tourBeginnerStatus', 'tourProStatus'] as const

/** In the help of the preferences. What is begun there goes on in the window below. */
export function TourEntries() {
  const t = useMessages()
  const { startGuidedTour, resumeGuidedTour } = useTour()
  const { showChecklistAgain, resetGettingStartedChecklist } = useGettingStarted()
  const { tourBeginnerStatus, tourProStatus } = usePreferences(statuses)
  const leaveFor = useLeaveFor()
  // Gives back a handler and starts nothing yet, so it is called while rendering. A tour begun
  // this way also asks for the tips to be shown again.
  const again = (tour: TourId) => leaveFor(() => startGuidedTour(tour, { showsTipsAgain: true }))
  // False for null, which is a tour never begun, and for "completed" and "dismissed", where there
  // is no place to go on from.
  const isUnderWay = (status: string | null) => status === 'inProgress' || status === 'paused'
  // A dismissed tour does not count as seen, so it offers "Start" and not "Restart". A paused one
  // gives two buttons: resume and restart. The pro tour differs: its label stays "Start", but any
  // stored status, even "dismissed", brings the tips back.
  const wasSeen = tourBeginnerStatus === 'completed' || isUnderWay(tourBeginnerStatus)

  return (
    <Section title={t('Guided tours')}>
      <div className={css.entries}>
        {isUnderWay(tourBeginnerStatus) && (
          <Button icon={CirclePlay} onClick={leaveFor(() => resumeGuidedTour('beginner'))}>
            {t('Resume app tour')}
          </Button>
        )}
        {wasSeen ? (
          <Button icon={RotateCcw} onClick={again('beginner')}>
            {t('Restart app tour')}
          </Button>
        ) : (
          <Button icon={CirclePlay} onClick={leaveFor(() => startGuidedTour('beginner'))}>
            {t('Start app tour')}
          </Button>
        )}
        {isUnderWay(tourProStatus) && (
          <Button icon={CirclePlay} onClick={leaveFor(() => resumeGuidedTour('pro'))}>
            {t('Resume Pro features tour')}
          </Button>
        )}
        <Button
          icon={CirclePlay}
          onClick={tourProStatus ? again('pro') : leaveFor(() => startGuidedTour('pro'))}
        >
          {t('Start Pro features tour')}
        </Button>
        <Button icon={ListChecks} onClick={leaveFor(showChecklistAgain)}>
          {t('Show getting-started checklist')}
        </Button>
        <Button icon={RotateCcw} onClick={leaveFor(resetGettingStartedChecklist)}>
          {t('Reset checklist')}
        </Button>
      </div>
    </Section>
  )
}
