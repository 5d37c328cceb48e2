/*
 * Creates the look panel once and hands the same instance to the page's context and to the song
 * tool that toggles it, so both follow the same signals.
 */
import Paintbrush from 'lucide-react/icons/paintbrush'
import { type PageFeature, part } from '../../shell/page/pageFeature.ts'
import { createLookPanel, type Needs } from './createLookPanel.tsx'
import { LookPanelContext } from './useLookPanel.ts'

/** How the open song looks, and the looks that a musician keeps. */
export function createLookFeature(needs: Needs) {
  const lookPanel = createLookPanel(needs)
  return {
    lookPanel,
    parts: [part(LookPanelContext, lookPanel)],
    songTools: [
      {
        icon: Paintbrush,
        // A function, so the wording is not fixed at creation.
        label: (t) => t('Format'),
        isOffered: lookPanel.isOffered,
        isOn: lookPanel.lookPanelShown,
        run: lookPanel.toggleLookPanel,
      },
    ],
  } satisfies PageFeature & Record<string, unknown>
}
