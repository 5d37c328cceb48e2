import { computed } from '@preact/signals-core'
import type { LucideIcon } from 'lucide-react'
import ListMusic from 'lucide-react/icons/list-music'
import Music from 'lucide-react/icons/music'
import Piano from 'lucide-react/icons/piano'
import SlidersHorizontal from 'lucide-react/icons/sliders-horizontal'
import User from 'lucide-react/icons/user'
import Users from 'lucide-react/icons/users'
import type { ComponentType } from 'react'
import type { Messages } from '../../l10n/model/messages.ts'
import { LibraryPanel } from '../../library/page/LibraryPanel.tsx'
import { anyStageControlEnabled } from '../../state/model/featureFlags.ts'
import type { TabType } from '../../state/model/tabType.ts'
import { uiPreferences } from '../../state/page/preferences.ts'
import { SongView } from '../../viewer/page/SongView.tsx'

export interface Area {
  readonly tab: TabType
  readonly icon: LucideIcon
  readonly label: (t: Messages) => string
  /** What the sidebar shows. On a phone it fills the window, and `onChosen` brings the centre to the front. */
  readonly SidebarPanel?: ComponentType<{ onChosen: () => void }>
  /** What stands beside it. Its header keeps `var(--sidebar-toggle-room)` free at its start. */
  readonly Centre?: ComponentType
}

// Apart from the other preferences: one of them changes with every song that opens, and would draw all screens again.
const hasBands = computed(() => uiPreferences.value.bandsFeatureEnabled)
const hasStageControl = computed(() => anyStageControlEnabled(uiPreferences.value))

/**
 * The main areas in the order of their tabs. One appears as soon as it has a panel or a centre: a feature that is
 * built writes its two components here.
 */
export const homeAreas = computed((): readonly Area[] => {
  const areas: readonly (Area | false)[] = [
    {
      tab: 'songs',
      icon: Music,
      label: (t) => t('Songs', 'library'),
      SidebarPanel: LibraryPanel,
      Centre: SongView,
    },
    { tab: 'chords', icon: Piano, label: (t) => t('Chords') },
    { tab: 'setlists', icon: ListMusic, label: (t) => t('Setlists', 'general') },
    hasBands.value
      ? { tab: 'bands', icon: Users, label: (t) => t('Bands', 'general') }
      : { tab: 'bands', icon: User, label: (t) => t('People') },
    hasStageControl.value && {
      tab: 'devices',
      icon: SlidersHorizontal,
      label: (t) => t('Devices'),
    },
  ]
  return areas.filter((area) => area !== false).filter((area) => area.SidebarPanel || area.Centre)
})
