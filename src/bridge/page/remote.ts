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
export type Remote<Offered> =
  Offered extends CoreEvent<infer Value>
    ? RemoteEvent<Value>
    : Offered extends Family<infer Args, infer Value>
      ? RemoteValue<Value, Args>
      : Offered extends ReadonlySignal<infer Value>
        ? RemoteValue<Value>
        : Offered extends (...args: infer Args) => infer Result
          ? (...args: Args) => Promise<Awaited<Result>>
          : { readonly [Name in keyof Offered]: Remote<Offered[Name]> }

type Operation = (...args: never[]) => unknown

/** What screens may know of the core: its live values. What it does, a musician asks for through an action. */
export type Visible<Part> = Part extends { readonly [valueType]: unknown } | { readonly [eventType]: unknown }
  ? Part
  : { readonly [Name in keyof Part as Part[Name] extends Operation ? never : Name]: Visible<Part[Name]> }

/** Where a member of a remote core leads. */
interface Origin {
  readonly connection: Connection
  readonly mirrors: Map<string, ReadonlySignal<unknown>>
  readonly path: Path
}

const originOf = Symbol('origin')

/** Every member is a path, whether or not the core offers it; the types say what exists. */
export function createRemote<Offered>(connection: Connection): Remote<Offered> {
  const mirrors = new Map<string, ReadonlySignal<unknown>>()
  const member = (path: Path): unknown => {
    const origin: Origin = { connection, mirrors, path }
    const members = new Map<string, unknown>()
    return new Proxy(() => {}, {
      get: (_, name) => {
        if (name === originOf) return origin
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

const originOfRemote = (remote: object) => (remote as { [originOf]: Origin })[originOf]

/** The page's copy of a live value; it is `undefined` until the value has arrived. */
export function mirrorOf<Value, Args extends readonly unknown[]>(
  remote: RemoteValue<Value, Args>,
  ...args: Args
): ReadonlySignal<Value | undefined> {
  return findMirror(remote, args) as ReadonlySignal<Value | undefined>
}

/** The same for what the core works hard for and nobody asks for again: it ends with its last listener. */
export function shortMirrorOf<Value, Args extends readonly unknown[]>(
  remote: RemoteValue<Value, Args>,
  ...args: Args
): ReadonlySignal<Value | undefined> {
  return findMirror(remote, args, 0) as ReadonlySignal<Value | undefined>
}

function findMirror(remote: object, args: readonly unknown[], lingering?: number): ReadonlySignal<unknown> {
  const { connection, mirrors, path } = originOfRemote(remote)
  const key = args.length ? `${path} ${JSON.stringify({ ...args })}` : path
  const known = mirrors.get(key)
  if (known) return known
  const left = () => {
    // There may be one for each song; those without arguments are few, and show what they knew when they come back.
    // A screen that held on to this one may use it beside its successor, which stays.
    if (args.length > 0 && mirrors.get(key) === mirror) mirrors.delete(key)
  }
  const mirror = connection.mirror(path, args, left, lingering)
  mirrors.set(key, mirror)
  return mirror
}

/** Why live values of this core that somebody looks at have not arrived. */
export const readFaultsOf = (remote: object): ReadonlySignal<readonly unknown[]> =>
  originOfRemote(remote).connection.readFaults

/** Hears each event from now on; the returned function ends it. */
export function listenTo<Value>(
  remote: RemoteEvent<Value>,
  listener: (value: Value, serial: number) => void,
): () => void {
  const { connection, path } = originOfRemote(remote)
  return connection.listen(path, listener as (value: unknown, serial: number) => void)
}
