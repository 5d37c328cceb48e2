import { useState } from 'react'
import { Button } from '../../src/ui/page/Button.tsx'
import { ClosingNotice } from '../../src/ui/page/ClosingNotice.tsx'
import { CollapsingHeader } from '../../src/ui/page/CollapsingHeader.tsx'
import { ListRow } from '../../src/ui/page/ListRow.tsx'
import { SearchField } from '../../src/ui/page/SearchField.tsx'
import css from './Scrolling.module.css'

const songs = Array.from({ length: 40 }, (_, index) => `Song ${index + 1}`)

export function Scrolling() {
  const [search, setSearch] = useState('')
  const [closing, setClosing] = useState(false)
  const close = () => {
    setClosing(true)
    setTimeout(() => setClosing(false), 2000)
  }
  return (
    <>
      <div className={css.list}>
        <CollapsingHeader>
          <SearchField label="Search songs" value={search} onChange={setSearch} />
        </CollapsingHeader>
        {songs.map((title) => (
          <ListRow key={title} title={title} />
        ))}
      </div>
      <Button onClick={close}>Close the app</Button>
      {closing && <ClosingNotice />}
    </>
  )
}
