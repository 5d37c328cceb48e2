/*
 * Filters a few sample songs by what is typed and shows them as rows, one of which is selected.
 * The search text and the selection are state; the found songs are worked out anew at each render.
 * When nothing is found, a panel with a button takes the place of the rows, while the two fixed
 * rows at the end stay.
 */
import EllipsisVertical from 'lucide-react/icons/ellipsis-vertical'
import ListMusic from 'lucide-react/icons/list-music'
import Plus from 'lucide-react/icons/plus'
import { useState } from 'react'
import { Button } from '../../src/ui/page/Button.tsx'
import { EmptyStatePanel } from '../../src/ui/page/EmptyStatePanel.tsx'
import { IconButton } from '../../src/ui/page/IconButton.tsx'
import { ListRow } from '../../src/ui/page/ListRow.tsx'
import { SearchField } from '../../src/ui/page/SearchField.tsx'

/**
 * The titles serve as keys of the rows and therefore have to differ. One is long on purpose of the
 * layout, and some details hold signs such as ♭ and ♯.
 */
const songs = [
  { title: 'House of the Rising Sun', detail: 'Traditional · Am · 6/8' },
  { title: 'Scarborough Fair', detail: 'Traditional · Em · Capo 7' },
  {
    title: 'Danny Boy, in the long version with both verses and the harp',
    detail: 'Frederic Weatherly · E♭',
  },
  { title: 'Auld Lang Syne', detail: 'Robert Burns · F♯m · 92 bpm' },
]

export function Lists() {
  const [search, setSearch] = useState('')
  // A position counted from 0, so the second row is selected at first.
  const [open, setOpen] = useState(1)
  // Both sides are put in lower case, so "BOY" finds "Danny Boy". An empty search is part of every
  // title and keeps all songs. The detail is not compared: "Burns" finds nothing.
  const found = songs.filter(({ title }) => title.toLowerCase().includes(search.toLowerCase()))
  return (
    <div>
      <SearchField label="Search songs" value={search} onChange={setSearch} />
      {found.map(({ title, detail }, index) => (
        <ListRow
          key={title}
          title={title}
          detail={detail}
          selected={index === open}
          onPress={() => setOpen(index)}
          trailing={<IconButton icon={EllipsisVertical} label="More" />}
        />
      ))}
      {found.length === 0 && (
        <EmptyStatePanel
          icon={ListMusic}
          title="No song has this in its name"
          message="Lyrics are searched too when you press Enter."
        >
          <Button icon={Plus}>New song</Button>
        </EmptyStatePanel>
      )}
      <ListRow icon={ListMusic} title="A row that only shows" trailing="12 songs" />
      <ListRow icon={ListMusic} title="Not now" disabled onPress={() => {}} />
    </div>
  )
}
