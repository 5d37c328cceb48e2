import { type ReadonlySignal, Signal } from '@preact/signals-core'
import { useCallback, useSyncExternalStore } from 'react'
import { mirrorOf, type RemoteValue } from './remote.ts'

/**
 * Draws again whenever the value changes. A value of the core is `undefined` until it has arrived.
 *
 *     const { setlists, songs } = useCore()
 *     const all = useValue(setlists.setlists)
 *     const song = useValue(songs.song, id)
 */
export function useValue<Value>(value: ReadonlySignal<Value>): Value
export function useValue<Value, Args extends readonly unknown[]>(
  value: RemoteValue<Value, Args>,
  ...args: Args
): Value | undefined
export function useValue(
  value: ReadonlySignal<unknown> | RemoteValue<unknown, unknown[]>,
  ...args: unknown[]
) {
  const source = value instanceof Signal ? value : mirrorOf(value as RemoteValue<unknown, unknown[]>, ...args)
  const subscribe = useCallback((changed: () => void) => source.subscribe(changed), [source])
  return useSyncExternalStore(subscribe, () => source.peek())
}

/**
 * Draws again only when `read` returns something else than before, which has to be a plain value or the same object:
 * `const isOpen = useReading(selectedSongId, (id) => id === song.id)`.
 */
export function useReading<Value, Reading>(
  value: ReadonlySignal<Value>,
  read: (value: Value) => Reading,
): Reading {
  const subscribe = useCallback((changed: () => void) => value.subscribe(changed), [value])
  return useSyncExternalStore(subscribe, () => read(value.peek()))
}
