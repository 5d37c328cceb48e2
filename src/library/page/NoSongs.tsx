import FileDown from 'lucide-react/icons/file-down'
import Music from 'lucide-react/icons/music'
import Plus from 'lucide-react/icons/plus'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { startSongImport } from '../../transfer/page/startSongImport.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EmptyState } from '../../ui/page/EmptyState.tsx'
import type { ShownSongs } from './createSongList.ts'
import { useCreateSong } from './useCreateSong.ts'

type Props = { found: ShownSongs; onChosen: (() => void) | undefined }

/** Stands in place of the rows, and says why there are none. */
export function NoSongs({ found, onChosen }: Props) {
  const t = useMessages()
  const { shelf } = found.query
  const isLibraryEmpty = !found.all.some((song) => song.shelf === 'library')
  if (shelf === 'trash') return <EmptyState title={t('No deleted songs')} />
  if (shelf === 'archive') return <EmptyState title={t('No archived songs')} />
  return isLibraryEmpty ? (
    <EmptyLibrary onChosen={onChosen} />
  ) : (
    <EmptyState title={t('No matching songs.')} />
  )
}

function EmptyLibrary({ onChosen }: Pick<Props, 'onChosen'>) {
  const t = useMessages()
  const createSong = useCreateSong(onChosen)
  return (
    <EmptyState
      icon={Music}
      title={t('Your library is empty')}
      message={t('Add your first songs to get started.')}
    >
      <Button look="primary" icon={FileDown} onClick={() => startSongImport('files')}>
        {t('Import songs', 'general')}
      </Button>
      <Button icon={Plus} onClick={createSong}>
        {t('New Song')}
      </Button>
    </EmptyState>
  )
}
