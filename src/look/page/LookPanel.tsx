/*
 * Frames the settings of the open song with a close button and shows them in one of two forms.
 * Normally there are three tabs, and the chosen one is remembered as a preference, so the panel
 * opens on it again. As a sheet it has no tabs and shows only the sections of other features and
 * the playback settings.
 */
import X from 'lucide-react/icons/x'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Tabs } from '../../ui/page/Tabs.tsx'
import { PlaybackSettings } from '../../viewer/page/PlaybackSettings.tsx'
import { lookPanelPages } from '../model/lookPanelPages.ts'
import { FormatPane } from './FormatPane.tsx'
import { InstrumentPane } from './InstrumentPane.tsx'
import css from './LookPanel.module.css'
import { SongSections } from './SongSections.tsx'
import { useLookPanel } from './useLookPanel.ts'

/** Everything that changes how the open song looks. It acts on the song at once. */
export function LookPanel() {
  const t = useMessages()
  const { closeLookPanel, isSheet } = useLookPanel()
  const { changePreferences } = usePagePreferences()
  // The preference stores a position in lookPanelPages, not a name. Reordering that list would
  // therefore make a stored number open another tab, and the number has to lie within the list.
  const page = lookPanelPages[usePreference('activeFormatTabIndex')]!
  return (
    <section className={css.panel} aria-label={t('Format')}>
      <div className={css.close}>
        <IconButton icon={X} label={t('Close')} onClick={closeLookPanel} />
      </div>
      {useValue(isSheet) ? (
        <SheetPane />
      ) : (
        <Tabs
          label={t('Format')}
          value={page}
          onChange={(page) => void changePreferences({ activeFormatTabIndex: lookPanelPages.indexOf(page) })}
          tabs={[
            { value: 'format', label: t('Format'), content: <FormatPane /> },
            { value: 'playback', label: t('Playback'), content: <PlaybackSettings /> },
            {
              value: 'instrument',
              label: t('Instrument', 'general'),
              content: <InstrumentPane />,
            },
          ]}
        />
      )}
    </section>
  )
}

/**
 * Leaves out the format and instrument panes. It neither reads nor changes the remembered tab, so
 * the tabs return as they were.
 */
function SheetPane() {
  const t = useMessages()
  return (
    <div className={css.sheet}>
      <h2 className={css.title}>{t('Format')}</h2>
      <SongSections />
      <PlaybackSettings />
    </div>
  )
}
