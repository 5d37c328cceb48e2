import CloudDownload from 'lucide-react/icons/cloud-download'
import FileDown from 'lucide-react/icons/file-down'
import Music from 'lucide-react/icons/music'
import Plus from 'lucide-react/icons/plus'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { tourAnchor } from '../../shell/model/tourAnchor.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import type { FilteredSongs } from './createFilteredSongs.ts'
import { ImportSources } from './ImportSources.tsx'
import { useDemoSongs } from './useDemoSongs.ts'
import { useSongActions } from './useSongActions.ts'

type Props = { found: FilteredSongs; onChosen: (() => void) | undefined }

/** Stands in place of the rows, and says why there are none. */
export function NoSongs({ found, onChosen }: Props) {
  const t = useMessages()
  const { shelf } = found.query
  const libraryIsEmpty = !found.all.some((song) => song.shelf === 'library')
  if (shelf === 'trash') return <EmptyStatePanel title={t('No deleted songs')} />
  if (shelf === 'archive') return <EmptyStatePanel title={t('No archived songs')} />
  return libraryIsEmpty ? (
    <EmptyLibraryWelcomeCard onChosen={onChosen} />
  ) : (
    <EmptyStatePanel title={t('No matching songs.')} />
  )
}

function EmptyLibraryWelcomeCard({ onChosen }: Pick<Props, 'onChosen'>) {
  const t = useMessages()
  const { newSongFromTemplate } = useSongActions()
  const { downloadDemoSongs } = useDemoSongs()
  const isDownloading = useValue(useCore().help.demoSongsState) === 'downloading'
  return (
    <EmptyStatePanel
      icon={Music}
      title={t('Your library is empty')}
      message={t('Add your first songs to get started.')}
    >
      <Menu
        trigger={
          <Button look="primary" icon={FileDown} {...tourAnchor('importButton')}>
            {t('Import songs', 'general')}
          </Button>
        }
      >
        <ImportSources />
      </Menu>
      <Button icon={CloudDownload} busy={isDownloading} onClick={downloadDemoSongs}>
        {isDownloading ? t('Downloading demo songs…') : t('Download free demo songs')}
      </Button>
      <Button
        icon={Plus}
        {...tourAnchor('newSongButton')}
        onClick={async () => (await newSongFromTemplate()) && onChosen?.()}
      >
        {t('New Song')}
      </Button>
    </EmptyStatePanel>
  )
}
