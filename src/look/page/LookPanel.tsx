import X from 'lucide-react/icons/x'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Tabs } from '../../ui/page/Tabs.tsx'
import { PlaybackSettings } from '../../viewer/page/PlaybackSettings.tsx'
import { lookPanelPages } from '../model/lookPanelPages.ts'
import { FormatPane } from './FormatPane.tsx'
import { InstrumentPane } from './InstrumentPane.tsx'
import css from './LookPanel.module.css'
import { useLookPanel } from './useLookPanel.ts'

/** Everything that changes how the open song looks. It acts on the song at once. */
export function LookPanel() {
  const t = useMessages()
  const { closeLookPanel } = useLookPanel()
  const { changePreferences } = usePagePreferences()
  const page = lookPanelPages[usePreference('activeFormatTabIndex')]!
  return (
    <section className={css.panel} aria-label={t('Format')}>
      <div className={css.close}>
        <IconButton icon={X} label={t('Close')} onClick={closeLookPanel} />
      </div>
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
    </section>
  )
}
