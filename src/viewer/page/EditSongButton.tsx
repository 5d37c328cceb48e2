/*
 * Shows a pencil that toggles the editor of the song, or nothing when the song is not writable.
 * `loadEditor` is called as soon as the pointer enters, ahead of the click.
 */
import Pencil from 'lucide-react/icons/pencil'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { tourAnchor } from '../../shell/model/tourAnchor.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import type { SongEditing } from './useSongEditing.ts'

export function EditSongButton({ editing }: { editing: SongEditing }) {
  const t = useMessages()
  // Read before the early return, so that the same hooks run on each render, as React requires.
  const isShown = useValue(editing.editorShown)
  if (!useValue(editing.isWritable)) return null
  return (
    <IconButton
      icon={Pencil}
      label={t('Edit ChordPro')}
      shortcut={{ key: 'e', control: true }}
      selected={isShown}
      onPointerEnter={editing.loadEditor}
      onClick={editing.toggleSongEditor}
      {...tourAnchor('editorToggle')}
    />
  )
}
