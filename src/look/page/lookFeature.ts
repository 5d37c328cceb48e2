import Paintbrush from 'lucide-react/icons/paintbrush'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.tsx'
import { createLookPanel } from './createLookPanel.tsx'
import { LookPanelContext } from './useLookPanel.ts'

/** How the open song looks, and the looks that a musician keeps. */
export function createLookFeature(needs: PageNeeds & { readonly songScreen: SongScreen }) {
  const lookPanel = createLookPanel(needs)
  return {
    lookPanel,
    parts: [part(LookPanelContext, lookPanel)],
    songTools: [
      {
        icon: Paintbrush,
        label: (t) => t('Format'),
        isOffered: lookPanel.isOffered,
        isOn: lookPanel.lookPanelShown,
        run: lookPanel.toggleLookPanel,
      },
    ],
  } satisfies PageFeature & Record<string, unknown>
}
