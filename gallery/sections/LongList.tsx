import { useCallback, useState } from 'react'
import { Button } from '../../src/ui/page/Button.tsx'
import { ListRow } from '../../src/ui/page/ListRow.tsx'
import { VirtualList } from '../../src/ui/page/VirtualList.tsx'
import { Row } from '../Row.tsx'
import css from './LongList.module.css'

type Song = { id: string; title: string; artist: string }

const tenThousand: readonly Song[] = Array.from({ length: 10_000 }, (_, index) => ({
  id: `song-${index}`,
  title: `Song ${index + 1}`,
  artist: index % 7 === 0 ? '' : `Artist ${index % 40}`,
}))

export function LongList() {
  const [songs, setSongs] = useState(tenThousand)
  const [open, setOpen] = useState<string | null>(null)
  const [shown, setShown] = useState(true)
  const draw = useCallback(
    ({ id, title, artist }: Song) => (
      <ListRow title={title} detail={artist} selected={id === open} onPress={() => setOpen(id)} />
    ),
    [open],
  )
  const insert = () =>
    setSongs((before) => [{ id: `new-${before.length}`, title: 'New song', artist: '' }, ...before])
  return (
    <>
      <Row>
        <Button onClick={insert}>Insert above</Button>
        <Button onClick={() => setShown(!shown)}>Leave and return</Button>
      </Row>
      <div className={css.frame}>
        {shown && (
          <VirtualList label="Songs" items={songs} remember="gallery">
            {draw}
          </VirtualList>
        )}
      </div>
    </>
  )
}
