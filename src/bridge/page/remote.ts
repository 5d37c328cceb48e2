import type { ReadonlySignal } from '@preact/signals-core'
import type { CoreEvent } from '../core/event.ts'
import type { Family } from '../core/family.ts'
import type { Path } from '../model/protocol.ts'
import type { Connection } from './connection.ts'

declare const valueType: unique symbol
declare const argumentsType: unique symbol
declare const eventType: unique symbol

/** A live value of the core, by its name. `useValue` and `mirrorOf` follow it. */
export interface RemoteValue<Value, Args extends readonly unknown[] = []> {
  readonly [valueType]: Value
  readonly [argumentsType]: Args
}

export interface RemoteEvent<Value> {
  readonly [eventType]: Value
}

/** The core as a page sees it: a function answers later, a live value stays one. */
type Remote<Offered> =
  Offered extends CoreEvent<infer Value>
    ? RemoteEvent<Value>
    : Offered extends Family<infer Args, infer Value>
      ? RemoteValue<Value, Args>
      : Offered extends ReadonlySignal<infer Value>
        ? RemoteValue<Value>
        : Offered extends (...args: infer Args) => infer Result
          ? (...args: Args) => Promise<Awaited<Result>>
          : { readonly [Name in keyof Offered]: Remote<Offered[Name]> }

const pathOf = Symbol('path')

/** Every member is a path, whether or not the core offers it; the types say what exists. */
export function createRemote<Offered>(connection: Connection): Remote<Offered> {
  const member = (path: Path): unknown => {
    const members = new Map<string, unknown>()
    return new Proxy(() => {}, {
      get: (_, name) => {
        if (name === pathOf) return path
        // An awaited member must not look like a promise.
        if (typeof name === 'symbol' || name === 'then') return undefined
        if (!members.has(name)) members.set(name, member(path ? `${path}.${name}` : name))
        return members.get(name)
      },
      apply: (_, __, args) => connection.call(path, args),
    })
  }
  return member('') as Remote<Offered>
}

export function remotePath(remote: object): Path {
  return (remote as { [pathOf]: Path })[pathOf]
}
