/*
 * Assembles the support feature of a window: the actions, the usage counting and the two
 * questions. The actions are shared with components through SupportContext.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import { describeScreen } from '../model/diagnosticReport.ts'
import { askAboutIncident } from './askAboutIncident.tsx'
import { askForUsage } from './askForUsage.tsx'
import { type CountedParts, countUses } from './countUses.ts'
import { createSupportActions } from './createSupportActions.tsx'
import { SupportContext } from './useSupport.ts'

type Needs = PageNeeds & CountedParts & { readonly isOnStage: ReadonlySignal<boolean> }

/** When something goes wrong, it can be told. */
export function createSupportFeature(needs: Needs) {
  const { core, browser } = needs
  const support = createSupportActions(needs)
  countUses(needs)
  // Needs the actions made above, because a musician who chooses to report is led on through
  // reportIncident.
  askAboutIncident({ ...needs, ...support })
  askForUsage(needs)
  // Settling incidents is left to the caller, since it tells the core that the window stands.
  return {
    openSupportRequestSheet: support.openSupportRequestSheet,
    /** The window stands, and has told what the musician must know first. */
    settleIncidents: () => core.support.windowStands(describeScreen(browser.screen())),
    parts: [part(SupportContext, support)],
  } satisfies PageFeature & Record<string, unknown>
}
