import { batch, computed, effect, signal } from '@preact/signals-core'
import { createOptimistic } from '../../bridge/page/optimistic.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { transposeChordName } from '../../chords/model/transposeChord.ts'
import type { KeyInSetlist } from '../../library/page/useLibrarySetlists.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import { effectiveEntryTranspose } from '../model/effectiveEntryTranspose.ts'
import { placeAt } from '../model/entryOrder.ts'
import type { SetlistEntry } from '../model/setlistEntry.ts'
import { indexInSetlist, isPlayable, type SetlistPlace } from '../model/setlistWalk.ts'

type Needs = Pick<PageNeeds, 'core' | 'onClose'> & {
  readonly songScreen: Pick<SongScreen, 'selectedSongId' | 'selectSong' | 'currentSetlistEntry'>
}

interface Move {
  readonly id: string
  readonly to: number
}

export type ChosenSetlist = ReturnType<typeof createChosenSetlist>

/** The setlist that this window shows, and where the open song stands in it. The song view plays on from there. */
export function createChosenSetlist({ core, songScreen, onClose }: Needs) {
  const { selectedSongId } = songScreen
  const setlists = mirrorOf(core.setlists.setlists)
  const chosenId = signal<string | undefined>(undefined)
  const setlistPlace = signal(nowhere)

  /** None as well when another device has deleted it. */
  const currentSetlist = computed(() => {
    const chosen = chosenId.value
    return chosen ? setlists.value?.find(({ id, shelf }) => id === chosen && shelf !== 'trash') : undefined
  })
  const selectedSetlistId = computed(() => currentSetlist.value?.id)

  const storedEntries = computed(() => {
    const id = selectedSetlistId.value
    return id ? mirrorOf(core.setlists.entries, id).value : undefined
  })
  const { value: entries, change } = createOptimistic(
    storedEntries,
    (entries, { id, to }: Move) => entries && moved(entries, id, to),
  )
  const currentIndex = computed(() =>
    indexInSetlist(entries.value ?? [], setlistPlace.value, selectedSongId.value),
  )
  const currentEntry = computed(() => entries.value?.[currentIndex.value])

  onClose(
    effect(() => {
      songScreen.currentSetlistEntry.value = currentEntry.value
      const index = currentIndex.value
      const place = setlistPlace.peek()
      if (index >= 0 && place.entryId) setlistPlace.value = { ...place, index }
    }),
  )

  let known: ReadonlySet<string> = new Set()

  return {
    /** All of them; `undefined` until they have arrived. */
    setlists,
    currentSetlist,
    selectedSetlistId,
    /** Whoever puts a finger on a setlist mostly opens it: its songs are here before the finger is up. */
    expectSetlist: (id: string): void => mirrorOf(core.setlists.entries, id).subscribe(() => {})(),
    selectSetlist: (id: string | undefined): void => {
      if (id === chosenId.peek()) return
      batch(() => {
        chosenId.value = id
        setlistPlace.value = nowhere
      })
    },

    /** Those of the selected setlist, in order; `undefined` until they have arrived. */
    entries,
    /** Another order of the same songs is the same set, and draws no list of songs again. */
    songIdsInSetlist: computed(() => {
      const ids = new Set(entries.value?.map(({ songId }) => songId))
      if (ids.size !== known.size || [...ids].some((id) => !known.has(id))) known = ids
      return known
    }),

    /** The current entry tells it where a song stands there twice. */
    keysInSetlist: computed(() => {
      const list = entries.value ?? []
      const current = currentEntry.value
      return new Map([...list.toReversed(), ...(current ? [current] : [])].map(keyOfSong))
    }),

    setlistPlace,
    /** -1 when the open song is none of them. */
    currentIndex,
    selectedSetlistEntryId: computed(() => currentEntry.value?.id),

    /** An entry without a song leaves the song on the screen as it is. */
    selectEntry: (entry: SetlistEntry): void =>
      batch(() => {
        if (isPlayable(entry)) songScreen.selectSong(entry.songId)
        setlistPlace.value = {
          entryId: entry.id,
          songId: selectedSongId.peek(),
          index: 0,
          openedAt: Date.now(),
        }
      }),

    /** Shows the move at once. */
    moveSetlistSong: (id: string, to: number): Promise<void> =>
      change({ id, to }, () => core.setlists.moveSetlistSong(id, to)),
  }
}

function keyOfSong(entry: SetlistEntry): readonly [songId: string, key: KeyInSetlist] {
  const { songId, songKey, keyOverride } = entry
  const steps = effectiveEntryTranspose(entry)
  return [songId, { key: songKey ? transposeChordName(songKey, steps, songKey) : (keyOverride ?? ''), steps }]
}

const nowhere: SetlistPlace = { entryId: undefined, songId: undefined, index: 0, openedAt: 0 }

function moved(entries: readonly SetlistEntry[], id: string, to: number): readonly SetlistEntry[] {
  const byId = new Map(entries.map((entry) => [entry.id, entry]))
  return byId.has(id) ? placeAt([...byId.keys()], [id], to).map((id) => byId.get(id)!) : entries
}
