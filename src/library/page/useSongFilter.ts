import { useState } from 'react'
import { createKeeper } from '../../bridge/model/keepIdentity.ts'
import { useReading } from '../../bridge/page/useValue.ts'
import type { SongFilter } from '../model/songFilter.ts'
import { useSongList } from './useSongList.ts'

type SteadyFilter = Omit<SongFilter, 'search'>

/** What the list is filtered by, without what is typed: whoever shows the rest is not drawn again for every letter. */
export function useSongFilter(): SteadyFilter {
  const [keep] = useState(createKeeper<SteadyFilter>)
  return useReading(useSongList().filter, ({ search: _, ...others }) => keep(others))
}
