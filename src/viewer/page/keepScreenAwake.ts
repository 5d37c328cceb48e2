import { computed, effect } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { Theater } from './createTheater.ts'

type Needs = Pick<PageNeeds, 'preference' | 'browser' | 'onClose'> & Pick<Theater, 'theaterMode'>

/** From now on the screen stays on while this window is in theater mode, if the musician wants that. */
export function keepScreenAwake({ preference, browser, theaterMode, onClose }: Needs): void {
  const isWanted = computed(
    () => browser.isVisible.value && theaterMode.value && preference('keepAwakeDuringTheater').value,
  )
  onClose(
    effect(() => {
      if (isWanted.value) return browser.keepAwake()
    }),
  )
}
