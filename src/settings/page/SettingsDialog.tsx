import type { LucideIcon } from 'lucide-react'
import SlidersHorizontal from 'lucide-react/icons/sliders-horizontal'
import ToggleRight from 'lucide-react/icons/toggle-right'
import { type ComponentType, useState } from 'react'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'
import type { Dialogs } from '../../ui/page/dialogs.ts'
import { Tabs } from '../../ui/page/Tabs.tsx'
import { FeaturesPage } from './FeaturesPage.tsx'
import { GeneralPage } from './GeneralPage.tsx'
import css from './SettingsDialog.module.css'

interface SettingsPage {
  readonly icon: LucideIcon
  readonly label: (t: Messages) => string
  readonly Page: ComponentType
}

/** A page of the settings is one line here. */
const pages = {
  general: { icon: SlidersHorizontal, label: (t) => t('General', 'heading'), Page: GeneralPage },
  features: { icon: ToggleRight, label: (t) => t('Features'), Page: FeaturesPage },
} satisfies Readonly<Record<string, SettingsPage>>

type PageName = keyof typeof pages

/** Answers when the settings are closed again. */
export function showSettings(dialogs: Dialogs, page: PageName = 'general'): Promise<void> {
  return dialogs.show<void>(() => <SettingsDialog firstPage={page} />)
}

function SettingsDialog({ firstPage }: { firstPage: PageName }) {
  const t = useMessages()
  const [shown, setShown] = useState(firstPage)
  const tabs = Object.entries(pages).map(([name, { icon, label, Page }]) => ({
    value: name as PageName,
    icon,
    label: label(t),
    content: (
      <div className={css.page}>
        <Page />
      </div>
    ),
  }))
  return (
    <Dialog title={t('Preferences')} size="wide" leaveLabel={t('Close')}>
      <div className={css.pages}>
        <Tabs label={t('Preferences')} tabs={tabs} value={shown} onChange={(page) => setShown(page)} />
      </div>
    </Dialog>
  )
}
