/*
 * Shows a list of a thousand songs with a search field as its header, and a button that brings up
 * the quitting overlay for a while. The search text is held but does not filter: the list gets all
 * songs.
 */
import { useState } from 'react'
import { Button } from '../../src/ui/page/Button.tsx'
import { ListRow } from '../../src/ui/page/ListRow.tsx'
import { QuittingOverlay } from '../../src/ui/page/QuittingOverlay.tsx'
import { SearchField } from '../../src/ui/page/SearchField.tsx'
import { VirtualList } from '../../src/ui/page/VirtualList.tsx'
import css from './Scrolling.module.css'

/**
 * Built once, outside the component, so each render passes the same array. Ids count from 0 and
 * titles from 1: id '0' is Song 1.
 */
const songs = Array.from({ length: 1000 }, (_, index) => ({ id: String(index), title: `Song ${index + 1}` }))
const row = ({ title }: (typeof songs)[number]) => <ListRow title={title} onPress={() => {}} />

export function Scrolling() {
  const [search, setSearch] = useState('')
  const [closing, setClosing] = useState(false)
  const close = () => {
    setClosing(true)
    // Nothing quits here, so the overlay is taken away after two seconds.
    setTimeout(() => setClosing(false), 2000)
  }
  return (
    <>
      <div className={css.list}>
        <VirtualList
          label="Songs"
          items={songs}
          header={<SearchField label="Search songs" value={search} onChange={setSearch} />}
        >
          {row}
        </VirtualList>
      </div>
      <Button onClick={close}>Close the app</Button>
      {closing && <QuittingOverlay />}
    </>
  )
}
