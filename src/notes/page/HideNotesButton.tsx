/*
 * Offers a switch for the sticky notes in theater mode, and draws nothing elsewhere or where there
 * are no notes. The choice lives in the signal `stickyNotesHiddenInTheater`, so whatever reads it
 * follows the click.
 */
import StickyNote from 'lucide-react/icons/sticky-note'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { useTheater } from '../../viewer/page/useTheater.ts'
import { useNotes } from './useNotes.ts'

/** On stage a note may cover the very line that is being sung. */
export function HideNotesButton() {
  const t = useMessages()
  const { theaterMode, stickyNotesHiddenInTheater } = useTheater()
  const isHidden = useValue(stickyNotesHiddenInTheater)
  const hasNotes = useValue(useNotes().hasNotes)
  // `useValue` has to stay left of the `||`: on the right it would be skipped in some renders,
  // which hooks do not allow.
  if (!useValue(theaterMode) || !hasNotes) return null
  return (
    <IconButton
      icon={StickyNote}
      label={isHidden ? t('Show sticky notes') : t('Hide sticky notes')}
      selected={!isHidden}
      onClick={() => {
        stickyNotesHiddenInTheater.value = !isHidden
      }}
    />
  )
}
