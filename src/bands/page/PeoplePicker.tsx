/*
 * Lists the musicians one knows beneath a band and marks each as already in it or ready to add.
 * The list of members comes from the core, so a person's button gives way to the check mark once
 * the members include them. Adding itself is left to `useBands`.
 */
import Check from 'lucide-react/icons/check'
import UserPlus from 'lucide-react/icons/user-plus'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { Connection } from '../../people/model/connection.ts'
import { PeopleList } from '../../people/page/PeopleList.tsx'
import { CollapsibleSection } from '../../ui/page/CollapsibleSection.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'
import css from './PeoplePicker.module.css'
import { useBands } from './useBands.ts'

/** The musicians whom one knows, each a press away from the band. */
export function PeoplePicker({ bandId }: { bandId: string }) {
  const t = useMessages()
  const core = useCore()
  const people = useValue(core.people.connections)
  const members = useValue(core.bands.members, bandId)
  // Waits for the members as well: without them everybody would look as if they could be added.
  // With no connections there is no section at all.
  if (!people?.length || !members) return null
  // Either id is enough. A member can be in the band by account with no artist linked, and then
  // only `userId` matches.
  const isMember = (person: Connection) =>
    members.some(({ artistId, userId }) => artistId === person.id || userId === person.userId)
  return (
    <div className={css.picker}>
      <CollapsibleSection title={t('Known musicians')} closedAtFirst>
        <PeopleList people={people}>
          {(person) =>
            isMember(person) ? (
              <Check aria-label={t('Members')} />
            ) : (
              <AddButton bandId={bandId} person={person} />
            )
          }
        </PeopleList>
      </CollapsibleSection>
    </div>
  )
}

function AddButton({ bandId, person }: { bandId: string; person: Connection }) {
  const t = useMessages()
  const { addConnection } = useBands()
  // Held in a component of its own so that each person has a separate busy state: adding one
  // doesn't mark the other buttons as busy.
  const [isAdding, add] = useRunning(() => addConnection(bandId, person))
  return <IconButton icon={UserPlus} label={t('Add member')} busy={isAdding} onClick={add} />
}
