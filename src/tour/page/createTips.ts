import { computed, type ReadonlySignal } from '@preact/signals-core'
import { oneAtATime } from '../../shell/page/createShell.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import { type Tip, tips } from '../model/tips.ts'

type Needs = PageNeeds & {
  readonly theater: Pick<Theater, 'theaterMode' | 'canToggleTheater'>
  readonly transport: Pick<Transport, 'transportIsRunning'>
  readonly isTouring: ReadonlySignal<boolean>
}

export type Tips = ReturnType<typeof createTips>

/** Says what a control is for when it shows first. Nothing else speaks at the same time. */
export function createTips(needs: Needs) {
  const { browser, shell, layers, dialogs, snackBars, theater, transport, preference } = needs
  const tipsSeen = preference('tipsSeen')

  const isSongCovered = () =>
    shell.sidebarVisible.value && browser.matches(oneAtATime(preference('sidebarWidth').value))
  const place = computed(() => {
    const tab = shell.activeMainTab.value
    if (tab !== 'songs') return tab
    const isRead = theater.canToggleTheater.value && !transport.transportIsRunning.value
    return isRead && !isSongCovered() ? 'song' : undefined
  })
  const isBusy = computed(
    () =>
      needs.isTouring.value ||
      theater.theaterMode.value ||
      dialogs.shown.value.length > 0 ||
      snackBars.isSnackBarShown.value ||
      layers.open.value.some(({ height }) => height !== 'screen'),
  )

  return {
    shownTip: computed((): Tip | undefined => {
      if (!needs.preferencesArrived.value || isBusy.value) return undefined
      return tips.find((tip) => tip.place === place.value && !tipsSeen.value.includes(tip.id))
    }),

    ...needs.asActions({
      markTipSeen: ({ id }: Tip) => needs.changePreferences({ tipsSeen: [...tipsSeen.peek(), id] }),
    }),
  }
}
