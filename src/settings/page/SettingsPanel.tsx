/*
 * Sorts the preference pages into a general and a maintenance tab after the lists in settingsTabs,
 * and gives every page that is in neither list a tab of its own. Within the two shared tabs,
 * SettingsSections shows the pages as sections that open and close.
 */
import SlidersHorizontal from 'lucide-react/icons/sliders-horizontal'
import Wrench from 'lucide-react/icons/wrench'
import { Suspense, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SettingsPage } from '../../shell/page/pageFeature.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { Tabs } from '../../ui/page/Tabs.tsx'
import { settingsTabs } from '../model/settingsTabs.ts'
import { ownPages } from './ownPages.ts'
import css from './SettingsPanel.module.css'
import { SettingsSections } from './SettingsSections.tsx'
import { ThemeAndLanguage } from './ThemeAndLanguage.tsx'

type Props = {
  /** The pages of other features. */
  others: readonly SettingsPage[]
  /** A tab, or a section that shall be open. */
  firstPage?: string
}

export function SettingsPanel({ others, firstPage = 'general' }: Props) {
  const t = useMessages()
  const pages = [...ownPages, ...others]
  // The order follows settingsTabs and not the order of the pages. A listed name without a page
  // yields an empty array, which flatMap drops, so a feature that is not there leaves no gap.
  const sectionsOf = (tab: keyof typeof settingsTabs) =>
    settingsTabs[tab].flatMap((name) => pages.find((page) => page.name === name) ?? [])
  const sections = { general: sectionsOf('general'), maintenance: sectionsOf('maintenance') }
  // Holds the very objects from pages, which the includes check below relies on, as it compares by
  // identity.
  const arranged = [...sections.general, ...sections.maintenance]

  const tabs = [
    {
      value: 'general',
      icon: SlidersHorizontal,
      label: t('General', 'heading'),
      content: (
        <>
          <ThemeAndLanguage />
          <SettingsSections sections={sections.general} first={firstPage} />
        </>
      ),
    },
    {
      value: 'maintenance',
      icon: Wrench,
      label: t('Maintenance'),
      content: <SettingsSections sections={sections.maintenance} first={firstPage} />,
    },
    ...pages
      .filter((page) => !arranged.includes(page))
      .map(({ name, icon, label, Page }) => ({ value: name, icon, label: label(t), content: <Page /> })),
  ]
  // A section's name is not a tab's value, so it has to be led to its tab: "logs" opens
  // maintenance, if that page is there, and "fonts" falls through to general. SettingsSections
  // gets the same name and opens the section. The default "general" names no section, so all of
  // them start closed.
  const [shown, setShown] = useState(
    sections.maintenance.some(({ name }) => name === firstPage)
      ? 'maintenance'
      : (tabs.find(({ value }) => value === firstPage)?.value ?? 'general'),
  )

  return (
    <Dialog title={t('Preferences')} size="wide" leaveLabel={t('Close')}>
      <div className={css.pages}>
        <Tabs
          label={t('Preferences')}
          tabs={tabs.map((tab) => ({
            ...tab,
            content: (
              <div className={css.page}>
                <Suspense>{tab.content}</Suspense>
              </div>
            ),
          }))}
          value={shown}
          onChange={setShown}
        />
      </div>
    </Dialog>
  )
}
