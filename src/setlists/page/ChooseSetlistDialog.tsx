/*
 * Asks which setlist songs shall go into, with a row for each setlist it is given and a last one
 * for a new setlist. It writes nothing itself: the choice is handed to `onAnswer`, and the caller
 * does the rest.
 */
import ListMusic from 'lucide-react/icons/list-music'
import Plus from 'lucide-react/icons/plus'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import type { SetlistRow } from '../model/setlistRow.ts'

/** `null` for a setlist that is yet to be made. */
export type ChosenPlace = { readonly setlist: Pick<SetlistRow, 'id' | 'title'> | null }

/**
 * The setlists appear as given, neither filtered nor sorted here. `onAnswer` is called only from
 * the rows and not handed to the dialog's Cancel, so a `null` setlist does not stand for a
 * cancelled choice.
 */
type Props = { setlists: readonly SetlistRow[]; onAnswer(chosen: ChosenPlace): void }

/** Where songs of the library shall go. */
export function ChooseSetlistDialog({ setlists, onAnswer }: Props) {
  const t = useMessages()
  return (
    <Dialog title={t('Add to setlist', 'title')} leaveLabel={t('Cancel')}>
      {setlists.map((setlist) => (
        <ListRow
          key={setlist.id}
          icon={ListMusic}
          title={<bdi>{setlist.title || '—'}</bdi>}
          onPress={() => onAnswer({ setlist })}
        />
      ))}
      <ListRow icon={Plus} title={t('New setlist…')} onPress={() => onAnswer({ setlist: null })} />
    </Dialog>
  )
}
