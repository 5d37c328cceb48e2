import ALargeSmall from 'lucide-react/icons/a-large-small'
import Bug from 'lucide-react/icons/bug'
import Eraser from 'lucide-react/icons/eraser'
import Maximize2 from 'lucide-react/icons/maximize-2'
import Music2 from 'lucide-react/icons/music-2'
import Pencil from 'lucide-react/icons/pencil'
import ToggleRight from 'lucide-react/icons/toggle-right'
import type { SettingsPage } from '../../shell/page/pageFeature.ts'
import { AppearancePage } from './AppearancePage.tsx'
import { CleanUpPage } from './CleanUpPage.tsx'
import { EditingPage } from './EditingPage.tsx'
import { FeaturesPage } from './FeaturesPage.tsx'
import { LogPage } from './LogPage.tsx'
import { SongSheetPage } from './SongSheetPage.tsx'
import { TheaterPage } from './TheaterPage.tsx'

/** What belongs to the whole app, or to several features together. */
export const ownPages: readonly SettingsPage[] = [
  { name: 'appearance', icon: ALargeSmall, label: (t) => t('Size & colours'), Page: AppearancePage },
  { name: 'editing', icon: Pencil, label: (t) => t('Editor'), Page: EditingPage },
  { name: 'theater', icon: Maximize2, label: (t) => t('Theater mode', 'general'), Page: TheaterPage },
  { name: 'songSheet', icon: Music2, label: (t) => t('Song sheet'), Page: SongSheetPage },
  { name: 'features', icon: ToggleRight, label: (t) => t('Features'), Page: FeaturesPage },
  { name: 'logs', icon: Bug, label: (t) => t('Support'), Page: LogPage },
  { name: 'cleanUp', icon: Eraser, label: (t) => t('Clean up and reset'), Page: CleanUpPage },
]
