import type { ReadonlySignal } from '@preact/signals-core'
import type { Core } from '../../app/core/core.ts'
import type { Path } from '../model/protocol.ts'
import { openConnection } from './connection.ts'
import { connectToCore } from './connectToCore.ts'
import { createRemote, type RemoteEvent, type RemoteValue, remotePath } from './remote.ts'

export const connection = openConnection({ connect: connectToCore })

/** Everything that the features of the core offer to this page. */
export const core = createRemote<Core['offered']>(connection)

const mirrors = new Map<string, ReadonlySignal<unknown>>()

/** The page's copy of a live value; it is `undefined` until the value has arrived. */
export function mirrorOf<Value, Args extends readonly unknown[]>(
  remote: RemoteValue<Value, Args>,
  ...args: Args
): ReadonlySignal<Value | undefined> {
  const path = remotePath(remote)
  const key = args.length ? `${path} ${JSON.stringify({ ...args })}` : path
  const mirror = mirrors.get(key) ?? startMirror(key, path, args)
  return mirror as ReadonlySignal<Value | undefined>
}

function startMirror(key: string, path: Path, args: readonly unknown[]): ReadonlySignal<unknown> {
  const mirror = connection.mirror(path, args, () => {
    // There may be one for each song; those without arguments are few, and show what they knew when they come back.
    // A screen that held on to this one may use it beside its successor, which stays.
    if (args.length > 0 && mirrors.get(key) === mirror) mirrors.delete(key)
  })
  mirrors.set(key, mirror)
  return mirror
}

/** Hears each event from now on; the answer ends it. */
export function listenTo<Value>(
  remote: RemoteEvent<Value>,
  listener: (value: Value, serial: number) => void,
) {
  return connection.listen(remotePath(remote), listener as (value: unknown, serial: number) => void)
}
