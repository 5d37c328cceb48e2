/*
 * Lists connections, with a search field once there are more than eight of them. The caller
 * decides what stands at the end of each row, through a function given as children. Filtering is
 * done anew at each render, so the list follows changes to the people passed in.
 */
import User from 'lucide-react/icons/user'
import { type ReactNode, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { SearchField } from '../../ui/page/SearchField.tsx'
import type { Connection } from '../model/connection.ts'
import css from './PeopleList.module.css'

type Props = {
  people: readonly Connection[]
  /** What can be done with a person. */
  children: (person: Connection) => ReactNode
}

/** So many are found without searching. */
const fewPeople = 8

export function PeopleList({ people, children }: Props) {
  const t = useMessages()
  const [search, setSearch] = useState('')
  // A search of blanks only is trimmed to nothing, which each name includes, so everybody stays.
  const wanted = search.trim().toLowerCase()
  // Only names are searched, not addresses, and anywhere within them: "ann" finds both "Ann" and
  // "Joanna".
  const found = people.filter(({ name }) => name.toLowerCase().includes(wanted))
  return (
    <>
      {people.length > fewPeople && (
        <search className={css.search}>
          <SearchField label={t('Search connections…')} value={search} onChange={setSearch} />
        </search>
      )}
      <ul className={css.people} aria-label={t('Known musicians')}>
        {found.map((person) => (
          <li key={person.id}>
            <ListRow
              icon={User}
              title={person.name}
              detail={person.email?.trim()}
              trailing={children(person)}
            />
          </li>
        ))}
      </ul>
      {found.length === 0 && <p className={css.nobody}>{t('No connections yet.')}</p>}
    </>
  )
}
