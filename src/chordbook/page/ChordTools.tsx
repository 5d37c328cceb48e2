/*
 * Offers the progression builder and the flashcards, as labelled buttons or as bare icons. A
 * preference for each decides whether it is offered; with both off the list is filtered down to
 * nothing and no element is rendered.
 */
import GraduationCap from 'lucide-react/icons/graduation-cap'
import ListMusic from 'lucide-react/icons/list-music'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { useChordBook } from './useChordBook.ts'

/** Ways to practise; each opens a dialog. Where room is short, their icons must do. */
export function ChordTools({ asIcons }: { readonly asIcons: boolean }) {
  const t = useMessages()
  const { openProgressionBuilder, openChordFlashcards } = useChordBook()
  // Both preferences are read while the list is built, before the filter, so the hooks run in the
  // same order on each render, whatever is switched on.
  const tools = [
    {
      isOffered: usePreference('progressionBuilderFeatureEnabled'),
      icon: ListMusic,
      label: t('Progression builder'),
      onClick: () => void openProgressionBuilder(),
    },
    {
      isOffered: usePreference('flashcardsFeatureEnabled'),
      icon: GraduationCap,
      label: t('Flashcards'),
      onClick: () => void openChordFlashcards(),
    },
  ]
  return tools
    .filter(({ isOffered }) => isOffered)
    .map(({ icon, label, onClick }) =>
      asIcons ? (
        <IconButton key={label} icon={icon} label={label} onClick={onClick} />
      ) : (
        <Button key={label} icon={icon} onClick={onClick}>
          {label}
        </Button>
      ),
    )
}
