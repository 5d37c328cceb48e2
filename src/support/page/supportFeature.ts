import { computed, effect } from '@preact/signals-core'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import { describeScreen } from '../model/diagnosticReport.ts'
import { askAboutIncident } from './askAboutIncident.tsx'
import { askForUsage } from './askForUsage.tsx'
import { type CountedParts, countUses } from './countUses.ts'
import { createSupportActions } from './createSupportActions.tsx'
import { SupportContext } from './useSupport.ts'

type Needs = PageNeeds &
  CountedParts & {
    readonly theater: Pick<Theater, 'theaterMode'>
    readonly transport: Pick<Transport, 'transportIsRunning'>
  }

/** When something goes wrong, it can be told. */
export function createSupportFeature(needs: Needs) {
  const { core, browser, connectionState, theater, transport, onClose } = needs
  const support = createSupportActions(needs)
  const isOnStage = computed(() => theater.theaterMode.value || transport.transportIsRunning.value)
  countUses(needs)
  askAboutIncident({ ...needs, ...support, isOnStage })
  askForUsage({ ...needs, isOnStage })
  onClose(
    effect(() => {
      // Each core that stands behind this window settles what went wrong before it.
      if (connectionState.value === 'open')
        core.support.windowStands(describeScreen(browser.screen())).catch(() => {})
    }),
  )
  return {
    openSupportRequestSheet: support.openSupportRequestSheet,
    parts: [part(SupportContext, support)],
  } satisfies PageFeature & Record<string, unknown>
}
