import Guitar from 'lucide-react/icons/guitar'
import Type from 'lucide-react/icons/type'
import X from 'lucide-react/icons/x'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Tabs } from '../../ui/page/Tabs.tsx'
import { FormatPane } from './FormatPane.tsx'
import { InstrumentPane } from './InstrumentPane.tsx'
import css from './LookPanel.module.css'
import { useLookPanel } from './useLookPanel.ts'

/** By the stored number; playback, the one between, has no page here. */
const pages = { format: 0, instrument: 2 } as const

/** Everything that changes how the open song looks. It acts on the song at once. */
export function LookPanel() {
  const t = useMessages()
  const { closeLookPanel } = useLookPanel()
  const { changePreferences } = usePagePreferences()
  const page = usePreference('activeFormatTabIndex') === pages.instrument ? 'instrument' : 'format'
  return (
    <section className={css.panel} aria-label={t('Format')}>
      <div className={css.close}>
        <IconButton icon={X} label={t('Close')} onClick={closeLookPanel} />
      </div>
      <Tabs
        label={t('Format')}
        value={page}
        onChange={(page) => void changePreferences({ activeFormatTabIndex: pages[page] })}
        tabs={[
          { value: 'format', icon: Type, label: t('Format'), content: <FormatPane /> },
          {
            value: 'instrument',
            icon: Guitar,
            label: t('Instrument', 'general'),
            content: <InstrumentPane />,
          },
        ]}
      />
    </section>
  )
}
