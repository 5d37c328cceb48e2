/*
 * Keeps for each channel what its members tell of themselves, and reports each difference as joins
 * and leaves. Entries belong to the member object but are shown by key, so two members with the
 * key "ada" appear as one person with two metas. A channel goes from the map with its last entry.
 */
import { randomUUID } from 'node:crypto'

interface Present {
  readonly key: string
  readonly meta: object
}

type People = Record<string, { readonly metas: readonly object[] }>

/** Who is in which channel, each with what she tells of herself. */
export function createPresence(tell: (channel: string, event: string, payload: object) => void) {
  const channels = new Map<string, Map<object, Present>>()

  const leave = (channel: string, member: object): People => {
    const present = channels.get(channel)
    const left = present?.get(member)
    present?.delete(member)
    if (!present?.size) channels.delete(channel)
    return left ? group([left]) : {}
  }

  return {
    list: (channel: string): People => group([...(channels.get(channel)?.values() ?? [])]),

    track: (channel: string, member: object, key: string, told: object): void => {
      // Telling again replaces the earlier entry: the old meta goes into leaves, the new one into
      // joins.
      const leaves = leave(channel, member)
      const present = { key, meta: { ...told, phx_ref: randomUUID() } }
      const members = channels.get(channel) ?? new Map()
      channels.set(channel, members.set(member, present))
      tell(channel, 'presence_diff', { joins: group([present]), leaves })
    },

    leave: (channel: string, member: object): void => {
      const leaves = leave(channel, member)
      // Whoever never tracked leaves without a message.
      if (Object.keys(leaves).length) tell(channel, 'presence_diff', { joins: {}, leaves })
    },
  }
}

const group = (people: readonly Present[]): People =>
  Object.fromEntries(
    [...Map.groupBy(people, ({ key }) => key)].map(([key, metas]) => [
      key,
      { metas: metas.map(({ meta }) => meta) },
    ]),
  )
