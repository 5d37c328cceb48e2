/*
 * Fills the place of the song list while the library has no songs. It offers three ways to get
 * some: an import from a menu, the demo songs, or a new song. Below the panel stand the first
 * steps. Each way is left to a hook or to another component, so nothing is stored here.
 */
import FileDown from 'lucide-react/icons/file-down'
import Music from 'lucide-react/icons/music'
import Plus from 'lucide-react/icons/plus'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { tourAnchor } from '../../shell/model/tourAnchor.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { DemoSongsButton } from './DemoSongsButton.tsx'
import css from './EmptyLibrary.module.css'
import { ImportSources } from './ImportSources.tsx'
import { useDemoSongs } from './useDemoSongs.ts'
import { useFirstSteps } from './useFirstSteps.ts'
import { useSongActions } from './useSongActions.ts'

/** The ways to a first song. */
export function EmptyLibrary({ onChosen }: { onChosen: (() => void) | undefined }) {
  // The tour anchors that share one button in `AddSongMenu` are split here between the import
  // button and the new song button, as each has its own.
  const t = useMessages()
  // Resolves to something truthy when a song was made; only then does `onChosen` run, and a new
  // song that came to nothing leaves the view as it is.
  const { newSongFromTemplate } = useSongActions()
  const { downloadDemoSongs } = useDemoSongs()
  // The hook hands out a component, which is drawn below like any other.
  const { FirstSteps } = useFirstSteps()
  return (
    <div className={css.start}>
      <EmptyStatePanel
        icon={Music}
        title={t('Your library is empty')}
        message={t('Add your first songs to get started.')}
      >
        <div className={css.ways}>
          <Menu
            trigger={
              <Button look="primary" icon={FileDown} {...tourAnchor('importButton')}>
                {t('Import songs', 'general')}
              </Button>
            }
          >
            <ImportSources />
          </Menu>
          <DemoSongsButton onClick={downloadDemoSongs} />
          <Button
            icon={Plus}
            {...tourAnchor('newSongButton')}
            onClick={async () => (await newSongFromTemplate()) && onChosen?.()}
          >
            {t('New Song')}
          </Button>
        </div>
      </EmptyStatePanel>
      <FirstSteps />
    </div>
  )
}
