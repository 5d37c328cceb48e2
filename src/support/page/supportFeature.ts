import { computed } from '@preact/signals-core'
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
  const { core, browser, theater, transport } = needs
  const support = createSupportActions(needs)
  const isOnStage = computed(() => theater.theaterMode.value || transport.transportIsRunning.value)
  countUses(needs)
  askAboutIncident({ ...needs, ...support, isOnStage })
  askForUsage({ ...needs, isOnStage })
  return {
    openSupportRequestSheet: support.openSupportRequestSheet,
    /** The window stands, and has told what the musician must know first. */
    settleIncidents: () => core.support.windowStands(describeScreen(browser.screen())),
    parts: [part(SupportContext, support)],
  } satisfies PageFeature & Record<string, unknown>
}
