import { type ReadonlySignal, Signal } from '@preact/signals-core'
import { useCallback, useSyncExternalStore } from 'react'
import { mirrorOf } from './core.ts'
import type { RemoteValue } from './remote.ts'

/**
 * Draws again whenever the value changes. A value of the core is `undefined` until it has arrived.
 *
 *     const setlists = useValue(core.setlists.setlists)
 *     const song = useValue(core.songs.song, id)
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
