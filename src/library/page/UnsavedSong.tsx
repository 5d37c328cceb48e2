import Save from 'lucide-react/icons/save'
import { useReading } from '../../bridge/page/useValue.ts'
import { useSongEditor } from '../../editor/page/useSongEditor.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import css from './UnsavedSong.module.css'

type Props = { songId: string }

function useIsUnsaved(songId: string): boolean {
  const { songEditDrafts } = useSongEditor()
  return useReading(songEditDrafts, (drafts) => drafts.has(songId))
}

/** Marks a song in which something waits to be saved. What saves itself in a moment is not worth a mark. */
export function UnsavedMark({ songId }: Props) {
  const t = useMessages()
  return useIsUnsaved(songId) && <span role="img" aria-label={t('Unsaved changes')} className={css.mark} />
}

/** For musicians who save by hand. */
export function SaveSong({ songId }: Props) {
  const t = useMessages()
  const { saveSongDraft } = useSongEditor()
  const savesByHand = usePreference('autosaveMode') === 'off'
  return (
    useIsUnsaved(songId) &&
    savesByHand && (
      <IconButton icon={Save} label={t('Save changes')} onClick={() => void saveSongDraft(songId)} />
    )
  )
}
