import { computed } from '@preact/signals-core'
import { once } from '../../bridge/page/once.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { Tour } from './createTour.ts'

type Needs = Pick<PageNeeds, 'core' | 'dialogs' | 'uiPreferences' | 'changePreferences'> & {
  readonly theater: Pick<Theater, 'theaterMode'>
  readonly tour: Tour
}

/** Shows somebody around who opens the app for the first time. All others know their way, and can ask for it. */
export async function greetNewcomer(needs: Needs): Promise<void> {
  const { core, dialogs, uiPreferences, changePreferences, theater, tour } = needs
  if (uiPreferences.peek().tourBeginnerStatus) return
  if (!(await core.tour.isNewcomer())) {
    await changePreferences({ tourBeginnerStatus: 'dismissed', gettingStartedDismissed: true })
    return
  }
  // Whoever was sent here with an invitation or a song has a question before her already.
  const isBusy = computed(() => dialogs.shown.value.length > 0 || theater.theaterMode.value)
  await once(isBusy, (busy) => !busy)
  await tour.startGuidedTour('beginner')
}
