/*
 * Shows the preferences as a dialog with one tab per page. The two pages of its own come first,
 * followed by those passed in as others, in the order given. Picking a tab changes the shown name,
 * which is the dialog's one piece of state.
 */
import SlidersHorizontal from 'lucide-react/icons/sliders-horizontal'
import ToggleRight from 'lucide-react/icons/toggle-right'
import { Suspense, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SettingsPage } from '../../shell/page/pageFeature.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { Tabs } from '../../ui/page/Tabs.tsx'
import { FeaturesPage } from './FeaturesPage.tsx'
import { GeneralPage } from './GeneralPage.tsx'
import css from './SettingsDialog.module.css'

/**
 * Labels are functions of t because this list is built when the module loads, before any component
 * has messages.
 */
const ownPages: readonly SettingsPage[] = [
  {
    name: 'general',
    icon: SlidersHorizontal,
    label: (t) => t('General', 'heading'),
    Page: GeneralPage,
  },
  { name: 'features', icon: ToggleRight, label: (t) => t('Features'), Page: FeaturesPage },
]

type Props = {
  /** The pages of other features. */
  others: readonly SettingsPage[]
  firstPage?: string
}

export function SettingsDialog({ others, firstPage = 'general' }: Props) {
  const t = useMessages()
  // The first page counts at mounting alone; a later change of the prop does not switch tabs.
  const [shown, setShown] = useState(firstPage)
  // The name doubles as the tab's value, so it must be unique across both lists.
  const tabs = [...ownPages, ...others].map(({ name, icon, label, Page }) => ({
    value: name,
    icon,
    label: label(t),
    content: (
      <div className={css.page}>
        <Suspense>
          <Page />
        </Suspense>
      </div>
    ),
  }))
  return (
    <Dialog title={t('Preferences')} size="wide" leaveLabel={t('Close')}>
      <div className={css.pages}>
        <Tabs label={t('Preferences')} tabs={tabs} value={shown} onChange={setShown} />
      </div>
    </Dialog>
  )
}
